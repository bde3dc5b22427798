import type { Analytics } from '../../contracts';

/** What the service's client was asked, in order. */
export const asked: unknown[][] = [];

const note =
  (name: keyof Analytics) =>
  (...values: unknown[]) =>
    void asked.push([name, ...values]);

export const analytics: Analytics = {
  start: async token => note('start')(token),
  track: note('track'),
  identify: note('identify'),
  alias: note('alias'),
  setPeople: note('setPeople'),
  register: note('register'),
  reset: note('reset'),
};

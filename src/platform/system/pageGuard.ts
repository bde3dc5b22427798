import type { PageGuard } from '../contracts';

export const pageGuard: PageGuard = {
  hold() {},
  bypass: open => open(),
};

/** Queries hold tokens, codes and what was searched for. */
const withoutQueries = (text: string) => text.replace(/[?#][^\s?#"'=]+=[^\s"']*/g, '');

const clean = <Part>(part: Part): Part =>
  JSON.parse(JSON.stringify(part), (_key, value) =>
    typeof value === 'string' ? withoutQueries(value) : value,
  );

/** Where a report tells what happened; the rest describes the device and the app. */
const TOLD = ['message', 'exception', 'breadcrumbs', 'request', 'extra'];

const entriesWithoutQueries = <Report extends object>(report: Report): Report => {
  const told = Object.entries(report).filter(([name, part]) => TOLD.includes(name) && part);
  return { ...report, ...Object.fromEntries(told.map(([name, part]) => [name, clean(part)])) };
};

interface Trace {
  category?: string;
  data?: { method?: unknown };
}

/**
 * What is written to the console may be anything, and a button that was clicked is described by its label, which may
 * name a colleague. The probes of the connection would drive all other traces out.
 */
const isLeftOut = ({ category = '', data }: Trace) =>
  category === 'console' || category.startsWith('ui.') || data?.method === 'HEAD';

/** Options of the reporting library, on phones and in the browser: what a report must not hold. */
export const PRIVACY = {
  sendDefaultPii: false,
  beforeSend: entriesWithoutQueries,
  beforeBreadcrumb: <Given extends Trace>(trace: Given) => (isLeftOut(trace) ? null : clean(trace)),
};

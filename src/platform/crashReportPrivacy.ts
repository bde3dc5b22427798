/** Queries hold tokens, codes and what was searched for. */
export const withoutQueries = (text: string) => text.replace(/(\w+:\/\/[^\s?#"']+)[?#][^\s"']*/g, '$1');

/** A copy in which no text holds an address with its query. */
export function withoutPrivateData<T>(report: T): T {
  return JSON.parse(JSON.stringify(report), (_key, value) =>
    typeof value === 'string' ? withoutQueries(value) : value,
  );
}

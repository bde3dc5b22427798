/** Parameters stay in memory, so they may hold functions; and "Home" is the first tab of a flow of its name. */
const EXPECTED = [
  'Non-serializable values were found in the navigation state',
  'Found screens with the same name nested inside one another',
];

/** Keeps what the navigation library takes for mistakes out of the console of a developer. */
export function silenceExpectedWarnings() {
  const { warn } = console;
  console.warn = (...values: unknown[]) => {
    if (!EXPECTED.some(start => String(values[0]).startsWith(start))) warn(...values);
  };
}

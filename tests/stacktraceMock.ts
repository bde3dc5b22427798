/** Replaces stacktrace-js in jest-expo: it drops the brackets of a folder name such as "velmora (1)". */
export function getSync() {
  const { prepareStackTrace } = Error;
  Error.prepareStackTrace = (_, sites) => sites.map(site => ({ fileName: site.getFileName() ?? '' }));
  const { stack } = new Error();
  Error.prepareStackTrace = prepareStackTrace;
  return stack;
}

interface LatestVersion {
  version: string;
  /** The app's number in the App Store. */
  appleId?: string | number;
}

/** The central service's answer, a text of JSON or what it stands for. */
export function readLatestVersion(reply: unknown): LatestVersion | null {
  try {
    const latest = typeof reply === 'string' ? JSON.parse(reply) : reply;
    return typeof latest?.version === 'string' ? latest : null;
  } catch {
    return null;
  }
}

const readNumbers = (version: string) => version.split('.').map(part => Number.parseInt(part, 10));

/** Only the first two numbers count: scripts are updated within them. A version that can't be read is no reason to stop. */
export function isOutdated(installed: string, latest: string): boolean {
  const [major = Number.NaN, minor = Number.NaN] = readNumbers(installed);
  const [latestMajor = Number.NaN, latestMinor = Number.NaN] = readNumbers(latest);
  return latestMajor > major || (latestMajor === major && latestMinor > minor);
}

interface FeatureFlag {
  active: boolean;
  /** By instance: a value of its own. */
  instances: Readonly<Record<string, boolean>>;
}
type FeatureFlags = Readonly<Record<string, FeatureFlag>>;

export const featureFlags: FeatureFlags = {
  'sample-flag-do-not-remove': { active: false, instances: { test: true } },
};

/** No code reads a flag yet, so there is nothing to fetch; start-up waits for `init` all the same. */
export const featureFlagManager = {
  async init(_definitions: FeatureFlags, _instance: string): Promise<void> {},
};

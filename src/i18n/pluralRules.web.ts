/** Browsers have them. */
export const ensurePluralRules = () => {};

/** An instance's name is part of host names and of storage keys: letters, digits and hyphens only. */
export const isInstanceLabel = (text: unknown): text is string =>
  typeof text === 'string' && /^[a-z\d]([a-z\d-]*[a-z\d])?$/i.test(text);

import type { Digest } from '../../contracts';

/** Each text is its own digest. */
export const digest: Digest = { sha256: async text => text };

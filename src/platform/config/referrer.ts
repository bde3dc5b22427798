import type { Referrer } from '../contracts';

export const referrer: Referrer = { address: () => '', keep() {} };

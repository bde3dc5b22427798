import type { Orientation } from '../contracts';

export const orientation: Orientation = { lockPortrait() {}, unlock() {} };

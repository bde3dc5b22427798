import type { PageGuard } from '../contracts';

export const pageGuard: PageGuard = {
  confirmLeaveIf() {},
  bypass: open => open(),
};

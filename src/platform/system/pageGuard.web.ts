import type { PageGuard } from '../contracts';

let isBypassed = false;

export const pageGuard: PageGuard = {
  confirmLeaveIf(isNeeded) {
    window.addEventListener('beforeunload', event => {
      if (!isBypassed && isNeeded()) event.preventDefault();
    });
  },
  bypass(open) {
    isBypassed = true;
    open();
    isBypassed = false;
  },
};

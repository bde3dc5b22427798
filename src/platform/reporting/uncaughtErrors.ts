import type { UncaughtErrors } from '../contracts';

export const uncaughtErrors: UncaughtErrors = {
  handle(handler) {
    const toolkitHandler = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error: unknown, isFatal) => {
      handler(error, isFatal === true);
      // The developer also wants to see where it was thrown.
      if (__DEV__) toolkitHandler(error, isFatal);
    });
  },
};

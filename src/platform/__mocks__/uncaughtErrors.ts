import type { UncaughtErrors } from '../contracts';

let handler: (error: unknown, isFatal: boolean) => void = () => {};

/** Stands for an exception that nobody catches. */
export const throwUncaught = (error: unknown, isFatal = false) => handler(error, isFatal);

export const uncaughtErrors: UncaughtErrors = {
  handle: given => {
    handler = given;
  },
};

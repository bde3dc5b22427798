/** For tests of timed animations: the stand-in of the native driver ends each one after a frame. */
export const NATIVE_DRIVER = false;

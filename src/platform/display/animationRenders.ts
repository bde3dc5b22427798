/** Phones need no render for a frame. */
export const skipAnimationRenders = () => {};

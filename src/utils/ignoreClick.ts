/** After a drag. Phones don't take its end for a press. */
export const ignoreClick = () => {};

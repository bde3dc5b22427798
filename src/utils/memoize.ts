/** Gives the very same result for the same arguments, however many others were asked for in between. */
export { weakMapMemoize as memoize } from 'reselect';

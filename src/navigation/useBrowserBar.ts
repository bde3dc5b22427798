/** A phone has no address to keep, and the navigation library listens to its back button. */
export function useBrowserBar() {}

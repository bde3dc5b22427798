/** Spread into a pressable that is a tab, a switch or a choice. Phones press it by themselves. */
export const spaceKey = {};

/** Whether a state of the application is one in which the player does not see it. */
export const isAway = (state?: string | null) => state === 'inactive' || state === 'background';

/** The initial parameters of a tab's first screen; later each page says for itself whether it leaves room for the bar. */
export const WITH_TAB_BAR = { tabBarVisible: true };

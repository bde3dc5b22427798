import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';

type FlowRouter = Router<TabNavigationState<ParamListBase>, NavigationAction>;

/**
 * For the router of tabs and switches: the return to a screen ends the visits that came after it, as on a stack. The
 * back button would otherwise lead into what has been left, and between two screens for ever.
 */
export const forgetLeftRoutes = (router: FlowRouter): Partial<FlowRouter> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    if (action.type !== 'NAVIGATE' || next?.type !== 'tab' || next.stale !== false) return next;
    const visit = state.history.findIndex(({ key }) => key === next.routes[next.index]?.key);
    return visit < 0 ? next : { ...next, history: state.history.slice(0, visit + 1) };
  },
});

import { createContext } from 'react';
import type { CreateChallenge } from '../useCreateChallenge';

interface Dashboard {
  /** The header has not found its height yet. */
  parentLoading: boolean;
  /** Shared with the random battle, so that the whole screen makes one challenge at a time. */
  create: CreateChallenge;
}

/** What the dashboard hands to its tabs. */
export const DashboardContext = createContext<Dashboard>({
  parentLoading: true,
  create: { onPress: async () => undefined, onRequestEnd() {} },
});

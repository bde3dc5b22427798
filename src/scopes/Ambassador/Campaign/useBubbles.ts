import { useState } from 'react';
import type { Load } from '@/hooks/useLoad';

type Phase = 'information' | 'informationLeaving' | 'stats' | 'statsLeaving';

const AFTER_PRESS: Partial<Record<Phase, Phase>> = {
  information: 'informationLeaving',
  stats: 'statsLeaving',
};

/** How far what the campaign's header tells of has come. */
export interface CampaignLoads {
  activityId: number;
  stats: Load;
  players: Load;
}

/** Which of the header's two bubbles is in view. One slides out before the other slides in. */
export function useBubbles(activityFinished: boolean, { stats, players }: CampaignLoads) {
  const isLoading = stats.status === 'loading' || players.status === 'loading';
  const hasFailed = stats.status === 'failed' || players.status === 'failed';
  const [chosen, choose] = useState<Phase>('information');
  // A message made of missing figures would congratulate a team that has not played.
  const phase = activityFinished || hasFailed ? 'stats' : chosen;
  const isInformationDrawn = !activityFinished && !hasFailed && !isLoading;

  const whenLeft = (leaving: Phase, next: Phase) => (side: string) => {
    if (side === 'left') choose(current => (current === leaving ? next : current));
  };
  return {
    isInformationDrawn,
    isInformationShown: phase === 'information',
    isStatsShown: phase === 'stats',
    /** A bubble that is not drawn cannot report that it has left. */
    toggle: () => choose(current => (isInformationDrawn ? (AFTER_PRESS[current] ?? current) : 'stats')),
    onInformationMoved: whenLeft('informationLeaving', 'stats'),
    onStatsMoved: whenLeft('statsLeaving', 'information'),
  };
}

export type Bubbles = ReturnType<typeof useBubbles>;

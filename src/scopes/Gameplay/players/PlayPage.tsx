import type { ReactNode } from 'react';
import { Page } from '@/components/page/Page';
import { GREY, TRUE_BLACK } from '@/customization/Color';
import { GAMEPLAY } from '@/utils/constants';

interface PlayPageProps {
  gameplayId: number | null | undefined;
  children: ReactNode;
}

const AROUND_A_PICTURE = TRUE_BLACK;
const LIGHT_GREY = GREY.tint(200);

/** The page on which a content is played. It stands still under the clock: a player scrolls what it must. */
export function PlayPage({ gameplayId, children }: PlayPageProps) {
  const reachesTheFoot =
    gameplayId === GAMEPLAY.NO_INTERACTION_CONTENT || gameplayId === GAMEPLAY.SWIPING_CARDS;
  return (
    <Page
      background={gameplayId === GAMEPLAY.PICTURE_SPOT ? AROUND_A_PICTURE : LIGHT_GREY}
      scrollEnabled={false}
      forceInsetTop={false}
      forceInsetBottom={!reachesTheFoot}
    >
      {children}
    </Page>
  );
}

import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useSend } from '@/components/buttons/useSend';
import { useTypedDispatch } from '@/hooks';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import type { ApiResult } from '@/store/actions/apiAction';
import { createChallenge } from '@/store/actions/battle';
import { Challenge } from '@/store/records/battle';

/** Opens a battle whose end leads to the battle dashboard. */
export const openBattle = (challengeId: number) =>
  navigateTo('BattleStartScreen', { challengeId, previousScreen: undefined });

/** For a `…WithLoading` button. An opponent of 0 is chosen by the server. */
export interface CreateChallenge {
  onPress: (opponentId: number) => Promise<ApiResult | undefined>;
  onRequestEnd: (result: ApiResult | undefined) => unknown;
}

interface CreationOptions {
  /** What the server has to know first. */
  prepare?: () => Promise<unknown>;
  onCreated?: () => void;
}

/** Creates a challenge and opens its battle. Among all buttons that share one of these, one request runs at a time. */
export function useCreateChallenge({ prepare, onCreated }: CreationOptions = {}): CreateChallenge {
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const createChallengeAndOpen = useSend({
    name: (opponentId: number) => `challenge to ${opponentId}`,
    title: t('common:battle'),
    async send(opponentId: number) {
      await prepare?.();
      return dispatch(createChallenge(opponentId));
    },
    onSent(reply) {
      onCreated?.();
      // For a player who has gone elsewhere while the spinner ended it waits on the dashboard.
      if (navigation.isFocused()) openBattle(Challenge(reply).id ?? 0);
    },
  });
  const onPress = useStableCallback(createChallengeAndOpen.onPress);
  const onRequestEnd = useStableCallback(createChallengeAndOpen.onRequestEnd);
  return useMemo(() => ({ onPress, onRequestEnd }), [onPress, onRequestEnd]);
}

import { useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { declineChallenge } from '@/store/actions/battle';
import { refreshHome } from '@/store/actions/refreshHome';
import { useInfo } from '../banner/useInfo';
import { useSending } from '../buttons/useSend';

/** Declines a challenge, which is gone at once. One that the server has not declined comes back, with a word on why. */
export function useDecline() {
  const { showFailure } = useInfo();
  const dispatch = useTypedDispatch();
  const decline = useSending({
    name: (challengeId: number) => `decline ${challengeId}`,
    title: t('battle:battle_challenge_card.decline'),
    async send(challengeId: number) {
      const result = await dispatch(declineChallenge(challengeId));
      if (result.error) dispatch(refreshHome());
      return result;
    },
  });
  return async (challengeId: number) => {
    const result = await decline(challengeId);
    if (result?.error) showFailure(result.payload);
  };
}

import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { ContentPlayer } from '@/scopes/Gameplay/players/ContentPlayer';
import { PlayPage } from '@/scopes/Gameplay/players/PlayPage';
import { getRules } from '@/store/gameplayRules';
import { getPlayerAvatarUrl } from '@/store/selectors/player';
import { battleScreen } from '../battleScreen';
import { leaveBattle } from '../useBattle';
import { SBattleHeader } from './SBattleHeader';
import { useGames } from './useGames';

export const BattlePlay = battleScreen(function BattlePlay({ battle: { contents, opponent, params } }) {
  const color = useColor('battle');
  const avatar = useTypedSelector(getPlayerAvatarUrl);
  const { content, currentContentIndex, gameProgress, isGameTimedOut, isGameReset, onGamePlayed } = useGames(
    contents,
    currentPlayerScores =>
      currentPlayerScores.length > 0
        ? navigateTo('BattleAnswersScreen', { ...params, currentPlayerScores })
        : leaveBattle(params.previousScreen),
  );

  return (
    <PlayPage gameplayId={content?.gameplayId}>
      <SBattleHeader
        color={color}
        title={t('battle:game_play.game_title', { gameIndex: currentContentIndex + 1 })}
        timerProgress={gameProgress}
        showProgress={!isGameReset}
        imgPlayer1={avatar}
        imgPlayer2={opponent?.profilePicture?.url}
      />
      {/* A content that asks nothing cannot be won: like one without a player, it runs out. */}
      {content && getRules(content.gameplayId)?.kind === 'question' && (
        <ContentPlayer
          key={currentContentIndex}
          content={content}
          color={color}
          progress={gameProgress}
          disabled={isGameTimedOut}
          onGamePlayed={onGamePlayed}
        />
      )}
    </PlayPage>
  );
});

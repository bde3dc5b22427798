import { StyleSheet } from 'react-native';
import { UText } from '@/components/text/UText';
import { BLACK, type Color } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import {
  getPlayerStatsCorrectAnswerRate,
  getPlayerStatsExpositionRate,
  getPlayerStatsMasteryRate,
  getPlayerStatsParticipationRate,
} from '@/store/selectors/ambassador';
import { SDataBoxGrid } from '../components/SDataBoxGrid';
import { STextButton } from '../components/STextButton';
import { getRateBoxes } from '../rates';

interface AmbassadorPlayerStatsProps {
  textColor: Color;
  onStatInfoClick: () => void;
}

export function AmbassadorPlayerStats({ textColor, onStatInfoClick }: AmbassadorPlayerStatsProps) {
  const boxes = getRateBoxes('player', {
    participationRate: useTypedSelector(getPlayerStatsParticipationRate),
    correctAnswerRate: useTypedSelector(getPlayerStatsCorrectAnswerRate),
    masteryRate: useTypedSelector(getPlayerStatsMasteryRate),
    expositionRate: useTypedSelector(getPlayerStatsExpositionRate),
  });
  return (
    <>
      <UText typo="BODY3" color={textColor} style={styles.title}>
        {t('ambassador:player.player_statistics')}
      </UText>
      <SDataBoxGrid
        items={boxes}
        colorType={textColor.hexString() === BLACK.hexString() ? 'dark' : 'bright'}
      />
      <STextButton
        iconName="info"
        color={textColor}
        content={t('ambassador:player.learn_about_player_stats')}
        onPress={onStatInfoClick}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: SPACING.SPACING5, marginTop: SPACING.SPACING5, marginBottom: SPACING.SPACING3 },
});

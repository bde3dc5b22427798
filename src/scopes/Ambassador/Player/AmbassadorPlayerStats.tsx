import { StyleSheet } from 'react-native';
import { LoadState } from '@/components/lists/LoadState';
import { UText } from '@/components/text/UText';
import { BLACK, type Color } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { useTypedSelector } from '@/hooks';
import { useLoad } from '@/hooks/useLoad';
import { useOnFocus } from '@/hooks/useOnFocus';
import { t } from '@/i18n';
import { actions } from '@/store/actions/ambassador';
import { getPlayerStats } from '@/store/selectors/ambassador';
import { SDataBoxGrid } from '../components/SDataBoxGrid';
import { STextButton } from '../components/STextButton';
import { getRateBoxes } from '../rates';

interface AmbassadorPlayerStatsProps {
  playerId: number;
  textColor: Color;
  onStatInfoClick: () => void;
}

export function AmbassadorPlayerStats({ playerId, textColor, onStatInfoClick }: AmbassadorPlayerStatsProps) {
  const load = useLoad(actions.getPlayerStats(playerId));
  useOnFocus(load.refresh);
  const boxes = getRateBoxes(
    'player',
    useTypedSelector(state => getPlayerStats(state, playerId)),
  );
  return (
    <>
      <UText typo="BODY3" color={textColor} style={styles.title}>
        {t('ambassador:player.player_statistics')}
      </UText>
      <LoadState load={load} placeholder={null} color={textColor} />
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

import { StyleSheet, View } from 'react-native';
import { UAvatar } from '@/components/progress/UAvatar';
import { UText } from '@/components/text/UText';
import { SPACING } from '@/customization/theme';
import { useColor } from '@/hooks';
import { t } from '@/i18n';
import type { TeamPlayer } from '@/store/records/ambassadorRows';
import { fullName } from '@/utils/fullName';
import { teamStyle } from '../components/teamStyle';
import { AmbassadorPlayerStats } from './AmbassadorPlayerStats';

interface AmbassadorPlayerHeaderProps {
  player: TeamPlayer;
  onStatInfoClick: () => void;
}

export function AmbassadorPlayerHeader({ player, onStatInfoClick }: AmbassadorPlayerHeaderProps) {
  const color = useColor('instance');
  const textColor = color.getContrastColor();
  return (
    <>
      <View style={[styles.block, { backgroundColor: color.hexString() }]}>
        <View style={styles.row}>
          <UAvatar size="small" image={player.profilePictureUrl} />
          <UText role="heading" typo="H3_STRONG" color={textColor} style={styles.name}>
            {fullName(player)}
          </UText>
        </View>
        <AmbassadorPlayerStats playerId={player.id} textColor={textColor} onStatInfoClick={onStatInfoClick} />
      </View>
      <View style={teamStyle.heading}>
        <UText role="heading" level={2} typo="H3_STRONG">
          {t('ambassador:player.player_activities')}
        </UText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: SPACING.SPACING1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING4,
    paddingHorizontal: SPACING.SPACING5,
  },
  name: { flex: 1 },
});

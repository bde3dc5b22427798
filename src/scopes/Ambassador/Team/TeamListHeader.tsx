import { StyleSheet, View } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { SListHeading } from '@/components/lists/SListHeading';
import { SText } from '@/components/text/SText';
import { UText } from '@/components/text/UText';
import { BLACK, type Color, WHITE } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { t } from '@/i18n';
import { teamStyle } from '../components/teamStyle';
import { openSearch } from '../openSearch';

const Introduction = () => (
  <View style={teamStyle.heading}>
    <UText role="heading" level={2} typo="BODY1_STRONG">
      {t('ambassador:team.manage_team')}
    </UText>
    <UText typo="BODY2">{t('ambassador:team.add_remove_insight')}</UText>
  </View>
);

const Invitation = ({ color }: { color: Color }) => (
  <View style={[styles.invitation, { backgroundColor: color.hexString() }]}>
    <SText align="center" color={color.getContrastColor()}>
      {t('ambassador:dashboard.empty_list')}
    </SText>
    <SButton
      size="compact"
      color={WHITE}
      secondaryColor={BLACK}
      content={t('common:find_players')}
      onPress={openSearch}
    />
  </View>
);

export const TeamListHeader = ({ hasMembers, color }: { hasMembers: boolean; color: Color }) => (
  <>
    {hasMembers ? <Introduction /> : <Invitation color={color} />}
    <SListHeading
      text={t('common:players')}
      filterPlaceholder={t('common:add_players')}
      filterIconName="add"
      onFilterPress={openSearch}
    />
  </>
);

const styles = StyleSheet.create({
  invitation: { marginBottom: SPACING.SPACING2, padding: SPACING.SPACING4 },
});

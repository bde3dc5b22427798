import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { SText } from '@/components/SText';
import { STitle } from '@/components/STitle';
import { WHITE } from '@/customization/Color';
import { t } from '@/i18n';
import type { Navigation } from '@/navigation/goBack';

const TITLES = {
  Home: 'common:home',
  LeaderboardDashboard: 'common:leaderboard',
  BattleDashboardScreen: 'common:battle',
  LibraryDashboard: 'common:library',
  SettingsMenu: 'common:more',
} as const;

/** Stands in for the first page of a tab that is still to come, so that the others can be reached from it. */
export function UnbuiltTab() {
  const { name } = useRoute();
  return (
    <Page background={WHITE} navigation={useNavigation<Navigation>()} showTabBar>
      <View style={styles.message}>
        <STitle content={t(TITLES[name as keyof typeof TITLES])} />
        <SText type="small" align="center">
          {t('library:library_dashboard.current_campaign.coming_soon')}
        </SText>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ message: { flex: 1, justifyContent: 'center' } });

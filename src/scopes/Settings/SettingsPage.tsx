import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Page } from '@/components/page/Page';
import type { Color } from '@/customization/Color';
import type { Navigation } from '@/navigation/goBack';
import type { RouteName } from '@/navigation/routes';

interface SettingsPageProps {
  /** The header's; the page has its lightest tint. */
  color: Color;
  title: string;
  showTabBar?: boolean;
  /** The first page of the tab has no way back. */
  isFirst?: boolean;
  previousScreen?: RouteName;
  children: ReactNode;
}

export function SettingsPage({
  color,
  title,
  showTabBar,
  isFirst = false,
  previousScreen,
  children,
}: SettingsPageProps) {
  const navigation = useNavigation<Navigation>();
  return (
    <Page
      background={color.tint(100)}
      navigation={navigation}
      showTabBar={showTabBar}
      headerProps={{ navigation: isFirst ? null : navigation, title, background: color, previousScreen }}
    >
      {children}
    </Page>
  );
}

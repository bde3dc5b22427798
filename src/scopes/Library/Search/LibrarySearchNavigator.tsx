import { memo } from 'react';
import { CollapsingTabBar } from '@/components/lists/CollapsingTabBar';
import { useColor } from '@/hooks';
import { t } from '@/i18n';
import { createFlow } from '@/navigation/createFlow';
import type { TopTabBarProps } from '@/navigation/createTopTabNavigator';
import { ROUTES } from '@/navigation/routes';
import { KnowledgeList } from './KnowledgeList';
import { SearchDocumentList } from './SearchDocumentList';

function LibrarySearchTabBar(props: TopTabBarProps) {
  const color = useColor('library');
  const labels = {
    'LibrarySearch/Campaigns': t('library:library_search.navbar.campaigns'),
    'LibrarySearch/Documents': t('library:library_search.navbar.documents'),
  };
  return (
    <CollapsingTabBar
      {...props}
      labels={labels}
      color={color.tint(700)}
      background={color.tint(100)}
      top={0}
    />
  );
}

export const LibrarySearchNavigator = memo(
  createFlow(
    ROUTES.Main.Home.Library.LibrarySearch,
    { 'LibrarySearch/Campaigns': KnowledgeList, 'LibrarySearch/Documents': SearchDocumentList },
    { kind: 'topTabs', navigatorProps: { TabBar: LibrarySearchTabBar } },
  ),
);

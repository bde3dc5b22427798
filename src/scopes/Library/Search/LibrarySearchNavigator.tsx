import { memo } from 'react';
import { t } from '@/i18n';
import { createFlow } from '@/navigation/createFlow';
import type { TopTabBarProps } from '@/navigation/createTopTabNavigator';
import { ROUTES } from '@/navigation/routes';
import { LibraryTabBar } from '../LibraryTabBar';
import { KnowledgeList } from './KnowledgeList';
import { SearchDocumentList } from './SearchDocumentList';

function LibrarySearchTabBar(props: TopTabBarProps) {
  const labels = {
    'LibrarySearch/Campaigns': t('library:library_search.navbar.campaigns'),
    'LibrarySearch/Documents': t('library:library_search.navbar.documents'),
  };
  return <LibraryTabBar {...props} labels={labels} top={0} />;
}

export const LibrarySearchNavigator = memo(
  createFlow(
    ROUTES.Main.Home.Library.LibrarySearch,
    { 'LibrarySearch/Campaigns': KnowledgeList, 'LibrarySearch/Documents': SearchDocumentList },
    { kind: 'topTabs', navigatorProps: { TabBar: LibrarySearchTabBar } },
  ),
);

import { withDisableBackButton } from '@/components/page/withDisableBackButton';
import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';
import { LibraryKnowMore } from './Campaign/LibraryKnowMore';
import { LibraryOfActivity } from './Campaign/LibraryOfActivity';
import { LibraryDashboardScreen } from './Dashboard/LibraryDashboardScreen';
import { LibraryDocumentManagementCategory } from './Documents/LibraryDocumentManagementCategory';
import { LibraryDocumentManagementPdf } from './Documents/LibraryDocumentManagementPdf';
import { LibraryComprehensionScreen } from './Replay/LibraryComprehensionScreen';
import { LibraryPlay } from './Replay/LibraryPlay';
import { LibrarySearchScreen } from './Search/LibrarySearchScreen';

export const LibraryNavigator = createFlow(
  ROUTES.Main.Home.Library,
  {
    LibraryDashboard: LibraryDashboardScreen,
    LibraryOfActivity,
    LibraryKnowMore,
    LibrarySearch: LibrarySearchScreen,
    LibraryPlay: withDisableBackButton(LibraryPlay),
    LibraryComprehensionScreen: withDisableBackButton(LibraryComprehensionScreen),
    LibraryDocumentManagementPdf,
    LibraryDocumentManagementCategory,
  },
  { initialParams: { LibraryDashboard: WITH_TAB_BAR } },
);

import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { WITH_TAB_BAR } from '@/navigation/withTabBar';
import { ToS } from '@/scopes/ToS/ToS';
import { Contact } from './Contact/Contact';
import { MagicCodeMenu } from './MagicCode/MagicCodeMenu';
import { SettingsMenu } from './Menu/SettingsMenu';
import { Notifications } from './Notifications/Notifications';
import { ChangePassword } from './Security/ChangePassword';
import { SecurityMenu } from './Security/SecurityMenu';
import { NewSegmentation } from './Segmentation/NewSegmentation';
import { SegmentationMenu } from './Segmentation/SegmentationMenu';
import { StorageMenu } from './Storage/StorageMenu';

export const SettingsNavigator = createFlow(
  ROUTES.Main.Home.More,
  {
    SettingsMenu,
    SecurityMenu,
    ChangePassword,
    ToS,
    NewSegmentation,
    NewSegmentation2: NewSegmentation,
    SegmentationMenu,
    MagicCodeMenu,
    Contact,
    Notifications,
    StorageMenu,
  },
  {
    initialParams: {
      SettingsMenu: WITH_TAB_BAR,
      SecurityMenu: WITH_TAB_BAR,
      SegmentationMenu: WITH_TAB_BAR,
      MagicCodeMenu: WITH_TAB_BAR,
      StorageMenu: WITH_TAB_BAR,
    },
  },
);

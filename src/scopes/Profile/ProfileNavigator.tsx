import { createFlow } from '@/navigation/createFlow';
import { ROUTES } from '@/navigation/routes';
import { Profile } from './Dashboard/Profile';
import { ProfileEdition } from './Edition/ProfileEdition';
import { GiftShopConfirmation } from './GiftShop/GiftShopConfirmation';
import { GiftShopDashboard } from './GiftShop/GiftShopDashboard';
import { GiftShopOrder } from './GiftShop/GiftShopOrder';

export const ProfileNavigator = createFlow(ROUTES.Main.Home.Profile, {
  ProfileDashboard: Profile,
  ProfileEdition,
  GiftShopDashboard,
  GiftShopConfirmation,
  GiftShopOrder,
});

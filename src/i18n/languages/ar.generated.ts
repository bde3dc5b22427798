// Written by scripts/generate-texts.ts.
import 'dayjs/locale/ar';
import ambassador from '../locales/ar/ambassador.json';
import authentication from '../locales/ar/authentication.json';
import battle from '../locales/ar/battle.json';
import common from '../locales/ar/common.json';
import container from '../locales/ar/container.json';
import dailySerie from '../locales/ar/dailySerie.json';
import error from '../locales/ar/error.json';
import gameplay from '../locales/ar/gameplay.json';
import giftshop from '../locales/ar/giftshop.json';
import home from '../locales/ar/home.json';
import leaderboard from '../locales/ar/leaderboard.json';
import library from '../locales/ar/library.json';
import notifications from '../locales/ar/notifications.json';
import nps from '../locales/ar/nps.json';
import onboarding from '../locales/ar/onboarding.json';
import profile from '../locales/ar/profile.json';
import settings from '../locales/ar/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

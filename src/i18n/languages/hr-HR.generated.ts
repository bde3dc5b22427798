// Written by scripts/generate-texts.ts.
import 'dayjs/locale/hr';
import ambassador from '../locales/hr-HR/ambassador.json';
import authentication from '../locales/hr-HR/authentication.json';
import battle from '../locales/hr-HR/battle.json';
import common from '../locales/hr-HR/common.json';
import container from '../locales/hr-HR/container.json';
import dailySerie from '../locales/hr-HR/dailySerie.json';
import error from '../locales/hr-HR/error.json';
import gameplay from '../locales/hr-HR/gameplay.json';
import giftshop from '../locales/hr-HR/giftshop.json';
import home from '../locales/hr-HR/home.json';
import leaderboard from '../locales/hr-HR/leaderboard.json';
import library from '../locales/hr-HR/library.json';
import notifications from '../locales/hr-HR/notifications.json';
import nps from '../locales/hr-HR/nps.json';
import onboarding from '../locales/hr-HR/onboarding.json';
import profile from '../locales/hr-HR/profile.json';
import settings from '../locales/hr-HR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

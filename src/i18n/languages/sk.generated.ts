// Written by scripts/generate-texts.ts.
import 'dayjs/locale/sk';
import ambassador from '../locales/sk/ambassador.json';
import authentication from '../locales/sk/authentication.json';
import battle from '../locales/sk/battle.json';
import common from '../locales/sk/common.json';
import container from '../locales/sk/container.json';
import dailySerie from '../locales/sk/dailySerie.json';
import error from '../locales/sk/error.json';
import gameplay from '../locales/sk/gameplay.json';
import giftshop from '../locales/sk/giftshop.json';
import home from '../locales/sk/home.json';
import leaderboard from '../locales/sk/leaderboard.json';
import library from '../locales/sk/library.json';
import notifications from '../locales/sk/notifications.json';
import nps from '../locales/sk/nps.json';
import onboarding from '../locales/sk/onboarding.json';
import profile from '../locales/sk/profile.json';
import settings from '../locales/sk/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/lt';
import ambassador from '../locales/lt/ambassador.json';
import authentication from '../locales/lt/authentication.json';
import battle from '../locales/lt/battle.json';
import common from '../locales/lt/common.json';
import container from '../locales/lt/container.json';
import dailySerie from '../locales/lt/dailySerie.json';
import error from '../locales/lt/error.json';
import gameplay from '../locales/lt/gameplay.json';
import giftshop from '../locales/lt/giftshop.json';
import home from '../locales/lt/home.json';
import leaderboard from '../locales/lt/leaderboard.json';
import library from '../locales/lt/library.json';
import notifications from '../locales/lt/notifications.json';
import nps from '../locales/lt/nps.json';
import onboarding from '../locales/lt/onboarding.json';
import profile from '../locales/lt/profile.json';
import settings from '../locales/lt/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

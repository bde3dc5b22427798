// Written by scripts/generate-texts.ts.
import 'dayjs/locale/pl';
import ambassador from '../locales/pl-PL/ambassador.json';
import authentication from '../locales/pl-PL/authentication.json';
import battle from '../locales/pl-PL/battle.json';
import common from '../locales/pl-PL/common.json';
import container from '../locales/pl-PL/container.json';
import dailySerie from '../locales/pl-PL/dailySerie.json';
import error from '../locales/pl-PL/error.json';
import gameplay from '../locales/pl-PL/gameplay.json';
import giftshop from '../locales/pl-PL/giftshop.json';
import home from '../locales/pl-PL/home.json';
import leaderboard from '../locales/pl-PL/leaderboard.json';
import library from '../locales/pl-PL/library.json';
import notifications from '../locales/pl-PL/notifications.json';
import nps from '../locales/pl-PL/nps.json';
import onboarding from '../locales/pl-PL/onboarding.json';
import profile from '../locales/pl-PL/profile.json';
import settings from '../locales/pl-PL/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

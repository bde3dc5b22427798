// Written by scripts/generate-texts.ts.
import 'dayjs/locale/da';
import ambassador from '../locales/da-DK/ambassador.json';
import authentication from '../locales/da-DK/authentication.json';
import battle from '../locales/da-DK/battle.json';
import common from '../locales/da-DK/common.json';
import container from '../locales/da-DK/container.json';
import dailySerie from '../locales/da-DK/dailySerie.json';
import error from '../locales/da-DK/error.json';
import gameplay from '../locales/da-DK/gameplay.json';
import giftshop from '../locales/da-DK/giftshop.json';
import home from '../locales/da-DK/home.json';
import leaderboard from '../locales/da-DK/leaderboard.json';
import library from '../locales/da-DK/library.json';
import notifications from '../locales/da-DK/notifications.json';
import nps from '../locales/da-DK/nps.json';
import onboarding from '../locales/da-DK/onboarding.json';
import profile from '../locales/da-DK/profile.json';
import settings from '../locales/da-DK/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

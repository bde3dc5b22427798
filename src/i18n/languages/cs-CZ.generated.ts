// Written by scripts/generate-texts.ts.
import 'dayjs/locale/cs';
import ambassador from '../locales/cs-CZ/ambassador.json';
import authentication from '../locales/cs-CZ/authentication.json';
import battle from '../locales/cs-CZ/battle.json';
import common from '../locales/cs-CZ/common.json';
import container from '../locales/cs-CZ/container.json';
import dailySerie from '../locales/cs-CZ/dailySerie.json';
import error from '../locales/cs-CZ/error.json';
import gameplay from '../locales/cs-CZ/gameplay.json';
import giftshop from '../locales/cs-CZ/giftshop.json';
import home from '../locales/cs-CZ/home.json';
import leaderboard from '../locales/cs-CZ/leaderboard.json';
import library from '../locales/cs-CZ/library.json';
import notifications from '../locales/cs-CZ/notifications.json';
import nps from '../locales/cs-CZ/nps.json';
import onboarding from '../locales/cs-CZ/onboarding.json';
import profile from '../locales/cs-CZ/profile.json';
import settings from '../locales/cs-CZ/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

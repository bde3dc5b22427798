// Written by scripts/generate-texts.ts.
import 'dayjs/locale/nl';
import ambassador from '../locales/nl-NL/ambassador.json';
import authentication from '../locales/nl-NL/authentication.json';
import battle from '../locales/nl-NL/battle.json';
import common from '../locales/nl-NL/common.json';
import container from '../locales/nl-NL/container.json';
import dailySerie from '../locales/nl-NL/dailySerie.json';
import error from '../locales/nl-NL/error.json';
import gameplay from '../locales/nl-NL/gameplay.json';
import giftshop from '../locales/nl-NL/giftshop.json';
import home from '../locales/nl-NL/home.json';
import leaderboard from '../locales/nl-NL/leaderboard.json';
import library from '../locales/nl-NL/library.json';
import notifications from '../locales/nl-NL/notifications.json';
import nps from '../locales/nl-NL/nps.json';
import onboarding from '../locales/nl-NL/onboarding.json';
import profile from '../locales/nl-NL/profile.json';
import settings from '../locales/nl-NL/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

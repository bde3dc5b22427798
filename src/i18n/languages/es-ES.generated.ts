// Written by scripts/generate-texts.ts.
import 'dayjs/locale/es';
import ambassador from '../locales/es-ES/ambassador.json';
import authentication from '../locales/es-ES/authentication.json';
import battle from '../locales/es-ES/battle.json';
import common from '../locales/es-ES/common.json';
import container from '../locales/es-ES/container.json';
import dailySerie from '../locales/es-ES/dailySerie.json';
import error from '../locales/es-ES/error.json';
import gameplay from '../locales/es-ES/gameplay.json';
import giftshop from '../locales/es-ES/giftshop.json';
import home from '../locales/es-ES/home.json';
import leaderboard from '../locales/es-ES/leaderboard.json';
import library from '../locales/es-ES/library.json';
import notifications from '../locales/es-ES/notifications.json';
import nps from '../locales/es-ES/nps.json';
import onboarding from '../locales/es-ES/onboarding.json';
import profile from '../locales/es-ES/profile.json';
import settings from '../locales/es-ES/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/ro';
import ambassador from '../locales/ro-RO/ambassador.json';
import authentication from '../locales/ro-RO/authentication.json';
import battle from '../locales/ro-RO/battle.json';
import common from '../locales/ro-RO/common.json';
import container from '../locales/ro-RO/container.json';
import dailySerie from '../locales/ro-RO/dailySerie.json';
import error from '../locales/ro-RO/error.json';
import gameplay from '../locales/ro-RO/gameplay.json';
import giftshop from '../locales/ro-RO/giftshop.json';
import home from '../locales/ro-RO/home.json';
import leaderboard from '../locales/ro-RO/leaderboard.json';
import library from '../locales/ro-RO/library.json';
import notifications from '../locales/ro-RO/notifications.json';
import nps from '../locales/ro-RO/nps.json';
import onboarding from '../locales/ro-RO/onboarding.json';
import profile from '../locales/ro-RO/profile.json';
import settings from '../locales/ro-RO/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

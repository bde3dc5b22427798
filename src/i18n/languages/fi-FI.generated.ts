// Written by scripts/generate-texts.ts.
import 'dayjs/locale/fi';
import ambassador from '../locales/fi-FI/ambassador.json';
import authentication from '../locales/fi-FI/authentication.json';
import battle from '../locales/fi-FI/battle.json';
import common from '../locales/fi-FI/common.json';
import container from '../locales/fi-FI/container.json';
import dailySerie from '../locales/fi-FI/dailySerie.json';
import error from '../locales/fi-FI/error.json';
import gameplay from '../locales/fi-FI/gameplay.json';
import giftshop from '../locales/fi-FI/giftshop.json';
import home from '../locales/fi-FI/home.json';
import leaderboard from '../locales/fi-FI/leaderboard.json';
import library from '../locales/fi-FI/library.json';
import notifications from '../locales/fi-FI/notifications.json';
import nps from '../locales/fi-FI/nps.json';
import onboarding from '../locales/fi-FI/onboarding.json';
import profile from '../locales/fi-FI/profile.json';
import settings from '../locales/fi-FI/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

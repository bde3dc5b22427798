// Written by scripts/generate-texts.ts.
import 'dayjs/locale/ru';
import ambassador from '../locales/ru-RU/ambassador.json';
import authentication from '../locales/ru-RU/authentication.json';
import battle from '../locales/ru-RU/battle.json';
import common from '../locales/ru-RU/common.json';
import container from '../locales/ru-RU/container.json';
import dailySerie from '../locales/ru-RU/dailySerie.json';
import error from '../locales/ru-RU/error.json';
import gameplay from '../locales/ru-RU/gameplay.json';
import giftshop from '../locales/ru-RU/giftshop.json';
import home from '../locales/ru-RU/home.json';
import leaderboard from '../locales/ru-RU/leaderboard.json';
import library from '../locales/ru-RU/library.json';
import notifications from '../locales/ru-RU/notifications.json';
import nps from '../locales/ru-RU/nps.json';
import onboarding from '../locales/ru-RU/onboarding.json';
import profile from '../locales/ru-RU/profile.json';
import settings from '../locales/ru-RU/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/pt-br';
import ambassador from '../locales/pt-BR/ambassador.json';
import authentication from '../locales/pt-BR/authentication.json';
import battle from '../locales/pt-BR/battle.json';
import common from '../locales/pt-BR/common.json';
import container from '../locales/pt-BR/container.json';
import dailySerie from '../locales/pt-BR/dailySerie.json';
import error from '../locales/pt-BR/error.json';
import gameplay from '../locales/pt-BR/gameplay.json';
import giftshop from '../locales/pt-BR/giftshop.json';
import home from '../locales/pt-BR/home.json';
import leaderboard from '../locales/pt-BR/leaderboard.json';
import library from '../locales/pt-BR/library.json';
import notifications from '../locales/pt-BR/notifications.json';
import nps from '../locales/pt-BR/nps.json';
import onboarding from '../locales/pt-BR/onboarding.json';
import profile from '../locales/pt-BR/profile.json';
import settings from '../locales/pt-BR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

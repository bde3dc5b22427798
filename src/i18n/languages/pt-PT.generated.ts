// Written by scripts/generate-texts.ts.
import 'dayjs/locale/pt';
import ambassador from '../locales/pt-PT/ambassador.json';
import authentication from '../locales/pt-PT/authentication.json';
import battle from '../locales/pt-PT/battle.json';
import common from '../locales/pt-PT/common.json';
import container from '../locales/pt-PT/container.json';
import dailySerie from '../locales/pt-PT/dailySerie.json';
import error from '../locales/pt-PT/error.json';
import gameplay from '../locales/pt-PT/gameplay.json';
import giftshop from '../locales/pt-PT/giftshop.json';
import home from '../locales/pt-PT/home.json';
import leaderboard from '../locales/pt-PT/leaderboard.json';
import library from '../locales/pt-PT/library.json';
import notifications from '../locales/pt-PT/notifications.json';
import nps from '../locales/pt-PT/nps.json';
import onboarding from '../locales/pt-PT/onboarding.json';
import profile from '../locales/pt-PT/profile.json';
import settings from '../locales/pt-PT/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/bg';
import ambassador from '../locales/bg-BG/ambassador.json';
import authentication from '../locales/bg-BG/authentication.json';
import battle from '../locales/bg-BG/battle.json';
import common from '../locales/bg-BG/common.json';
import container from '../locales/bg-BG/container.json';
import dailySerie from '../locales/bg-BG/dailySerie.json';
import error from '../locales/bg-BG/error.json';
import gameplay from '../locales/bg-BG/gameplay.json';
import giftshop from '../locales/bg-BG/giftshop.json';
import home from '../locales/bg-BG/home.json';
import leaderboard from '../locales/bg-BG/leaderboard.json';
import library from '../locales/bg-BG/library.json';
import notifications from '../locales/bg-BG/notifications.json';
import nps from '../locales/bg-BG/nps.json';
import onboarding from '../locales/bg-BG/onboarding.json';
import profile from '../locales/bg-BG/profile.json';
import settings from '../locales/bg-BG/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

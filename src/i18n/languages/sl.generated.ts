// Written by scripts/generate-texts.ts.
import 'dayjs/locale/sl';
import ambassador from '../locales/sl/ambassador.json';
import authentication from '../locales/sl/authentication.json';
import battle from '../locales/sl/battle.json';
import common from '../locales/sl/common.json';
import container from '../locales/sl/container.json';
import dailySerie from '../locales/sl/dailySerie.json';
import error from '../locales/sl/error.json';
import gameplay from '../locales/sl/gameplay.json';
import giftshop from '../locales/sl/giftshop.json';
import home from '../locales/sl/home.json';
import leaderboard from '../locales/sl/leaderboard.json';
import library from '../locales/sl/library.json';
import notifications from '../locales/sl/notifications.json';
import nps from '../locales/sl/nps.json';
import onboarding from '../locales/sl/onboarding.json';
import profile from '../locales/sl/profile.json';
import settings from '../locales/sl/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

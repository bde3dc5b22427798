// Written by scripts/generate-texts.ts.
import 'dayjs/locale/nb';
import ambassador from '../locales/nb-NO/ambassador.json';
import authentication from '../locales/nb-NO/authentication.json';
import battle from '../locales/nb-NO/battle.json';
import common from '../locales/nb-NO/common.json';
import container from '../locales/nb-NO/container.json';
import dailySerie from '../locales/nb-NO/dailySerie.json';
import error from '../locales/nb-NO/error.json';
import gameplay from '../locales/nb-NO/gameplay.json';
import giftshop from '../locales/nb-NO/giftshop.json';
import home from '../locales/nb-NO/home.json';
import leaderboard from '../locales/nb-NO/leaderboard.json';
import library from '../locales/nb-NO/library.json';
import notifications from '../locales/nb-NO/notifications.json';
import nps from '../locales/nb-NO/nps.json';
import onboarding from '../locales/nb-NO/onboarding.json';
import profile from '../locales/nb-NO/profile.json';
import settings from '../locales/nb-NO/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/he';
import ambassador from '../locales/he-IL/ambassador.json';
import authentication from '../locales/he-IL/authentication.json';
import battle from '../locales/he-IL/battle.json';
import common from '../locales/he-IL/common.json';
import container from '../locales/he-IL/container.json';
import dailySerie from '../locales/he-IL/dailySerie.json';
import error from '../locales/he-IL/error.json';
import gameplay from '../locales/he-IL/gameplay.json';
import giftshop from '../locales/he-IL/giftshop.json';
import home from '../locales/he-IL/home.json';
import leaderboard from '../locales/he-IL/leaderboard.json';
import library from '../locales/he-IL/library.json';
import notifications from '../locales/he-IL/notifications.json';
import nps from '../locales/he-IL/nps.json';
import onboarding from '../locales/he-IL/onboarding.json';
import profile from '../locales/he-IL/profile.json';
import settings from '../locales/he-IL/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/hu';
import ambassador from '../locales/hu-HU/ambassador.json';
import authentication from '../locales/hu-HU/authentication.json';
import battle from '../locales/hu-HU/battle.json';
import common from '../locales/hu-HU/common.json';
import container from '../locales/hu-HU/container.json';
import dailySerie from '../locales/hu-HU/dailySerie.json';
import error from '../locales/hu-HU/error.json';
import gameplay from '../locales/hu-HU/gameplay.json';
import giftshop from '../locales/hu-HU/giftshop.json';
import home from '../locales/hu-HU/home.json';
import leaderboard from '../locales/hu-HU/leaderboard.json';
import library from '../locales/hu-HU/library.json';
import notifications from '../locales/hu-HU/notifications.json';
import nps from '../locales/hu-HU/nps.json';
import onboarding from '../locales/hu-HU/onboarding.json';
import profile from '../locales/hu-HU/profile.json';
import settings from '../locales/hu-HU/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/th';
import ambassador from '../locales/th-TH/ambassador.json';
import authentication from '../locales/th-TH/authentication.json';
import battle from '../locales/th-TH/battle.json';
import common from '../locales/th-TH/common.json';
import container from '../locales/th-TH/container.json';
import dailySerie from '../locales/th-TH/dailySerie.json';
import error from '../locales/th-TH/error.json';
import gameplay from '../locales/th-TH/gameplay.json';
import giftshop from '../locales/th-TH/giftshop.json';
import home from '../locales/th-TH/home.json';
import leaderboard from '../locales/th-TH/leaderboard.json';
import library from '../locales/th-TH/library.json';
import notifications from '../locales/th-TH/notifications.json';
import nps from '../locales/th-TH/nps.json';
import onboarding from '../locales/th-TH/onboarding.json';
import profile from '../locales/th-TH/profile.json';
import settings from '../locales/th-TH/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/it';
import ambassador from '../locales/it-IT/ambassador.json';
import authentication from '../locales/it-IT/authentication.json';
import battle from '../locales/it-IT/battle.json';
import common from '../locales/it-IT/common.json';
import container from '../locales/it-IT/container.json';
import dailySerie from '../locales/it-IT/dailySerie.json';
import error from '../locales/it-IT/error.json';
import gameplay from '../locales/it-IT/gameplay.json';
import giftshop from '../locales/it-IT/giftshop.json';
import home from '../locales/it-IT/home.json';
import leaderboard from '../locales/it-IT/leaderboard.json';
import library from '../locales/it-IT/library.json';
import notifications from '../locales/it-IT/notifications.json';
import nps from '../locales/it-IT/nps.json';
import onboarding from '../locales/it-IT/onboarding.json';
import profile from '../locales/it-IT/profile.json';
import settings from '../locales/it-IT/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

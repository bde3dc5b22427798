// Written by scripts/generate-texts.ts.
import 'dayjs/locale/id';
import ambassador from '../locales/id-ID/ambassador.json';
import authentication from '../locales/id-ID/authentication.json';
import battle from '../locales/id-ID/battle.json';
import common from '../locales/id-ID/common.json';
import container from '../locales/id-ID/container.json';
import dailySerie from '../locales/id-ID/dailySerie.json';
import error from '../locales/id-ID/error.json';
import gameplay from '../locales/id-ID/gameplay.json';
import giftshop from '../locales/id-ID/giftshop.json';
import home from '../locales/id-ID/home.json';
import leaderboard from '../locales/id-ID/leaderboard.json';
import library from '../locales/id-ID/library.json';
import notifications from '../locales/id-ID/notifications.json';
import nps from '../locales/id-ID/nps.json';
import onboarding from '../locales/id-ID/onboarding.json';
import profile from '../locales/id-ID/profile.json';
import settings from '../locales/id-ID/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/et';
import ambassador from '../locales/et-EE/ambassador.json';
import authentication from '../locales/et-EE/authentication.json';
import battle from '../locales/et-EE/battle.json';
import common from '../locales/et-EE/common.json';
import container from '../locales/et-EE/container.json';
import dailySerie from '../locales/et-EE/dailySerie.json';
import error from '../locales/et-EE/error.json';
import gameplay from '../locales/et-EE/gameplay.json';
import giftshop from '../locales/et-EE/giftshop.json';
import home from '../locales/et-EE/home.json';
import leaderboard from '../locales/et-EE/leaderboard.json';
import library from '../locales/et-EE/library.json';
import notifications from '../locales/et-EE/notifications.json';
import nps from '../locales/et-EE/nps.json';
import onboarding from '../locales/et-EE/onboarding.json';
import profile from '../locales/et-EE/profile.json';
import settings from '../locales/et-EE/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

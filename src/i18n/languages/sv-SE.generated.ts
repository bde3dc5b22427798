// Written by scripts/generate-texts.ts.
import 'dayjs/locale/sv';
import ambassador from '../locales/sv-SE/ambassador.json';
import authentication from '../locales/sv-SE/authentication.json';
import battle from '../locales/sv-SE/battle.json';
import common from '../locales/sv-SE/common.json';
import container from '../locales/sv-SE/container.json';
import dailySerie from '../locales/sv-SE/dailySerie.json';
import error from '../locales/sv-SE/error.json';
import gameplay from '../locales/sv-SE/gameplay.json';
import giftshop from '../locales/sv-SE/giftshop.json';
import home from '../locales/sv-SE/home.json';
import leaderboard from '../locales/sv-SE/leaderboard.json';
import library from '../locales/sv-SE/library.json';
import notifications from '../locales/sv-SE/notifications.json';
import nps from '../locales/sv-SE/nps.json';
import onboarding from '../locales/sv-SE/onboarding.json';
import profile from '../locales/sv-SE/profile.json';
import settings from '../locales/sv-SE/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

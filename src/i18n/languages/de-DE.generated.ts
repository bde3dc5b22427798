// Written by scripts/generate-texts.ts.
import 'dayjs/locale/de';
import ambassador from '../locales/de-DE/ambassador.json';
import authentication from '../locales/de-DE/authentication.json';
import battle from '../locales/de-DE/battle.json';
import common from '../locales/de-DE/common.json';
import container from '../locales/de-DE/container.json';
import dailySerie from '../locales/de-DE/dailySerie.json';
import error from '../locales/de-DE/error.json';
import gameplay from '../locales/de-DE/gameplay.json';
import giftshop from '../locales/de-DE/giftshop.json';
import home from '../locales/de-DE/home.json';
import leaderboard from '../locales/de-DE/leaderboard.json';
import library from '../locales/de-DE/library.json';
import notifications from '../locales/de-DE/notifications.json';
import nps from '../locales/de-DE/nps.json';
import onboarding from '../locales/de-DE/onboarding.json';
import profile from '../locales/de-DE/profile.json';
import settings from '../locales/de-DE/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

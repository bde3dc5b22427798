// Written by scripts/generate-texts.ts.
import 'dayjs/locale/tr';
import ambassador from '../locales/tr-TR/ambassador.json';
import authentication from '../locales/tr-TR/authentication.json';
import battle from '../locales/tr-TR/battle.json';
import common from '../locales/tr-TR/common.json';
import container from '../locales/tr-TR/container.json';
import dailySerie from '../locales/tr-TR/dailySerie.json';
import error from '../locales/tr-TR/error.json';
import gameplay from '../locales/tr-TR/gameplay.json';
import giftshop from '../locales/tr-TR/giftshop.json';
import home from '../locales/tr-TR/home.json';
import leaderboard from '../locales/tr-TR/leaderboard.json';
import library from '../locales/tr-TR/library.json';
import notifications from '../locales/tr-TR/notifications.json';
import nps from '../locales/tr-TR/nps.json';
import onboarding from '../locales/tr-TR/onboarding.json';
import profile from '../locales/tr-TR/profile.json';
import settings from '../locales/tr-TR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

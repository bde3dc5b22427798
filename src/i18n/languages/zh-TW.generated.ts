// Written by scripts/generate-texts.ts.
import 'dayjs/locale/zh-tw';
import ambassador from '../locales/zh-TW/ambassador.json';
import authentication from '../locales/zh-TW/authentication.json';
import battle from '../locales/zh-TW/battle.json';
import common from '../locales/zh-TW/common.json';
import container from '../locales/zh-TW/container.json';
import dailySerie from '../locales/zh-TW/dailySerie.json';
import error from '../locales/zh-TW/error.json';
import gameplay from '../locales/zh-TW/gameplay.json';
import giftshop from '../locales/zh-TW/giftshop.json';
import home from '../locales/zh-TW/home.json';
import leaderboard from '../locales/zh-TW/leaderboard.json';
import library from '../locales/zh-TW/library.json';
import notifications from '../locales/zh-TW/notifications.json';
import nps from '../locales/zh-TW/nps.json';
import onboarding from '../locales/zh-TW/onboarding.json';
import profile from '../locales/zh-TW/profile.json';
import settings from '../locales/zh-TW/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

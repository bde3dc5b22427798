// Written by scripts/generate-texts.ts.
import 'dayjs/locale/zh-cn';
import ambassador from '../locales/zh-CN/ambassador.json';
import authentication from '../locales/zh-CN/authentication.json';
import battle from '../locales/zh-CN/battle.json';
import common from '../locales/zh-CN/common.json';
import container from '../locales/zh-CN/container.json';
import dailySerie from '../locales/zh-CN/dailySerie.json';
import error from '../locales/zh-CN/error.json';
import gameplay from '../locales/zh-CN/gameplay.json';
import giftshop from '../locales/zh-CN/giftshop.json';
import home from '../locales/zh-CN/home.json';
import leaderboard from '../locales/zh-CN/leaderboard.json';
import library from '../locales/zh-CN/library.json';
import notifications from '../locales/zh-CN/notifications.json';
import nps from '../locales/zh-CN/nps.json';
import onboarding from '../locales/zh-CN/onboarding.json';
import profile from '../locales/zh-CN/profile.json';
import settings from '../locales/zh-CN/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/ja';
import ambassador from '../locales/ja-JP/ambassador.json';
import authentication from '../locales/ja-JP/authentication.json';
import battle from '../locales/ja-JP/battle.json';
import common from '../locales/ja-JP/common.json';
import container from '../locales/ja-JP/container.json';
import dailySerie from '../locales/ja-JP/dailySerie.json';
import error from '../locales/ja-JP/error.json';
import gameplay from '../locales/ja-JP/gameplay.json';
import giftshop from '../locales/ja-JP/giftshop.json';
import home from '../locales/ja-JP/home.json';
import leaderboard from '../locales/ja-JP/leaderboard.json';
import library from '../locales/ja-JP/library.json';
import notifications from '../locales/ja-JP/notifications.json';
import nps from '../locales/ja-JP/nps.json';
import onboarding from '../locales/ja-JP/onboarding.json';
import profile from '../locales/ja-JP/profile.json';
import settings from '../locales/ja-JP/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

// Written by scripts/generate-texts.ts.
import 'dayjs/locale/el';
import ambassador from '../locales/el-GR/ambassador.json';
import authentication from '../locales/el-GR/authentication.json';
import battle from '../locales/el-GR/battle.json';
import common from '../locales/el-GR/common.json';
import container from '../locales/el-GR/container.json';
import dailySerie from '../locales/el-GR/dailySerie.json';
import error from '../locales/el-GR/error.json';
import gameplay from '../locales/el-GR/gameplay.json';
import giftshop from '../locales/el-GR/giftshop.json';
import home from '../locales/el-GR/home.json';
import leaderboard from '../locales/el-GR/leaderboard.json';
import library from '../locales/el-GR/library.json';
import notifications from '../locales/el-GR/notifications.json';
import nps from '../locales/el-GR/nps.json';
import onboarding from '../locales/el-GR/onboarding.json';
import profile from '../locales/el-GR/profile.json';
import settings from '../locales/el-GR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

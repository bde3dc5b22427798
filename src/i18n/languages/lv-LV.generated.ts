// Written by scripts/generate-texts.ts.
import 'dayjs/locale/lv';
import ambassador from '../locales/lv-LV/ambassador.json';
import authentication from '../locales/lv-LV/authentication.json';
import battle from '../locales/lv-LV/battle.json';
import common from '../locales/lv-LV/common.json';
import container from '../locales/lv-LV/container.json';
import dailySerie from '../locales/lv-LV/dailySerie.json';
import error from '../locales/lv-LV/error.json';
import gameplay from '../locales/lv-LV/gameplay.json';
import giftshop from '../locales/lv-LV/giftshop.json';
import home from '../locales/lv-LV/home.json';
import leaderboard from '../locales/lv-LV/leaderboard.json';
import library from '../locales/lv-LV/library.json';
import notifications from '../locales/lv-LV/notifications.json';
import nps from '../locales/lv-LV/nps.json';
import onboarding from '../locales/lv-LV/onboarding.json';
import profile from '../locales/lv-LV/profile.json';
import settings from '../locales/lv-LV/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

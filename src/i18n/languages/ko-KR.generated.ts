// Written by scripts/generate-texts.ts.
import 'dayjs/locale/ko';
import ambassador from '../locales/ko-KR/ambassador.json';
import authentication from '../locales/ko-KR/authentication.json';
import battle from '../locales/ko-KR/battle.json';
import common from '../locales/ko-KR/common.json';
import container from '../locales/ko-KR/container.json';
import dailySerie from '../locales/ko-KR/dailySerie.json';
import error from '../locales/ko-KR/error.json';
import gameplay from '../locales/ko-KR/gameplay.json';
import giftshop from '../locales/ko-KR/giftshop.json';
import home from '../locales/ko-KR/home.json';
import leaderboard from '../locales/ko-KR/leaderboard.json';
import library from '../locales/ko-KR/library.json';
import notifications from '../locales/ko-KR/notifications.json';
import nps from '../locales/ko-KR/nps.json';
import onboarding from '../locales/ko-KR/onboarding.json';
import profile from '../locales/ko-KR/profile.json';
import settings from '../locales/ko-KR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

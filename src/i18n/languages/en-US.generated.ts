// Written by scripts/generate-texts.ts.
import ambassador from '../locales/en-US/ambassador.json';
import authentication from '../locales/en-US/authentication.json';
import battle from '../locales/en-US/battle.json';
import common from '../locales/en-US/common.json';
import container from '../locales/en-US/container.json';
import dailySerie from '../locales/en-US/dailySerie.json';
import error from '../locales/en-US/error.json';
import gameplay from '../locales/en-US/gameplay.json';
import giftshop from '../locales/en-US/giftshop.json';
import home from '../locales/en-US/home.json';
import leaderboard from '../locales/en-US/leaderboard.json';
import library from '../locales/en-US/library.json';
import notifications from '../locales/en-US/notifications.json';
import nps from '../locales/en-US/nps.json';
import onboarding from '../locales/en-US/onboarding.json';
import profile from '../locales/en-US/profile.json';
import settings from '../locales/en-US/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

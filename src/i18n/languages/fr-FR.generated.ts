// Written by scripts/generate-texts.ts.
import 'dayjs/locale/fr';
import ambassador from '../locales/fr-FR/ambassador.json';
import authentication from '../locales/fr-FR/authentication.json';
import battle from '../locales/fr-FR/battle.json';
import common from '../locales/fr-FR/common.json';
import container from '../locales/fr-FR/container.json';
import dailySerie from '../locales/fr-FR/dailySerie.json';
import error from '../locales/fr-FR/error.json';
import gameplay from '../locales/fr-FR/gameplay.json';
import giftshop from '../locales/fr-FR/giftshop.json';
import home from '../locales/fr-FR/home.json';
import leaderboard from '../locales/fr-FR/leaderboard.json';
import library from '../locales/fr-FR/library.json';
import notifications from '../locales/fr-FR/notifications.json';
import nps from '../locales/fr-FR/nps.json';
import onboarding from '../locales/fr-FR/onboarding.json';
import profile from '../locales/fr-FR/profile.json';
import settings from '../locales/fr-FR/settings.json';

export default { ambassador, authentication, battle, common, container, dailySerie, error, gameplay, giftshop, home, leaderboard, library, notifications, nps, onboarding, profile, settings };

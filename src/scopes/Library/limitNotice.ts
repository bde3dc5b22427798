import { t } from '@/i18n';
import { InfoReplay } from '@/store/infoMessages';

/** Shown on the way back from a replay after which no more stars can be won today. */
export const limitNotice = () => new InfoReplay(t('library:replay.notification_limit'));

import { SEmptyListPlaceholder } from '@/components/lists/SEmptyListPlaceholder';
import { useColor } from '@/hooks';
import { t } from '@/i18n';

export const NoActivityYet = () => (
  <SEmptyListPlaceholder
    icon="leaderboard"
    iconColor={useColor('settings').tint(400)}
    content={t('ambassador:dashboard.no_activity_yet')}
  />
);

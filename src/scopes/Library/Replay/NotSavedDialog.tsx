import { MOffline } from '@/components/modals/MOffline';
import { t } from '@/i18n';

/** Tells a player without a connection that the replay does not count. */
export const NotSavedDialog = (dialog: { visible: boolean; onPress: () => unknown }) => (
  <MOffline
    {...dialog}
    title={t('library:network.offline_modal_title')}
    explanation={t('library:network.offline_modal_explanation')}
    buttonContent={t('common:continue')}
  />
);

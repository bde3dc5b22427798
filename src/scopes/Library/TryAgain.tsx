import { STextTouchable } from '@/components/buttons/STextTouchable';
import { t } from '@/i18n';

/** Stands where something could not be fetched, and stays when the banner has gone. */
export const TryAgain = ({ onPress }: { onPress: () => unknown }) => (
  <STextTouchable content={t('common:network.offline_modal_button')} onPress={onPress} />
);

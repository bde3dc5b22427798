import { MOffline } from '@/components/modals/MOffline';
import { MVersionUpdate } from '@/components/modals/MVersionUpdate';
import type { Color } from '@/customization/Color';
import { t } from '@/i18n';
import { links } from '@/platform/system/links';

interface ObstacleProps {
  isOffline: boolean;
  /** The newer app's page in the store; empty when there is none. */
  storePage: string;
  color: Color;
  onTryAgain: () => void;
  onIgnoreUpdate: () => void;
}

/** What keeps the app from starting. */
export default function Obstacle({ isOffline, storePage, color, onTryAgain, onIgnoreUpdate }: ObstacleProps) {
  return (
    <>
      <MOffline
        visible={isOffline}
        title={t('common:network.offline_modal_title')}
        explanation={t('common:network.offline_modal_explanation')}
        buttonContent={t('common:network.offline_modal_button')}
        onPress={onTryAgain}
      />
      <MVersionUpdate
        visible={storePage !== ''}
        color={color}
        title={t('common:update_version.title')}
        content={t('common:update_version.content')}
        buttonContent={t('common:update_version.button')}
        closeContent={t('common:update_version.close')}
        // Not every phone has a store.
        onPress={() => links.open(storePage).catch(() => {})}
        onClose={onIgnoreUpdate}
      />
    </>
  );
}

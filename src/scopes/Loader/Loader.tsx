import { StyleSheet, View } from 'react-native';
import { MOffline } from '@/components/MOffline';
import { MVersionUpdate } from '@/components/MVersionUpdate';
import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { connectivity } from '@/platform/connectivity';
import { links } from '@/platform/links';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { getInstanceId } from '@/store/selectors/app';
import { LoadingPictures } from './LoadingPictures';
import { ProgressBar } from './ProgressBar';
import { useStartUp } from './useStartUp';

async function restartOnline() {
  if (await connectivity.check()) await scriptUpdates.restart();
}

/** Not every phone has a store. */
const openStore = (page: string) => links.open(page).catch(() => {});

/** The first screen of every start, and the one that the app returns to when it starts over. */
export function Loader() {
  const { step, storePage, isBarRunning, ignoreUpdate } = useStartUp();
  const instanceId = useTypedSelector(getInstanceId);
  const color = useColor('instance');

  if (step === 'offline')
    return (
      <MOffline
        visible
        title={t('common:network.offline_modal_title')}
        explanation={t('common:network.offline_modal_explanation')}
        buttonContent={t('common:network.offline_modal_button')}
        onPress={restartOnline}
      />
    );
  return (
    <View style={styles.page}>
      <LoadingPictures instanceId={instanceId} />
      <ProgressBar color={color} isRunning={isBarRunning} />
      {storePage !== '' && (
        <MVersionUpdate
          visible={step === 'outdated'}
          color={color}
          title={t('common:update_version.title')}
          content={t('common:update_version.content')}
          buttonContent={t('common:update_version.button')}
          closeContent={t('common:update_version.close')}
          onPress={() => openStore(storePage)}
          onClose={ignoreUpdate}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

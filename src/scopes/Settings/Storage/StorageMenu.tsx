import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { SButtonWithLoading } from '@/components/buttons/SButton';
import { SContainer } from '@/components/layout/SContainer';
import { SSpacer } from '@/components/layout/SSpacer';
import { SText } from '@/components/text/SText';
import { RED } from '@/customization/Color';
import { SPACING } from '@/customization/theme';
import { useColor } from '@/hooks';
import { t } from '@/i18n';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { documentStorage } from '@/store/documentStorage';
import { TechnicalError } from '@/store/errors';
import { InfoSuccess } from '@/store/infoMessages';
import { SettingsPage } from '../SettingsPage';

function handleStorageClear() {
  AnalyticsTracker.userClearStorage();
  return documentStorage.removeAll().catch(() => false);
}

/** Deletes the documents that the player has downloaded. */
export const StorageMenu = withInfo(function StorageMenu() {
  const { setInfo } = useInfo();
  const handleStorageClearEnd = (isCleared: boolean) =>
    setInfo(
      isCleared
        ? new InfoSuccess(t('settings:menu_storage.success'))
        : new TechnicalError({ message: t('settings:menu_storage.error') }),
    );

  return (
    <SettingsPage color={useColor('settings')} title={t('settings:menu_storage.header')} showTabBar>
      <SContainer>
        <SText type="small">{t('settings:menu_storage.instruction')}</SText>
        <SSpacer size={SPACING.SPACING7} />
        <SButtonWithLoading
          content={t('settings:menu_storage.delete')}
          color={RED}
          onPress={handleStorageClear}
          onRequestEnd={handleStorageClearEnd}
        />
      </SContainer>
    </SettingsPage>
  );
});

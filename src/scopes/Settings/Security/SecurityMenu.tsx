import { Platform } from 'react-native';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { systemAlert } from '@/platform/display/systemAlert';
import { getContainerDisabled } from '@/store/selectors/app';
import { MenuGroup } from '../MenuGroup';
import { SettingsPage } from '../SettingsPage';
import { SListNavItem } from '../SListNavItem';

async function askToSwitchInstance() {
  const isConfirmed = await systemAlert.ask(
    t('settings:menu_security.switch_instance.warning.title'),
    t('settings:menu_security.switch_instance.warning.message'),
    [
      { label: t('settings:menu_security.switch_instance.back'), isCancel: true },
      { label: t('settings:menu_security.switch_instance.confirm') },
    ],
  );
  if (isConfirmed) navigateTo('SwitchInstance');
}

export const SecurityMenu = withInfo(function SecurityMenu() {
  const { requireOnline } = useInfo();
  const containerDisabled = useTypedSelector(getContainerDisabled);
  const isPhone = Platform.OS !== 'web';

  return (
    <SettingsPage color={useColor('settings')} title={t('settings:menu_security.header')} showTabBar>
      <MenuGroup>
        <SListNavItem
          icon="password"
          content={t('settings:menu_security.change_password')}
          navArrowVisible
          onPress={() => navigateTo('ChangePassword')}
          testId="SETTINGS__CHANGE__PASSWORD"
        />
        {isPhone && (
          <SListNavItem
            icon="storage"
            content={t('settings:menu_storage.header')}
            navArrowVisible
            onPress={() => navigateTo('StorageMenu')}
            testId="SETTINGS__STORAGE"
          />
        )}
      </MenuGroup>
      {isPhone && !containerDisabled && (
        <MenuGroup>
          <SListNavItem
            icon="switch-instance"
            content={t('settings:menu_security.change_instance')}
            navArrowVisible
            onPress={() => {
              if (requireOnline()) askToSwitchInstance();
            }}
            testId="SETTINGS__SWITCH_INSTANCE"
          />
        </MenuGroup>
      )}
    </SettingsPage>
  );
});

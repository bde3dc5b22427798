import { Platform } from 'react-native';
import { withInfo } from '@/components/banner/withInfo';
import { SSpacer } from '@/components/layout/SSpacer';
import { SPACING } from '@/customization/theme';
import { useColor } from '@/hooks';
import { t } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { SettingsPage } from '../SettingsPage';
import { MagicCodeForm } from './MagicCodeForm';

export const MagicCodeMenu = withInfo(function MagicCodeMenu() {
  const color = useColor('settings');
  const { previousScreen } = useParams('MagicCodeMenu');
  return (
    <SettingsPage
      color={color}
      title={t('settings:menu_magic_code.header')}
      previousScreen={Platform.OS === 'web' ? 'SettingsMenu' : previousScreen}
      showTabBar
    >
      <MagicCodeForm color={color} />
      <SSpacer size={SPACING.SPACING7} />
    </SettingsPage>
  );
});

import { Page } from '@/components/page/Page';
import { SHeading } from '@/components/text/SHeading';
import { SText } from '@/components/text/SText';
import { useColor } from '@/hooks';
import { t } from '@/i18n';

export function MagicCodeHelp() {
  const color = useColor('authentication');
  const contrast = color.getContrastColor();
  return (
    <Page background={color} headerProps={{}}>
      <SHeading level={1} content={t('authentication:magic_code_help.heading')} color={contrast} />
      <SText title={t('authentication:magic_code_help.what_is_it.title')} color={contrast}>
        {t('authentication:magic_code_help.what_is_it.content')}
      </SText>
      <SText title={t('authentication:magic_code_help.how_get.title')} color={contrast}>
        {t('authentication:magic_code_help.how_get.content')}
      </SText>
    </Page>
  );
}

import { useNavigation } from '@react-navigation/native';
import { Page } from '@/components/Page';
import { SButton } from '@/components/SButton';
import { SHeading } from '@/components/SHeading';
import { SSpacer } from '@/components/SSpacer';
import { SText } from '@/components/SText';
import { useColor, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { getNextEmptySegmentationDimensionId } from '@/store/selectors/signup';
import { openQuestion } from './steps';

export function MagicCodeQuestion() {
  const color = useColor('instance');
  const contrast = color.getContrastColor();
  const dimensionId = useTypedSelector(getNextEmptySegmentationDimensionId);
  return (
    <Page
      background={color}
      headerProps={{
        navigation: useNavigation(),
        title: t('onboarding:segmentation.header'),
        previousScreen: 'Exposition',
      }}
    >
      <SHeading content={t('onboarding:magic.heading')} color={contrast} />
      <SText type="small" color={contrast}>
        {t('onboarding:magic.notice')}
      </SText>
      <SSpacer />
      <SButton
        content={t('common:i_do')}
        color={contrast}
        secondaryColor={color.getAccentuatedColor()}
        onPress={() => navigateTo('OnBoardingMagicCode')}
        testId="MAGIC__CODE__YES"
      />
      <SButton
        type="ghost"
        content={t('common:i_dont')}
        color={contrast}
        secondaryColor={contrast}
        onPress={() =>
          dimensionId !== null && openQuestion({ name: 'Segmentation', dimensionId }, 'MagicCodeQuestion')
        }
        testId="MAGIC__CODE__NO"
      />
    </Page>
  );
}

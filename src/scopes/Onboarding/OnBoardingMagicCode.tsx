import { requireOnline } from '@/components/banner/requireOnline';
import { showFailure } from '@/components/banner/showFailure';
import { type SetInfo, withInfo } from '@/components/banner/withInfo';
import { FieldPage } from '@/components/forms/FieldPage';
import { useColor, useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { checkMagicCodeAndUpdateSegmentation } from '@/store/actions/player';
import { BusinessError } from '@/store/errors';
import { changeSegmentation } from './segmentationChanges';
import { nextOnboardingStep, openQuestion } from './steps';
import { useOnboardingStep } from './useOnboardingStep';

export const OnBoardingMagicCode = withInfo(({ setInfo }: { setInfo: SetInfo }) => {
  const dispatch = useTypedDispatch();
  const step = useOnboardingStep({
    setInfo,
    send: async (magicCode: string) => {
      if (!requireOnline(setInfo)) return undefined;
      const result = await dispatch(changeSegmentation(checkMagicCodeAndUpdateSegmentation(magicCode)));
      if (!result.error) return result;
      showFailure(setInfo, result.payload, new BusinessError(t('error:magic_code.invalid')));
      return undefined;
    },
    findNext: nextOnboardingStep,
    open: question => openQuestion(question, 'OnBoardingMagicCode'),
  });

  return (
    <FieldPage
      {...step}
      color={useColor('instance')}
      title={t('onboarding:segmentation.header')}
      previousScreen="MagicCodeQuestion"
      heading={t('authentication:magic_code.heading')}
      placeholder={t('common:field.placeholder.magic_code')}
      testId="ONBOARDING__MAGIC_CODE"
    />
  );
});

import { useState } from 'react';
import { FormPage } from '@/components/FormPage';
import { NextButton } from '@/components/NextButton';
import { requireOnline } from '@/components/requireOnline';
import { SField } from '@/components/SField';
import { showFailure } from '@/components/showFailure';
import { type SetInfo, withInfo } from '@/components/withInfo';
import { useColor, useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { checkMagicCodeAndUpdateSegmentation } from '@/store/actions/player';
import { BusinessError } from '@/store/errors';
import { changeSegmentation } from './segmentationChanges';
import { nextOnboardingStep, openQuestion } from './steps';
import { useOnboardingStep } from './useOnboardingStep';

export const OnBoardingMagicCode = withInfo(({ setInfo }: { setInfo: SetInfo }) => {
  const dispatch = useTypedDispatch();
  const color = useColor('instance');
  const contrast = color.getContrastColor();
  const [magicCode, setMagicCode] = useState('');

  const { submit, ...button } = useOnboardingStep({
    setInfo,
    send: async () => {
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
    <FormPage
      color={color}
      title={t('onboarding:segmentation.header')}
      previousScreen="MagicCodeQuestion"
      heading={t('authentication:magic_code.heading')}
      button={
        <NextButton {...button} color={color} disabled={!magicCode} testId="ONBOARDING__MAGIC_CODE__BUTTON" />
      }
    >
      <SField
        content={magicCode}
        color={contrast}
        secondaryColor={contrast}
        placeholder={t('common:field.placeholder.magic_code')}
        autoCapitalize="none"
        autoFocus
        blurOnSubmit={false}
        onChangeText={setMagicCode}
        onSubmitEditing={submit}
        testId="ONBOARDING__MAGIC_CODE__FIELD"
      />
    </FormPage>
  );
});

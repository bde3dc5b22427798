import { useState } from 'react';
import { FormPage } from '@/components/FormPage';
import { NextButton } from '@/components/NextButton';
import { requireOnline } from '@/components/requireOnline';
import { SField } from '@/components/SField';
import { type SetInfo, withInfo } from '@/components/withInfo';
import { useColor, useTypedDispatch, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AnalyticsTracker } from '@/platform/analyticsTracker';
import { signupUpdatePlayer } from '@/store/actions/player';
import { getExtraInfo } from '@/store/selectors/app';
import { NOTHING_TO_SEND, useOnboardingStep } from './useOnboardingStep';

/** A second press of the key that has led here comes so soon; it must not answer what nobody has read yet. */
const SECOND_PRESS = 500;

/** The last question, in the client company's own words. */
export const AdditionalInfo = withInfo(({ setInfo }: { setInfo: SetInfo }) => {
  const dispatch = useTypedDispatch();
  const color = useColor('instance');
  const contrast = color.getContrastColor();
  const { label, required } = useTypedSelector(getExtraInfo);
  const { previousScreen } = useParams('AdditionalInfo');
  const [content, setContent] = useState('');
  const [openedAt] = useState(Date.now);

  const { onPress, onRequestEnd, submit } = useOnboardingStep({
    setInfo,
    send: async (isSkipped: boolean) => {
      if (!requireOnline(setInfo)) return undefined;
      if (isSkipped) return NOTHING_TO_SEND;
      const result = await dispatch(signupUpdatePlayer({ extraInfo: content }));
      if (!result.error) AnalyticsTracker.userEnterExtraInfo();
      return result;
    },
    findNext: () => null,
    open: () => {},
  });

  const submitByKey = () => {
    const isLeftOut = !required && Date.now() - openedAt > SECOND_PRESS;
    if (content || isLeftOut) submit(false);
  };

  return (
    <FormPage
      color={color}
      title={t('onboarding:segmentation.header')}
      previousScreen={previousScreen}
      heading={label}
      label={t('onboarding:segmentation.heading.label')}
      button={
        <NextButton
          color={color}
          disabled={!content}
          onPress={() => onPress(false)}
          onRequestEnd={onRequestEnd}
          option={required ? undefined : t('common:skip')}
          onOptionPress={() => submit(true)}
          testId="SIGNUP__ADDITIONAL__INFO__BUTTON"
        />
      }
    >
      <SField
        content={content}
        color={contrast}
        secondaryColor={contrast}
        placeholder={t('onboarding:segmentation.field.placeholder')}
        autoCapitalize="none"
        autoFocus
        blurOnSubmit={false}
        onChangeText={setContent}
        onSubmitEditing={submitByKey}
        testId="SIGNUP__ADDITIONAL__INFO__FIELD"
      />
    </FormPage>
  );
});

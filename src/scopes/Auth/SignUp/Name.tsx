import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { useSubmit } from '@/components/buttons/useSubmit';
import { FormPage } from '@/components/forms/FormPage';
import { NextButton } from '@/components/forms/NextButton';
import { SField } from '@/components/forms/SField';
import { useColor, useTypedDispatch, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { signupEnterName } from '@/store/actions/player';
import { getPlayerFirstName, getPlayerLastName } from '@/store/selectors/player';

export const Name = withInfo(function Name() {
  const { requireOnline } = useInfo();
  const dispatch = useTypedDispatch();
  const color = useColor('authentication');
  const contrast = color.getContrastColor();
  const field = { color: contrast, secondaryColor: contrast, autoCapitalize: 'words' } as const;
  const [firstName, setFirstName] = useState(useTypedSelector(getPlayerFirstName) ?? '');
  const [lastName, setLastName] = useState(useTypedSelector(getPlayerLastName) ?? '');
  const lastNameField = useRef<TextInputInstance>(null);
  const isIncomplete = !firstName || !lastName;

  const { submit, ...button } = useSubmit(
    async () =>
      requireOnline() && !isIncomplete ? dispatch(signupEnterName(firstName, lastName)) : undefined,
    () => {
      AnalyticsTracker.userEnterName();
      navigateTo('Email');
    },
  );

  return (
    <FormPage
      color={color}
      title={t('authentication:common.header_creation')}
      heading={t('authentication:name.heading')}
      button={<NextButton {...button} color={color} disabled={isIncomplete} testId="SIGNUP__BUTTON" />}
    >
      <SField
        {...field}
        content={firstName}
        placeholder={t('common:field.placeholder.firstname')}
        autoComplete="given-name"
        autoFocus
        blurOnSubmit={false}
        onChangeText={setFirstName}
        onSubmitEditing={() => lastNameField.current?.focus()}
        testId="SIGNUP__FIRSTNAME__FIELD"
      />
      <SField
        {...field}
        ref={lastNameField}
        autoComplete="family-name"
        content={lastName}
        placeholder={t('common:field.placeholder.lastname')}
        onChangeText={setLastName}
        onSubmitEditing={submit}
        testId="SIGNUP__LASTNAME__FIELD"
      />
    </FormPage>
  );
});

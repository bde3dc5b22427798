import { useState } from 'react';
import { FormPage } from '@/components/FormPage';
import { NextButton } from '@/components/NextButton';
import { requireOnline } from '@/components/requireOnline';
import { SField } from '@/components/SField';
import { STextTouchable } from '@/components/STextTouchable';
import { type SetInfo, withInfo } from '@/components/withInfo';
import { useColor, useTypedDispatch } from '@/hooks';
import { useSubmit } from '@/hooks/useSubmit';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { useParams } from '@/navigation/useParams';
import { AnalyticsTracker } from '@/platform/analyticsTracker';
import type { ApiResult } from '@/store/actions/apiAction';
import { checkMagicCode } from '@/store/actions/signup';
import { BusinessError } from '@/store/errors';
import { isPlayerAuthenticated } from '@/store/selectors/player';
import { getAuthenticationSettingId, getAuthenticationStatus } from '@/store/selectors/signup';
import type { Thunk } from '@/store/state';
import { createAccount, leaveCreation } from './createAccount';

/** Has the code checked and makes the account. Of an account that is there already, the code has been used. */
const join =
  (magicCode: string, password: string): Thunk<Promise<ApiResult>> =>
  async (dispatch, getState) => {
    if (!isPlayerAuthenticated(getState())) {
      const result = await dispatch(checkMagicCode(magicCode, getAuthenticationSettingId(getState())));
      if (result.error) return result;
      if (!getAuthenticationStatus(getState()).validated)
        return { error: true, payload: new BusinessError(t('error:magic_code.invalid')) };
    }
    return dispatch(createAccount(password, magicCode));
  };

export const MagicCode = withInfo(({ setInfo }: { setInfo: SetInfo }) => {
  const dispatch = useTypedDispatch();
  const color = useColor('authentication');
  const contrast = color.getContrastColor();
  const { password = '' } = useParams('MagicCode');
  const [magicCode, setMagicCode] = useState('');

  const { submit, ...button } = useSubmit(
    async () => (requireOnline(setInfo) ? dispatch(join(magicCode, password)) : undefined),
    result => dispatch(leaveCreation(result, setInfo, AnalyticsTracker.userEnterMagicCode)),
  );

  return (
    <FormPage
      color={color}
      title={t('authentication:common.header_creation')}
      heading={t('authentication:magic_code.heading')}
      button={
        <NextButton {...button} color={color} disabled={!magicCode} testId="SIGNUP__MAGIC_CODE__BUTTON" />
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
        testId="SIGNUP__MAGIC_CODE__FIELD"
      />
      <STextTouchable
        type="small"
        content={t('common:need_help')}
        color={contrast}
        onPress={() => navigateTo('MagicCodeHelp')}
        testId="SIGNUP__MAGIC_CODE__HELP"
      />
    </FormPage>
  );
});

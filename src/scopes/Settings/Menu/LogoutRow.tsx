import { useState } from 'react';
import { useInfo } from '@/components/banner/useInfo';
import { useSubmit } from '@/components/buttons/useSubmit';
import { useTypedDispatch } from '@/hooks';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import type { ApiResult } from '@/store/actions/apiAction';
import { playerLogout } from '@/store/actions/player';
import { SListNavItem } from '../SListNavItem';
import { MLogout } from './MLogout';

/** The row that logs the player out, with its question. A refused log-out changes nothing. */
export function LogoutRow() {
  const { showFailure } = useInfo();
  const dispatch = useTypedDispatch();
  const [showLogoutModal, setShowLogoutModal] = useState(false);

  const logout = useSubmit(
    () => dispatch(playerLogout()),
    ({ error, payload }: ApiResult) => {
      if (error) return showFailure(payload);
      AnalyticsTracker.userLogsOut();
      navigateTo('Loader');
    },
  );

  return (
    <>
      <SListNavItem
        icon="log-out"
        content={t('common:logout')}
        onPress={() => setShowLogoutModal(true)}
        testId="SETTINGS__LOGOUT"
      />
      <MLogout
        visible={showLogoutModal}
        onLogout={logout.onPress}
        onLogoutEnd={logout.onRequestEnd}
        onCancel={() => setShowLogoutModal(false)}
        testId="SETTINGS__LOGOUT__MODAL"
      />
    </>
  );
}

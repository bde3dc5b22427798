import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { TryAgain } from '@/components/buttons/TryAgain';
import { ShowAfterDelay } from '@/components/motion/ShowAfterDelay';
import { UListLoader } from '@/components/motion/UListLoader';
import { useTypedDispatch } from '@/hooks';
import { navigateTo } from '@/navigation/navigateTo';
import { useParams } from '@/navigation/useParams';
import { featureFlagManager, featureFlags } from '@/platform/config/featureFlags';
import { previewToken } from '@/platform/config/previewToken';
import { crashReporter } from '@/platform/reporting/crashReporter';
import type { ApiResult } from '@/store/actions/apiAction';
import { fetchContentByTokenToPreview } from '@/store/actions/library';
import { TechnicalError } from '@/store/errors';
import { Content } from '@/store/records/content';
import { toPlain } from '@/store/records/toPlain';
import { getInstanceId } from '@/store/selectors/app';
import type { Thunk } from '@/store/state';

/** None of the start-up has run before a preview. */
const fetchPreview =
  (token: string): Thunk<Promise<ApiResult>> =>
  async (dispatch, getState) => {
    const instanceId = getInstanceId(getState());
    crashReporter.registerContext(null, instanceId);
    await featureFlagManager.init(featureFlags, instanceId || 'container');
    return dispatch(fetchContentByTokenToPreview(token));
  };

/** Opens the content that a link's token names, for whoever has the link. Nothing is saved. */
export const ContentPreview = withInfo(function ContentPreview() {
  const dispatch = useTypedDispatch();
  const { showFailure } = useInfo();
  const { contentPreviewToken = previewToken } = useParams('ContentPreview');
  const [hasFailed, setHasFailed] = useState(false);

  const fetchContent = useEffectEvent(async () => {
    // Without an instance the request is not even sent.
    const result = await dispatch(fetchPreview(contentPreviewToken)).catch(
      (error): ApiResult => ({ error: true, payload: new TechnicalError(error) }),
    );
    if (result.error) {
      showFailure(result.payload);
      setHasFailed(true);
      return;
    }
    navigateTo('LibraryPlay', {
      content: toPlain(Content(result.payload)),
      previousScreen: 'ContentPreview',
      activityId: undefined,
      contentPreviewToken,
    });
  });
  useEffect(() => {
    if (!hasFailed) fetchContent();
  }, [hasFailed]);

  return (
    <View style={styles.page}>
      {hasFailed ? (
        // Reloading the page would not do: its address no longer holds the token.
        <TryAgain onPress={() => setHasFailed(false)} />
      ) : (
        <ShowAfterDelay>
          <UListLoader />
        </ShowAfterDelay>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

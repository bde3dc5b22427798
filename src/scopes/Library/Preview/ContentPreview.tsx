import { StyleSheet, View } from 'react-native';
import { LoadState } from '@/components/lists/LoadState';
import { useTypedDispatch } from '@/hooks';
import { usePaging } from '@/hooks/usePaging';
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
export function ContentPreview() {
  const dispatch = useTypedDispatch();
  const { contentPreviewToken = previewToken } = useParams('ContentPreview');

  // The store keeps no preview: each visit asks anew, as for a list of one.
  const load = usePaging({
    key: contentPreviewToken,
    pageSize: 1,
    async load() {
      // Without an instance the request is not even sent.
      const result = await dispatch(fetchPreview(contentPreviewToken)).catch(
        (error): ApiResult => ({ error: true, payload: new TechnicalError(error) }),
      );
      if (result.error) return result;
      navigateTo('LibraryPlay', {
        content: toPlain(Content(result.payload)),
        previousScreen: 'ContentPreview',
        activityId: undefined,
        contentPreviewToken,
      });
      return result;
    },
  });

  return (
    <View style={styles.page}>
      <LoadState load={load} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

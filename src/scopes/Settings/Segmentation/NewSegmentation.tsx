import { useState } from 'react';
import { describeFailure, useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { useSubmit } from '@/components/buttons/useSubmit';
import { SearchableListPage } from '@/components/forms/SearchableListPage';
import { useSegmentationItems } from '@/components/segmentation/useSegmentationItems';
import { WHITE } from '@/customization/Color';
import { useColor, useTypedDispatch, useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { isInFront, navigateTo } from '@/navigation/navigateTo';
import { useParams } from '@/navigation/useParams';
import type { ApiResult } from '@/store/actions/apiAction';
import { updatePlayerFullSegmentation } from '@/store/actions/player';
import { InfoSuccess } from '@/store/infoMessages';
import type { SegmentationChoice } from '@/store/records/signup';
import { getNextEditableSegmentationDimension } from '@/store/selectors/app';
import { getParentSegmentationItemId, getSegmentationDimensionById } from '@/store/selectors/signup';
import { type NextPicker, useNextPicker } from './useNextPicker';

/** Tells of the first save that failed, or that all went through. */
function returnToMenu(saves: ApiResult[]) {
  const failed = saves.find(save => save.error);
  const info = failed?.error
    ? describeFailure(failed.payload)
    : new InfoSuccess(t('settings:menu_segmentation.success'));
  // A slow save must not pull the player out of a game.
  if (isInFront('More')) navigateTo('SegmentationMenu', { info });
}

/** Asks for one editable dimension and leads to the next one. The last pick saves them all. */
export const NewSegmentation = withInfo(function NewSegmentation() {
  const { requireOnline } = useInfo();
  const dispatch = useTypedDispatch();
  const { dimensionId = Number.NaN, selectedItems, previousScreen } = useParams('NewSegmentation');
  const dimension = useTypedSelector(getSegmentationDimensionById(dimensionId));
  const parentId = useTypedSelector(getParentSegmentationItemId(dimensionId, selectedItems));
  const nextDimensionId = useTypedSelector(getNextEditableSegmentationDimension(dimensionId, selectedItems));
  const list = useSegmentationItems(dimensionId, parentId);
  const [selected, setSelected] = useState<SegmentationChoice | null>(null);
  const openNextPicker = useNextPicker();

  const { onPress, onRequestEnd } = useSubmit(
    async (item: SegmentationChoice | null): Promise<NextPicker | ApiResult[] | undefined> => {
      if (!requireOnline()) return undefined;
      setSelected(item);
      if (!item) return undefined;
      const picks = [...(selectedItems ?? []), item];
      return nextDimensionId === null
        ? dispatch(updatePlayerFullSegmentation(picks))
        : { dimensionId: nextDimensionId, selectedItems: picks };
    },
    result => (Array.isArray(result) ? returnToMenu(result) : openNextPicker(result)),
  );

  return (
    <SearchableListPage
      {...list}
      color={WHITE}
      headerColor={useColor('settings')}
      title={t('settings:menu_segmentation.new_segmentation')}
      previousScreen={previousScreen}
      heading={dimension?.label ?? ''}
      label={t('onboarding:segmentation.heading.notice')}
      placeholder={t('onboarding:segmentation.search_placeholder')}
      selectedItem={selected}
      onPress={onPress}
      onRequestEnd={onRequestEnd}
      testId="NEW__SEGMENTATION__LIST"
    />
  );
});

import { useEffect } from 'react';
import { FlatList, Platform, StyleSheet } from 'react-native';
import { LoadState } from '@/components/lists/LoadState';
import { Page } from '@/components/page/Page';
import { SPACING } from '@/customization/theme';
import { useColor, useTypedSelector } from '@/hooks';
import { useLoad } from '@/hooks/useLoad';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import { fetchCategories } from '@/store/actions/library';
import { getCategories } from '@/store/selectors/library';
import { type CategoryRow, toChoice } from './categoryChoice';
import { SListItem } from './SListItem';

function handleCategorySelection(row: CategoryRow) {
  AnalyticsTracker.userSelectCategory();
  navigateTo('LibraryDashboard/Documents', toChoice(row));
}

/** Lets the player choose which documents the dashboard lists. */
export function LibraryDocumentManagementCategory() {
  const color = useColor('library');
  const categories = useTypedSelector(getCategories).toArray();
  const load = useLoad(fetchCategories());
  useEffect(() => {
    AnalyticsTracker.userOpenCategories();
  }, []);

  return (
    <Page
      background={color.tint(100)}
      scrollEnabled={false}
      showTabBar
      headerProps={{
        title: t('library:library_document_management_category.title'),
        background: color,
        previousScreen: Platform.OS === 'web' ? 'LibraryDashboard/Documents' : undefined,
      }}
    >
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <SListItem
            label={item.label}
            value={item.id}
            isLast={index === categories.length - 1}
            onPress={handleCategorySelection}
          />
        )}
        ListEmptyComponent={<LoadState load={load} />}
        ListHeaderComponent={
          <SListItem
            label={t('library:library_document_management_category.all_documents')}
            value={undefined}
            isFirst
            isLast={categories.length === 0}
            onPress={handleCategorySelection}
          />
        }
        ListFooterComponent={
          <SListItem
            label={t('library:library_document_management_category.uncategorized')}
            value={null}
            isFirst
            isLast
            onPress={handleCategorySelection}
            style={styles.uncategorized}
          />
        }
        contentContainerStyle={styles.list}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: SPACING.SPACING3 },
  uncategorized: { marginTop: SPACING.SPACING4 },
});

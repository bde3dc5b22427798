import { Animated, type ListRenderItem, StyleSheet } from 'react-native';
import { TryAgain } from '@/components/buttons/TryAgain';
import { useCollapsingList } from '@/components/lists/collapsingHeader';
import { SEmptyListPlaceholder } from '@/components/lists/SEmptyListPlaceholder';
import { SListHeading } from '@/components/lists/SListHeading';
import { t } from '@/i18n';
import { navigateTo } from '@/navigation/navigateTo';
import { AnalyticsTracker } from '@/platform/reporting/analyticsTracker';
import type { DocumentFields } from '@/store/records/library';
import { DocumentPlaceholders, LibraryDocumentItemWrapper } from '../Documents/LibraryDocumentItemWrapper';
import { ListEnd } from '../ListEnd';
import { useDocuments } from './useDocuments';
import { useTabFocus } from './useTabFocus';

const trackDownload = () => AnalyticsTracker.userDownloadDocument();

const renderDocument: ListRenderItem<DocumentFields> = ({ item }) => (
  <LibraryDocumentItemWrapper
    document={item}
    previousScreen="LibraryDashboard/Documents"
    onDownloadEnd={trackDownload}
  />
);

export function DocumentList() {
  const { documents, documentsCount, categoryLabel, isLoading, isLoadingMore, hasFailed, ...paging } =
    useDocuments();
  const list = useCollapsingList<DocumentFields>(paging.onScroll);
  useTabFocus('userOpenDocumentTab');

  const isCounted = !isLoading && !(hasFailed && documents.length === 0);
  const heading = isCounted
    ? t('library:library_dashboard.filter.heading_document', { count: documentsCount })
    : t('library:library_dashboard.filter.heading_document_without_count');

  return (
    <Animated.FlatList
      {...list}
      data={isLoading ? [] : documents}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderDocument}
      onEndReached={paging.loadMore}
      onEndReachedThreshold={0.3}
      ListHeaderComponent={
        <SListHeading
          text={heading}
          filterPlaceholder={t('library:library_dashboard.filter.placeholder')}
          filterSelection={categoryLabel}
          onFilterPress={() => navigateTo('LibraryDocumentManagementCategory')}
          style={styles.heading}
        />
      }
      ListEmptyComponent={
        isCounted ? (
          <SEmptyListPlaceholder icon="document" content={t('library:library_dashboard.no_document_found')} />
        ) : undefined
      }
      ListFooterComponent={
        <ListEnd>
          {(isLoading || isLoadingMore) && <DocumentPlaceholders />}
          {hasFailed && <TryAgain onPress={paging.retry} />}
        </ListEnd>
      }
    />
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 315 } });

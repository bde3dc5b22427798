import { useTypedSelector } from '@/hooks';
import { t } from '@/i18n';
import { getSearchedDocuments } from '@/store/selectors/library';
import { DocumentPlaceholders, LibraryDocumentItemWrapper } from '../Documents/LibraryDocumentItemWrapper';
import { ResultList } from './ResultList';
import { useSearchTab } from './useSearchTab';

const ROUTE = 'LibrarySearch/Documents';

export function SearchDocumentList() {
  const { documents: search } = useSearchTab(ROUTE);
  const results = useTypedSelector(getSearchedDocuments);
  return (
    <ResultList
      search={search}
      rows={results.toArray()}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <LibraryDocumentItemWrapper document={item} previousScreen={ROUTE} />}
      placeholders={<DocumentPlaceholders />}
      nothingFound={t('library:library_search.no_document_found')}
    />
  );
}

import type { ReactNode } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { useIntl } from '@/i18n/intl';
import { FilterQuick } from './filter-quick';
import { FilterSort } from './filter-sort';
import { ItemList } from './item-list';
import { useSearch } from './search-context';
import { SearchHeader } from './search-header';

interface SearchLayoutProps {
  /** Between the filters and the results. */
  banner?: ReactNode;
  /** Bottom bar. */
  foot?: ReactNode;
}

/** Page with filters and search results. It must be in a `SearchProvider`. */
export function SearchLayout({ banner, foot }: SearchLayoutProps) {
  const { formatMessage } = useIntl();
  const { kind } = useSearch();
  return (
    <PageContainer
      trackTitle={formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' })}
      forceInset={foot ? undefined : { bottom: 'never' }}
    >
      <SearchHeader />
      <FilterSort />
      {kind === 'shop' ? null : <FilterQuick />}
      {banner}
      <ItemList />
      {foot}
    </PageContainer>
  );
}

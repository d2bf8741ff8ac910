/*
 * Shows the distributor's customers as a paged list under three tabs. The tabs hold no data
 * themselves: choosing one changes the level in the arguments of the pagination, and the list
 * draws whatever pages that object holds. The page asks for a login.
 */
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { number, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { getApiDistributeCustomerPage } from '@/services/distribution';
import type { CustomerQuery } from '@/services/types/distribution';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { CustomerItem } from './customer-item';

/**
 * Taken from the query's type, so a level that the service doesn't accept fails to compile in the
 * tabs below.
 */
type Level = CustomerQuery['distributeLevel'];

/**
 * Listed in the order of the tabs. The first entry has to match the level that the list starts
 * with.
 */
const CUSTOMER_TABS: { distributeLevel: Level; title: MessageDescriptor }[] = [
  { distributeLevel: 0, title: { id: 'trade.itemDetail.all', defaultMessage: '全部' } },
  { distributeLevel: 1, title: { id: 'distribution.customer.directlyUnder', defaultMessage: '直接' } },
  { distributeLevel: 2, title: { id: 'distribution.customer.indirect', defaultMessage: '间接' } },
];

export const params = { pageSize: number };

/** Lists the distributor's customers, and those of the distributors that they have recruited. */
export default function DistributionCustomer() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  // The route may set the page size; without the parameter it is 10.
  const { pageSize = 10 } = useRouteParams(params);
  // Starts with level 0, the level of the first tab, so the list and the tabs agree before the
  // user has chosen anything.
  const customers = usePagination({
    getData: getApiDistributeCustomerPage,
    initArgs: { pageSize, distributeLevel: 0 },
  });
  // Each tab keeps its distributeLevel when its title is translated, so onChange reads the level
  // from the chosen tab instead of working it out from the index. The tabs can therefore be
  // reordered without touching the handler.
  return (
    <PageContainer title={formatMessage({ id: 'distribution.customer.title', defaultMessage: '我的客户' })}>
      <Tabs
        tabs={CUSTOMER_TABS.map(tab => ({ ...tab, title: formatMessage(tab.title) }))}
        onChange={(_, { distributeLevel }) => customers.setArgs({ distributeLevel })}
        tabLineStyle={styles.tabLine}
        style={styles.tabs}
      />
      <PagedList
        pages={customers}
        ending="places"
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CustomerItem item={item} />}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/distribution/customerEmpty.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="distribution.customer.noData" defaultMessage="暂无客户" />}
            style={styles.empty}
          />
        }
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

/**
 * With flex at 0 the empty state keeps its own height instead of growing.
 */
const styles = createStyle({
  tabs: { backgroundColor: '$white' },
  tabLine: { width: 30 },
  list: { paddingHorizontal: 12, paddingTop: 12 },
  empty: { flex: 0 },
});

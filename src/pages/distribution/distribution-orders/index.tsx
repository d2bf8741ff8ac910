import { useState } from 'react';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { IconButton } from '@/components/icon/icon-button';
import { PagedList } from '@/components/list/paged-list';
import { SearchSheet } from '@/components/search-bar/search-sheet';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeOrderPage } from '@/services/distribution';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { RecommendedOrder } from './recommended-order';

const TABS = ['all', 'unfinished', 'finished'] as const;
const SETTLE_STATUS = { all: undefined, unfinished: 'TO_SETTLE', finished: 'SETTLE' } as const;

/** The number of an order, or a part of an item's name. */
export const params = { keyword: text, tab: oneOf(...TABS) };

/** What others have bought after the user's recommendations. */
export default function DistributionOrders() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { keyword, tab: first = 'all' } = useRouteParams(params);
  const [tab, setTab] = useState<(typeof TABS)[number]>(first);
  const [isSearching, setIsSearching] = useState(false);
  const orders = usePagination({
    getData: getApiDistributeOrderPage,
    initArgs: { settleStatus: SETTLE_STATUS[first], keyword },
  });

  return (
    <PageContainer
      title={formatMessage({ id: 'distribution.order.title', defaultMessage: '推荐订单' })}
      rightContent={
        <IconButton
          icon="search"
          label={formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' })}
          onPress={() => setIsSearching(true)}
          iconStyle={styles.icon}
        />
      }
    >
      <Tabs
        tabs={[
          { title: formatMessage({ id: 'trade.itemDetail.all', defaultMessage: '全部' }) },
          { title: formatMessage({ id: 'distribution.order.incomplete', defaultMessage: '未完成' }) },
          { title: formatMessage({ id: 'distribution.order.orderCompleted', defaultMessage: '已完成' }) },
        ]}
        page={TABS.indexOf(tab)}
        onChange={index => {
          const next = TABS[index] ?? 'all';
          setTab(next);
          orders.setArgs({ settleStatus: SETTLE_STATUS[next], keyword });
        }}
        style={styles.tabs}
      />
      <PagedList
        pages={orders}
        keyExtractor={({ id, distributeLevel }) => `${id}-${distributeLevel}`}
        renderItem={({ item }) => <RecommendedOrder order={item} />}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
            emptyLabel={formatMessage({
              id: 'distribution.order.noDistributionOrders',
              defaultMessage: '暂无推荐订单',
            })}
          />
        }
        contentContainerStyle={styles.list}
      />
      <SearchSheet
        visible={isSearching}
        placeholder={formatMessage({
          id: 'distribution.order.orderSearch',
          defaultMessage: '订单编号、商品名称',
        })}
        history="distribution-order-search-his"
        onSearch={word => NavigationService.replace('DistributionOrders', { keyword: word })}
        onClose={() => setIsSearching(false)}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  icon: { color: '$colorIconBase' },
  tabs: { backgroundColor: '$white' },
  list: { padding: 12, paddingBottom: 0 },
});

/*
 * Fetches the user's recommended orders page by page and lists them under three tabs, which filter
 * by settle status. The route's keyword and tab give the first request its arguments. From then on
 * the arguments held by the pagination decide which tab is active, and a tab press changes them. A
 * search or a cleared keyword goes another way: it replaces the route, and the keyword comes back
 * in as a route parameter.
 */
import { Text } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Icon } from '@/components/icon/icon';
import { PagedList } from '@/components/list/paged-list';
import { SearchButton } from '@/components/search-bar/search-button';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeOrderPage } from '@/services/distribution';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { RecommendedOrder } from './recommended-order';

/**
 * The order matters: an index in this list is also the position of a tab title below, and the
 * tab's `onChange` turns its index back into a name here. Reorder both together.
 */
const TABS = ['all', 'unfinished', 'finished'] as const;
/**
 * Maps a tab to the status that the request takes. For `all` it is undefined, so no status is
 * asked for. The values must stay distinct, since the active tab is found by looking its status up
 * again: 'TO_SETTLE' gives index 1, 'SETTLE' index 2.
 */
const SETTLE_STATUS = { all: undefined, unfinished: 'TO_SETTLE', finished: 'SETTLE' } as const;

/** `keyword` is an order number or a part of an item's name. */
export const params = { keyword: text, tab: oneOf(...TABS) };

/** Lists the orders that result from the user's recommendations. */
export default function DistributionOrders() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // Without a `tab` in the route the list starts with all orders.
  const { keyword, tab: first = 'all' } = useRouteParams(params);
  // These arguments are the starting point. `tab` isn't read again after this, so the route may
  // still name another tab than the one shown.
  const orders = usePagination({
    getData: getApiDistributeOrderPage,
    initArgs: { settleStatus: SETTLE_STATUS[first], keyword },
  });

  // A tab press passes the keyword along with the new status, so a search stays in force across
  // tabs. A new search sends the keyword alone, without a tab. Row keys join the id and the level
  // because an id may occur at more than one level: id 17 at levels 1 and 2 gives "17-1" and
  // "17-2".
  return (
    <PageContainer
      title={formatMessage({ id: 'distribution.order.title', defaultMessage: '推荐订单' })}
      rightContent={
        <SearchButton
          placeholder={formatMessage({
            id: 'distribution.order.orderSearch',
            defaultMessage: '订单编号、商品名称',
          })}
          history="distribution-order-search-his"
          onSearch={word => NavigationService.replace('DistributionOrders', { keyword: word })}
        />
      }
    >
      <Tabs
        tabs={[
          { title: formatMessage({ id: 'trade.itemDetail.all', defaultMessage: '全部' }) },
          { title: formatMessage({ id: 'distribution.order.incomplete', defaultMessage: '未完成' }) },
          { title: formatMessage({ id: 'distribution.order.orderCompleted', defaultMessage: '已完成' }) },
        ]}
        page={TABS.findIndex(name => SETTLE_STATUS[name] === orders.args.settleStatus)}
        onChange={index => orders.setArgs({ settleStatus: SETTLE_STATUS[TABS[index] ?? 'all'], keyword })}
        style={styles.tabs}
      />
      {keyword ? <Keyword>{keyword}</Keyword> : null}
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
    </PageContainer>
  );
}

/** Shows the keyword of the search. A press clears it. */
function Keyword({ children }: { children: string }) {
  const { formatMessage } = useIntl();
  // The route is replaced with empty parameters, so `keyword` is undefined there and this button
  // is no longer rendered.
  return (
    <PressArea
      aria-label={formatMessage(
        { id: 'distribution.order.stopSearching', defaultMessage: '不再搜索“{keyword}”' },
        { keyword: children },
      )}
      hitSlop={6}
      onPress={() => NavigationService.replace('DistributionOrders', {})}
      style={styles.keyword}
    >
      <Text numberOfLines={1} style={styles.word}>
        {children}
      </Text>
      <Icon type="close" size={12} style={styles.word} />
    </PressArea>
  );
}

const styles = createStyle({
  tabs: { backgroundColor: '$white' },
  keyword: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 32,
    marginTop: 12,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$primaryBackground',
  },
  word: { text: 'small', color: '$primaryColor', flexShrink: 1 },
  list: { padding: 12, paddingBottom: 0 },
});

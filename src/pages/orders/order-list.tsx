/*
 * Picks a list component by tab and pages through that kind of order. Each list turns the common
 * filters into the arguments of its own request, passes them to usePagination and gives the result
 * to PagedList. Rows that receive refreshData can reload the whole list after an action. New
 * filters don't update a mounted list: OrderList changes its key, so the list starts again with
 * new initArgs.
 */
import { Empty } from '@/app/shell/empty';
import { PagedList } from '@/components/list/paged-list';
import { getMallOrders } from '@/components/order/mall-order';
import { OldOrderItem } from '@/components/order/old-order-item';
import { OrderItem } from '@/components/order/order-item';
import { OrderAnclItem } from '@/components/ticket-order/order-ancl-item';
import { OrderFilghtItem } from '@/components/ticket-order/order-flight-item';
import { useIntl } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import { isWeb } from '@/platform/flags';
import { fetchAnclList, getFlightOrderItemList } from '@/services/flight/orders';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import type { OrderFilters, OrderTab } from './order-filters';

interface OrderListProps {
  filters: OrderFilters;
  /** Search word and page size. They only apply to orders of the mall. */
  keyword?: string;
  /**
   * MallOrders uses 10 when this is missing.
   */
  pageSize?: number;
}

/**
 * The components are declared further down. Function declarations are hoisted, so the table can
 * already refer to them; arrow functions in constants would fail here.
 */
const LISTS = { flight: FlightOrders, extraService: ExtraOrders, shop: MallOrders };

/** Lists the user's orders of one kind. The key resets the list when the filters change. */
export function OrderList({ tab, ...props }: OrderListProps & { tab: OrderTab }) {
  // The key leaves the tab out, as another tab means another component, which React mounts afresh
  // anyway. JSON.stringify skips undefined values, so a filter set to undefined and an absent one
  // give the same key and don't reset the list.
  const List = LISTS[tab];
  return <List key={JSON.stringify(props)} {...props} />;
}

/**
 * Naming orderType and productType here takes them out of the rest, so the request for flights
 * gets only the status and the dates.
 */
function FlightOrders({ filters: { orderType: _, productType: __, ...reqData } }: OrderListProps) {
  const orders = usePagination({ getData: getFlightOrderItemList, initArgs: { reqData } });
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ itemId }) => itemId}
      renderItem={({ item }) => <OrderFilghtItem order={item} refreshData={orders.refresh} />}
      empty={<NoOrders />}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Unlike the flight list, this one sends the filters just as they come.
 */
function ExtraOrders({ filters }: OrderListProps) {
  const orders = usePagination({ getData: fetchAnclList, initArgs: { reqData: filters } });
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ anclOrderId }) => anclOrderId}
      renderItem={({ item }) => <OrderAnclItem order={item} refreshData={orders.refresh} />}
      empty={<NoOrders />}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Turns a falsy result of momentOf into undefined, so a day that gives no moment leaves its end of
 * the range unset.
 */
const toTime = (day?: string) => momentOf(day) || undefined;

function MallOrders({ filters, keyword, pageSize = 10 }: OrderListProps) {
  // Departure dates and orderType play no part in this list.
  const { orderStatus, productType, startBookDate, endBookDate } = filters;
  // Each condition has its own wrapper, which is sent even when its value is undefined. With only
  // startBookDate given, the range has a startValue and an undefined endValue.
  const orders = usePagination({
    getData: getMallOrders,
    initArgs: {
      pageSize,
      fuzzyValue: { value: keyword },
      searchStatus: { value: orderStatus },
      itemBusinessType: { value: productType },
      orderedTime: { rangeValue: { startValue: toTime(startBookDate), endValue: toTime(endBookDate) } },
    },
  });
  // Ids are made strings because list keys have to be strings. Orders from the historical channel
  // get their own row, which receives no refreshData.
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) =>
        item.originChannel === 'DIRECT_SALES_HISTORICAL_ORDER' ? (
          <OldOrderItem order={item} />
        ) : (
          <OrderItem order={item} refreshData={orders.refresh} />
        )
      }
      empty={<NoOrders />}
      contentContainerStyle={[styles.content, styles.aboveButton]}
    />
  );
}

function NoOrders() {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={formatMessage({ id: 'order.manage.noRelatedOrders', defaultMessage: '暂无相关订单~' })}
    />
  );
}

/**
 * The button of the Orders screen sits 98 from the bottom and is 60 high, so it reaches up to 158.
 * The padding of 166 leaves 8 more; change these numbers together.
 */
const styles = createStyle({
  content: isWeb
    ? { paddingHorizontal: 6, paddingVertical: 3 }
    : { paddingHorizontal: 12, paddingVertical: 6 },
  // Lets the last order scroll above the after-sales button.
  aboveButton: { paddingBottom: 166 },
});

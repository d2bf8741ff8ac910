/*
 * Shows the ticket orders that came from one mall order, whose code is a route parameter. With a
 * code, a paged list loads them from the flight service. Without one, nothing is requested, and
 * the same placeholder appears as for an empty list.
 */
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { OrderFilghtItem } from '@/components/ticket-order/order-flight-item';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getFlightOrderItemList } from '@/services/flight/orders';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

/** Code of the mall order. */
export const params = { orderCode: needed(text) };

/** Lists the tickets that a product was exchanged for. */
export default function LuckybagExchangeDetail() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { orderCode } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'exchange.tickets', defaultMessage: '兑换详情' })}>
      {orderCode ? <Tickets key={orderCode} sourceOrderNo={orderCode} /> : <NoTickets />}
    </PageContainer>
  );
}

/**
 * The parent uses the order code as the key, so another code mounts a new list instead of mixing
 * its pages with the old ones.
 */
function Tickets({ sourceOrderNo }: { sourceOrderNo: string }) {
  // The order code is part of the request, so the backend does the filtering. The items get the
  // refresh function to reload the list after a change.
  const orders = usePagination({
    getData: getFlightOrderItemList,
    initArgs: { pageSize: 20, reqData: { sourceOrderNo } },
    isOnShow: true,
  });
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ itemId }) => itemId}
      renderItem={({ item }) => <OrderFilghtItem order={item} refreshData={orders.refresh} />}
      empty={<NoTickets />}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Stands in for a missing code as well as for an empty result, so its text fits both.
 */
const NoTickets = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
    emptyLabel={<FormattedMessage id="exchange.noTickets" defaultMessage="暂无相关订单~" />}
  />
);

const styles = createStyle({ content: { padding: 12 } });

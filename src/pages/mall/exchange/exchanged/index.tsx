import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { SeeOrders } from '@/components/order/see-orders';
import { OrderFilghtItem } from '@/components/ticket-order/order-flight-item';
import { useIntl } from '@/i18n/intl';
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

function Tickets({ sourceOrderNo }: { sourceOrderNo: string }) {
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

function NoTickets() {
  const { formatMessage } = useIntl();
  return <SeeOrders reason={formatMessage({ id: 'exchange.noTickets', defaultMessage: '暂无相关订单~' })} />;
}

const styles = createStyle({ content: { padding: 12 } });

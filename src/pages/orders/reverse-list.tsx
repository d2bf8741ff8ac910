/*
 * Shows after-sales orders page by page, each as a card with a head, its lines and the buttons for
 * its actions. `usePagination` holds the loaded pages, and its `refresh` is handed down through
 * the card to the buttons, so that an action there can reload the list. Each card converts its
 * lines to ordinary order lines, which lets it use the components made for those.
 */
import { Empty } from '@/app/shell/empty';
import { number, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { markOrderLines } from '@/components/order/mark-order-lines';
import { OrderHead } from '@/components/order/order-head';
import { OrderLineItem } from '@/components/order/order-line-item';
import { Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { openItem } from '@/components/product/open-item';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { postApiTradeReverseBuyPage } from '@/services/trade';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { ExchangeProductType } from '@/utils/constants/items';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { ReverseActions } from './reverse-actions';
import { toOrderLine } from './reverse-line';
import { stateOf } from './reverse-states';

/** `keyword` is the number of an after-sales order, `orderCode` that of an order. */
export const params = { keyword: text, orderCode: text, pageSize: number };

/** Lists the user's after-sales orders. */
export function ReverseList() {
  const { keyword, orderCode, pageSize = 10 } = useRouteParams(params);
  // The route's parameters become query fields under other names. `dataPath` and `totalPath` say
  // where in the response the entries and their total number lie.
  const orders = usePagination({
    getData: postApiTradeReverseBuyPage,
    initArgs: { pageSize, reverseTradeOrderCode: keyword, tradeOrderCode: orderCode },
    dataPath: 'reverseTradeOrderPaging.data',
    totalPath: 'reverseTradeOrderPaging.total',
    // Refetches on return, because sellers may have processed some of them.
    isOnShow: true,
  });
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ReverseCard order={item} refreshData={orders.refresh} />}
      empty={<NoReverseOrders />}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Draws one order. `refreshData` isn't used here but passed on to the buttons.
 */
function ReverseCard({ order, refreshData }: { order: ReverseOrder; refreshData: () => void }) {
  const { formatMessage } = useIntl();
  // The defaults keep a sparse order drawable: without lines, the card has just its head and its
  // buttons.
  const { id = '', reverseTradeOrderCode: number = '', reverseTradeOrderLineList = [] } = order;
  const { itemBusinessType = '', baseDataInfo } = order;
  // Built ahead, because it appears either bare or inside a link, depending on the item type.
  const head = (
    <OrderHead
      title={formatMessage({ id: 'orders.case.number', defaultMessage: '退款单：{number}' }, { number })}
    >
      <StateText isLight state={stateOf(order)} />
    </OrderHead>
  );
  // Takes the product from the first line and the shop from the order itself. Without lines, the
  // product's id is `undefined`.
  const openFlight = () =>
    openItem({
      id: reverseTradeOrderLineList[0]?.shopSku?.shopItemId,
      shopId: baseDataInfo?.shop?.id,
      businessTypeDict: itemBusinessType,
    });
  // For the types in `ExchangeProductType` a card leads to two places: the head opens the product,
  // a line opens the after-sales details. For other types the head can't be pressed.
  // `markOrderLines` gets the converted lines as one list, so the conversion has to come first.
  return (
    <Section isFull style={styles.card}>
      {ExchangeProductType.includes(itemBusinessType) ? (
        <PressArea role="link" onPress={openFlight}>
          {head}
        </PressArea>
      ) : (
        head
      )}
      {markOrderLines(reverseTradeOrderLineList.map(line => toOrderLine(line, order))).map(line => (
        <OrderLineItem
          key={line.id}
          line={line}
          source="confirmation"
          timesWeight
          onPress={() => NavigationService.navigate('ASDetail', { asid: id })}
        />
      ))}
      <ReverseActions order={order} source="manage" refreshData={refreshData} />
    </Section>
  );
}

/**
 * The image's path must stay a literal, since React Native's bundler resolves `require` while
 * building.
 */
function NoReverseOrders() {
  const { formatMessage } = useIntl();
  return (
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={formatMessage({
        id: 'trade.afterSales.noAfterSaleInfoYet',
        defaultMessage: '暂无售后信息~',
      })}
    />
  );
}

const styles = createStyle({
  content: { paddingHorizontal: 12, paddingTop: 8 },
  card: { marginBottom: 8 },
});

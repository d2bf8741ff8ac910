/*
 * Loads one order by the route's id and lays it out as a scrolling stack of cards with the action
 * bar after it. OrderDetail owns the record: OrderView unwraps it, and Order gets both the loaded
 * order and the record's refresh. That one refresh serves the pull gesture, the banner's onTimeUp
 * and the action buttons, so they reload the same data. Which cards appear follows from a few
 * flags that Order derives from the item type, the delivery method and the pre-sale type.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { RefreshControl } from '@/components/list/refresh-control';
import { usePull } from '@/components/list/use-pull';
import { getMallOrder, type MallOrder } from '@/components/order/mall-order';
import { OrderActions } from '@/components/order/order-actions';
import { isPresale } from '@/components/order/order-notes';
import { OrderView } from '@/components/order/order-view';
import { ShopDetail } from '@/components/order/shop-detail';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { PRESALE_TYPE } from '@/utils/constants/promotions';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { DetailAddress, PickUpDetail, ServiceSummary } from './delivery';
import { DetailBanner } from './detail-banner';
import { Goods } from './goods';
import { GroupRow } from './group-row';
import { InvoiceDetail } from './invoice-detail';
import { OrderInformation, PaymentInfo, PresaleShipping } from './order-information';
import { PresellSteps } from './presell-steps';

export const params = { orderId: needed(text) };

/** Shows an order of the mall with its status, price and actions. */
export default function OrderDetail() {
  const { formatMessage } = useIntl();
  // A missing or empty id gives no search at all below, rather than a search with an empty
  // tradeOrderId.
  const { orderId } = useRouteParams(params);
  // Refetches on return: the seller may have sent the goods, or the time to pay may have run out.
  const order = useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined, { isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'trade.order.orderDetails', defaultMessage: '订单详情' })}>
      <OrderView record={order}>{detail => <Order order={detail} record={order} />}</OrderView>
    </PageContainer>
  );
}

interface OrderProps {
  order: MallOrder;
  /**
   * The two parts of useRecord's result that pulling and reloading need.
   */
  record: { refetching: boolean; refresh: () => void };
}

/** Item types that aren't shipped. */
const NOT_SHIPPED = [
  ITEM_BUSINESS_TYPE_DICT.service,
  ITEM_BUSINESS_TYPE_DICT.electronicGiftCard,
  ITEM_BUSINESS_TYPE_DICT.random,
  'PLUS_MEMBER',
];

/**
 * Conditions that several cards share are worked out here. PresaleShipping and InvoiceDetail are
 * mounted for every order and return null themselves when they have nothing to show.
 */
function Order({ order, record: { refetching, refresh } }: OrderProps) {
  const { itemBusinessType = '', fulfillmentType, displayStatus = '', preSaleInfo, shop } = order;
  const pull = usePull(refetching, refresh);
  const isService = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.service;
  const isPickedUp = fulfillmentType === ORDER_DELIVERY_METHOD.pickup;
  // Both tests must hold. A service delivered online gets no address card, because its type is in
  // NOT_SHIPPED, and an order to pick up fails the first test whatever its type.
  const hasAddress =
    fulfillmentType === ORDER_DELIVERY_METHOD.online && !NOT_SHIPPED.includes(itemBusinessType);
  // The order's own pre-sale type wins. The type of the first line steps in when preSaleInfo is
  // missing or lacks the field.
  const { preSaleEventType = order.tradeOrderLineList?.[0]?.preSaleEventType } = preSaleInfo ?? {};
  // A pre-sale of unknown type counts as staged too, since only payAll is excluded. Pass this same
  // flag to all cards: OrderInformation leaves out its payment rows when it is true, and
  // PaymentInfo is mounted just then, so a payment isn't shown twice.
  const isStaged = isPresale(order) && preSaleEventType !== PRESALE_TYPE.payAll;
  return (
    <>
      <ScrollView refreshControl={<RefreshControl {...pull} />}>
        <DetailBanner order={order} onTimeUp={refresh} />
        <View style={styles.content}>
          {hasAddress ? <DetailAddress delivery={order.receiveAddress} /> : null}
          {isPickedUp || isService ? <ShopDetail shop={shop} /> : null}
          {isStaged ? <PresellSteps order={order} /> : null}
          {isPickedUp && ['PENDING_PICK', 'PENDING_SELF_DELIVER'].includes(displayStatus) ? (
            <PickUpDetail order={order} />
          ) : null}
          {isService ? <ServiceSummary order={order} /> : null}
          <GroupRow order={order} />
          <Goods order={order} isStaged={isStaged} />
          <OrderInformation order={order} isStaged={isStaged} />
          {isStaged ? <PaymentInfo order={order} /> : null}
          <PresaleShipping order={order} />
          <InvoiceDetail invoice={order.invoice} />
        </View>
      </ScrollView>
      {itemBusinessType === 'PLUS_MEMBER' ? (
        <NoticeBox>
          <FormattedMessage
            id="orders.detail.plusInvoice"
            defaultMessage="如需开发票请联系在线客服或拨打400-855-0137客服热线"
          />
        </NoticeBox>
      ) : null}
      <OrderActions order={order} source="detail" refreshData={refresh} />
    </>
  );
}

const styles = createStyle({
  // The first card overlaps the bottom of the banner.
  content: { gap: 8, marginTop: -35, paddingHorizontal: 12, paddingBottom: 24 },
});

/*
 * Shows one order of a flight product, with its status, product, passengers, price, contact and
 * facts. The page loads the order as a record, and OrderView passes the loaded detail on to the
 * sections and the actions. The scroll view and the actions work on this same record, so a refresh
 * after an action updates the whole page. Order picks what to show from the detail, and Product
 * prepares the order line for the shared line component.
 */
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { getMallOrder, type MallOrder } from '@/components/order/mall-order';
import { OrderActions } from '@/components/order/order-actions';
import { OrderLineItem } from '@/components/order/order-line-item';
import { OrderScroll } from '@/components/order/order-scroll';
import { orderStateOf } from '@/components/order/order-states';
import { OrderView } from '@/components/order/order-view';
import { Section } from '@/components/page/section';
import { StatusBanner } from '@/components/page/status-banner';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrderLine } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { hidePhone } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { OrderFacts } from './order-facts';
import { OrderPassengers } from './order-passengers';
import { OrderPrice } from './order-price';

/**
 * The origin is optional and accepts a single value. It decides where the back button leads.
 */
export const params = { orderId: needed(text), from: oneOf('orderList') };

/**
 * Shown in the banner only while the product waits to be exchanged. Other states have no picture.
 */
const READY = require('@/images/flight-detail/success.png');

/** Shows the order of a flight product, from the purchase to the ticket. */
export default function RandomOrderDetail() {
  const { formatMessage } = useIntl();
  const { orderId, from } = useRouteParams(params);
  // Refetches on return, because the product is exchanged and refunded on other screens.
  const order = useRecord(getMallOrder, orderId ? { tradeOrderId: orderId } : undefined, { isOnShow: true });
  // With an origin in the route, the container's own back behaviour applies. Otherwise the user is
  // taken to the shop tab of the orders, for example after arriving from a payment.
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.order.orderDetails', defaultMessage: '订单详情' })}
      onLeftClick={from ? undefined : () => NavigationService.returnTo('Orders', { tab: 'shop' })}
    >
      <OrderView record={order}>
        {detail => (
          <>
            <OrderScroll record={order}>
              <Order order={detail} />
            </OrderScroll>
            <OrderActions order={detail} source="detail" refreshData={order.refresh} />
          </>
        )}
      </OrderView>
    </PageContainer>
  );
}

function Order({ order }: { order: MallOrder }) {
  const { formatMessage } = useIntl();
  // Only the first line is shown. If the list is missing or empty, line is undefined and the
  // product section is left out, while the rest of the order still appears.
  const { tradeOrderLineList: [line] = [], selectedContact, displayStatus } = order;
  // May be undefined for a status that isn't known. The banner then takes the tone 'waiting' and
  // the title for an unknown status, and has no text. A known state with the tone 'undone' gets
  // 'waiting' as well, but keeps its own name.
  const state = orderStateOf(order);
  return (
    <>
      <StatusBanner
        // A returned ticket isn't a failure here.
        tone={state && state.tone !== 'undone' ? state.tone : 'waiting'}
        picture={displayStatus === 'TO_BE_EXCHANGED' ? READY : undefined}
        title={
          state?.name() ??
          formatMessage({ id: 'common.helper.orderUnknownStatus', defaultMessage: '未知状态' })
        }
        text={state?.tip?.()}
        style={styles.banner}
      />
      {line ? <Product line={line} /> : null}
      <OrderPassengers order={order} />
      <OrderPrice order={order} />
      {selectedContact?.contactName ? (
        <Section title={formatMessage({ id: 'orders.detail.contact', defaultMessage: '联系人信息' })}>
          <Text style={styles.contact}>{selectedContact.contactName}</Text>
          <Text style={styles.mobile}>{hidePhone(selectedContact.contactMobile)}</Text>
        </Section>
      ) : null}
      <OrderFacts order={order} />
    </>
  );
}

/** Shows the purchased item under its name in the mall. */
function Product({ line }: { line: TradeOrderLine }) {
  const { shopSku } = line;
  // The empty object allows the destructuring when the line has no sku. Both ids are undefined
  // then.
  const { shopItemId, shopId, shopItem } = shopSku ?? {};
  // Copies the sku with the item's name in place of its own, and leaves the loaded order
  // unchanged. An item "City Pass" with the sku "Adult" is shown as "City Pass". Without an item
  // name, the sku's name stays, and without a sku, this is undefined.
  const named = shopSku && { ...shopSku, skuName: shopItem?.itemName ?? shopSku.skuName };
  return (
    <Section isFull>
      <OrderLineItem
        line={{ ...line, shopSku: named }}
        source="confirmation"
        isFlightProduct
        separator={'\n'}
        onPress={() => NavigationService.push('RandomItemDetail', { shopItemId, shopId })}
      />
    </Section>
  );
}

/**
 * The minimum height keeps the banner at the same size when a state has neither a picture nor a
 * text.
 */
const styles = createStyle({
  banner: { justifyContent: 'center', minHeight: 108 },
  contact: { text: 'body' },
  mobile: { text: 'hint' },
});

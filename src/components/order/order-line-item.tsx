import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { ShopSku } from '@/services/types/item-detail';
import type { TradeOrder, TradeOrderLine } from '@/services/types/trade/orders';
import { ExchangeProductType, ITEM_BUSINESS_TYPE_DICT, SHOP_TYPE } from '@/utils/constants/items';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';
import { getPrecision, round } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { FormatFee } from '../price/format-fee';
import { openItem } from '../product/open-item';
import { FlightOrderTag } from '../ticket-order/flight-order-tag';
import { isExtra, type MarkedLine } from './mark-order-lines';
import { PaidPrice } from './paid-price';

const { weight, service, random, luckyBag } = ITEM_BUSINESS_TYPE_DICT;

interface OrderLineItemProps {
  line: MarkedLine;
  /** Optional for lines of a parcel. */
  order?: TradeOrder;
  /**
   * Where the line is: in a list of orders, on the order's page, in a parcel to confirm, on a parcel's page, or
   * anywhere else ("confirmation").
   */
  source: 'manage' | 'detail' | 'package' | 'logistic' | 'confirmation';
  /** Separator between the attributes. */
  separator?: string;
  /** Layout of flight products: attributes with their names, and the quantity next to the item's name. */
  isFlightProduct?: boolean;
  /** Also shows "x" before a weight, as after-sales orders do. */
  timesWeight?: boolean;
  /** By default a press opens the order or the item. */
  onPress?: () => void;
}

/** Pressable line of an order. In a list it opens the order, elsewhere the item. */
export function OrderLineItem(props: OrderLineItemProps) {
  const { line, order, source, onPress } = props;
  function open() {
    const { shopSku, businessType = '' } = line;
    const types = [shopSku?.businessType ?? '', businessType];
    const flight = types.find(type => ExchangeProductType.includes(type));
    if (source !== 'manage') {
      const shopId = order?.shop?.id ?? shopSku?.shopId;
      openItem({ id: shopSku?.shopItemId, shopId, businessTypeDict: flight });
    } else if (flight) {
      NavigationService.navigate('RandomOrderDetail', { orderId: order?.id, from: 'orderList' });
    } else if (order) NavigationService.navigate('OrderDetail', { orderId: order.id });
  }
  return (
    <PressArea onPress={onPress ?? open}>
      {isExtra(line) ? <Extra {...props} /> : <OrderLineContent {...props} />}
    </PressArea>
  );
}

type OrderLineContentProps = Omit<OrderLineItemProps, 'source'> & Partial<Pick<OrderLineItemProps, 'source'>>;

/** Content of a line, not pressable. */
export function OrderLineContent(props: OrderLineContentProps) {
  const { line, order, source, isFlightProduct } = props;
  const { shopSku, priceInfo = priceOf(shopSku) } = line;
  const { displayUnitAmt, needPaySkuAmt, pointUnitAmt } = priceInfo;
  const isPaid = (!order || order.payStatus === 'PAID') && !isRandomFlight(order);
  const showsPaid = (source === 'detail' || source === 'logistic') && isPaid;
  const isInOrder = source === 'manage' || source === 'detail';
  const isOfOrder = isInOrder || source === 'package' || source === 'logistic';
  const quantity = <Text style={styles.quantity}>{quantityOf(props)}</Text>;
  const picture = (
    <View style={styles.frame}>
      <ProductImage src={shopSku?.image} size={88} style={styles.picture} />
      <ExtraBadge line={line} />
    </View>
  );
  if (source === 'confirmation' && !isFlightProduct) {
    return (
      <View style={styles.row}>
        {picture}
        <BriefWords {...props} price={<PaidPrice cash={displayUnitAmt} points={pointUnitAmt} bold />} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.words}>
        <View style={styles.price}>
          <Text numberOfLines={2} style={[styles.name, styles.rest]}>
            {nameOf(line, order)}
          </Text>
          {isFlightProduct ? quantity : null}
        </View>
        {isOfOrder && shopSku?.businessType === service ? (
          <FlightOrderTag viewStyle={styles.tag}>
            <FormattedMessage id="trade.order.autoRefund" defaultMessage="过期自动退" />
          </FlightOrderTag>
        ) : null}
        <Text numberOfLines={isFlightProduct ? undefined : 2} style={styles.attributes}>
          {attributesOf(props)}
        </Text>
        <View style={[styles.price, styles.wrapped]}>
          <PaidPrice cash={displayUnitAmt} points={pointUnitAmt} showsZero={!isOfOrder} bold />
          <View style={styles.amounts}>
            {showsPaid ? (
              <View style={styles.paid}>
                <FormattedMessage
                  id="trade.order.actuallyPayment"
                  defaultMessage="实付 "
                  style={styles.note}
                />
                <PaidPrice
                  cash={needPaySkuAmt}
                  points={round((pointUnitAmt ?? 0) * (line.tradeQty ?? 1), 2)}
                  size={14}
                  color={themes.$colorText}
                />
              </View>
            ) : null}
            {isFlightProduct ? null : quantity}
            {isOfOrder ? <Delivered line={line} /> : null}
            {isInOrder ? <Reversal line={line} /> : null}
          </View>
        </View>
        {source === 'logistic' && isCancelled(line) ? (
          <FormattedMessage
            id="trade.order.canceledBySeller"
            defaultMessage="该商品已被卖家取消"
            style={styles.cancelled}
          />
        ) : null}
      </View>
    </View>
  );
}

/** Fallback for orders without a `priceInfo`: those that wait for a comment. */
const priceOf = ({ salePrc, pointPrc }: Partial<ShopSku> = {}): NonNullable<TradeOrderLine['priceInfo']> => ({
  displayUnitAmt: salePrc,
  pointUnitAmt: pointPrc,
});

const ExtraBadge = ({ line }: { line: TradeOrderLine }) =>
  isExtra(line) ? (
    <View style={styles.badge}>
      {line.businessType === ORDER_LINE_BIZ_TYPE.gift ? (
        <FormattedMessage id="common.giftItem.gift" defaultMessage="赠品" style={styles.badgeText} />
      ) : (
        <FormattedMessage id="common.exchangeItem.exchange" defaultMessage="换购" style={styles.badgeText} />
      )}
    </View>
  ) : null;

/** Two rows: the name with the price, and the attributes with the quantity. */
function BriefWords({ price, ...props }: OrderLineContentProps & { price: ReactNode }) {
  return (
    <View style={styles.words}>
      <View style={styles.price}>
        <Text numberOfLines={2} style={[styles.name, styles.rest]}>
          {nameOf(props.line, props.order)}
        </Text>
        {price}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.attributes, styles.rest]}>
          {attributesOf(props)}
        </Text>
        <Text style={styles.quantity}>{quantityOf(props)}</Text>
      </View>
    </View>
  );
}

/** Smaller line for a gift or a discounted add-on. */
function Extra(props: OrderLineItemProps) {
  const { line } = props;
  return (
    <View style={[styles.extra, line.isFirst && styles.first, line.isLast && styles.last]}>
      <View style={styles.frame}>
        <ProductImage src={line.shopSku?.image} size={48} style={styles.picture} />
        <ExtraBadge line={line} />
      </View>
      <BriefWords
        {...props}
        price={<FormatFee fee={line.priceInfo?.displayUnitAmt ?? 0} size={14} color={themes.$colorText} />}
      />
    </View>
  );
}

/** Whether the order is for a flight that is drawn later. Its name is in the order, not in the SKU. */
const isRandomFlight = ({ itemBusinessType }: Partial<TradeOrder> = {}) =>
  itemBusinessType === random || itemBusinessType === luckyBag;

const nameOf = ({ shopSku }: TradeOrderLine, order?: TradeOrder) =>
  (isRandomFlight(order) && order?.itemName) || shopSku?.skuName;

function attributesOf({ line: { shopSku }, separator = ' ; ', isFlightProduct }: OrderLineContentProps) {
  const colon = translate('flights.colon', '：');
  return (shopSku?.attributes ?? [])
    .filter(({ attrVal }) => attrVal)
    .map(({ attrKey, attrVal }) => (isFlightProduct && attrKey ? attrKey + colon + attrVal : attrVal))
    .join(separator);
}

const isWeighed = ({ shopSku, itemBusinessType }: TradeOrderLine) =>
  (shopSku?.businessType ?? itemBusinessType) === weight;
const weightOf = ({ shopSku }: TradeOrderLine, quantity?: number) =>
  `${getPrecision(quantity)}${shopSku?.marketingUnit ?? ''}`;

const quantityOf = ({ line, timesWeight }: OrderLineContentProps) =>
  isWeighed(line) ? `${timesWeight ? 'x' : ''}${weightOf(line, line.tradeQty)}` : `x${line.tradeQty ?? 0}`;

/** Shows the delivered weight if it is less than the ordered one. */
function Delivered({ line }: { line: TradeOrderLine }) {
  const { deliveredQty = 0, tradeQty = 0, shopType } = line;
  if (!isWeighed(line) || shopType !== SHOP_TYPE.o2o || deliveredQty <= 0 || deliveredQty >= tradeQty) {
    return null;
  }
  return (
    <FormattedMessage
      id="trade.order.actuallyDelivered"
      defaultMessage="实发{qty}"
      values={{ qty: weightOf(line, deliveredQty) }}
      style={styles.aside}
    />
  );
}

const Reversal = ({ line: { reverseStatus } }: { line: TradeOrderLine }) =>
  reverseStatus === 'PROCESSING' ? (
    <FormattedMessage id="orders.line.reversing" defaultMessage="售后中" style={styles.reversal} />
  ) : reverseStatus === 'DONE' ? (
    <FormattedMessage id="orders.line.reversed" defaultMessage="售后完成" style={styles.reversal} />
  ) : null;

const isCancelled = ({ status }: TradeOrderLine) => status === 'CANCELED' || status === 'CANCEL_ALL';

const styles = createStyle({
  row: { flexDirection: 'row', gap: 12, padding: 12 },
  // As high as the picture, so that the badge is at its corner.
  frame: { alignSelf: 'flex-start' },
  picture: { borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  name: { text: 'body' },
  attributes: { text: 'hint' },
  tag: { alignSelf: 'flex-start' },
  price: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  facts: { flexDirection: 'row', gap: 8 },
  wrapped: { flexWrap: 'wrap', rowGap: 4 },
  amounts: { gap: 4, alignItems: 'flex-end', marginLeft: 'auto' },
  rest: { flex: 1 },
  quantity: { text: 'hint', marginLeft: 'auto' },
  paid: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' },
  note: { text: 'note' },
  aside: { text: 'note', textAlign: 'right' },
  reversal: { text: 'small', color: '$waiting', textAlign: 'right' },
  cancelled: {
    text: 'small',
    alignSelf: 'flex-end',
    paddingHorizontal: 6,
    borderRadius: 2,
    color: '$white',
    backgroundColor: '#FF6C6B',
  },
  extra: {
    flexDirection: 'row',
    gap: 8,
    marginHorizontal: 12,
    paddingHorizontal: 8,
    paddingVertical: 6,
    backgroundColor: '$panelBackground',
  },
  first: { paddingTop: 10, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { marginBottom: 12, paddingBottom: 10, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 3,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: '$primaryColor',
  },
  badgeText: { text: 'tiny', color: '$white' },
});

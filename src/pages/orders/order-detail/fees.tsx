/*
 * Lays out the price of an order as rows and a closing total. The rows are described by tables of
 * labels and getters, which `Fees` goes through in their order, so costs and discounts follow the
 * same rule for hiding empty amounts. `Total` closes an ordinary order and `StagedTotal` a
 * pre-sale. No sums are calculated here: the figures are fields of the order, and a new kind of
 * fee needs only a new table entry.
 */
import { Text, View } from 'react-native';
import { PaidPrice } from '@/components/order/paid-price';
import { Fact } from '@/components/page/section';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { virtualCoinUnit } from '@/utils/constants/formats';
import { isVirtualOrder } from '@/utils/order-texts';
import { createStyle } from '@/utils/theme';

/**
 * Describes one row as data. The id of the label is also the React key, so it has to be unique
 * among the rows shown together.
 */
interface FeeRow {
  label: MessageDescriptor;
  /**
   * Undefined counts as 0. A discount is expected without a sign, because `Fees` puts the minus in
   * front of the formatted price.
   */
  amount: (order: TradeOrder) => number | undefined;
  /** Whether to show the row even if its amount is 0. */
  isFixed?: (order: TradeOrder) => boolean;
}

/**
 * Used for ordinary orders only; a staged order has `stages` in its place. Without `isFixed`, a
 * tax of 0 takes up no row.
 */
const tax: FeeRow = {
  label: { id: 'trade.order.taxFee', defaultMessage: '税费' },
  amount: ({ taxAmt }) => taxAmt,
};
/**
 * Both getters allow for an order without `preSaleInfo`, in which case neither row appears.
 */
const stages: FeeRow[] = [
  {
    label: { id: 'trade.order.CommodityDeposit', defaultMessage: '商品订金' },
    amount: ({ preSaleInfo }) => preSaleInfo?.preSaleAmount,
  },
  {
    label: { id: 'trade.order.ProductBalance', defaultMessage: '商品尾款' },
    amount: ({ preSaleInfo }) => preSaleInfo?.balanceSaleAmount,
  },
];
const freight: FeeRow = {
  label: { id: 'trade.order.Freight', defaultMessage: '运费' },
  amount: ({ shippingAmt }) => shippingAmt,
  // Freight is the one row that can appear with an amount of 0. An order that isn't virtual states
  // it even then, while a virtual order shows it only if there is something to pay.
  isFixed: ({ bizCode }) => !isVirtualOrder(bizCode),
};

/**
 * Shown below the costs in this order. No entry is fixed, so a discount that wasn't granted leaves
 * no trace.
 */
const DISCOUNTS: FeeRow[] = [
  {
    label: { id: 'trade.order.FreightDiscount', defaultMessage: '运费优惠' },
    amount: ({ shippingDiscountAmt }) => shippingDiscountAmt,
  },
  {
    label: { id: 'trade.order.platformShippingDiscount', defaultMessage: '平台运费优惠' },
    amount: ({ platformShippingDiscount }) => platformShippingDiscount,
  },
  {
    label: { id: 'trade.order.ShopDiscount', defaultMessage: '店铺优惠' },
    amount: ({ shopDiscountAmt }) => shopDiscountAmt,
  },
  {
    label: { id: 'trade.order.ShopCouponDiscount', defaultMessage: '店铺券优惠' },
    amount: ({ shopCouponDiscountAmt }) => shopCouponDiscountAmt,
  },
  {
    label: { id: 'trade.order.PlatformOffer', defaultMessage: '平台优惠' },
    amount: ({ platformDiscountAmt }) => platformDiscountAmt,
  },
  {
    label: { id: 'trade.order.PlatformCouponOffer', defaultMessage: '平台券优惠' },
    amount: ({ platformCouponDiscountAmt }) => platformCouponDiscountAmt,
  },
  {
    label: { id: 'trade.order.giftCart', defaultMessage: '礼品卡' },
    amount: ({ benefitDiscount }) => benefitDiscount,
  },
  {
    label: { id: 'trade.order.PointsDeduction', defaultMessage: '积分抵扣' },
    amount: ({ pointDiscountAmount }) => pointDiscountAmount,
  },
];

/** Lists the parts of an order's price. The back end calculates them. */
export function Fees({ order, isStaged }: { order: TradeOrder; isStaged: boolean }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { displaySkuAmt = 0, actualNeedPayPoints } = order;
  const costs = isStaged ? [...stages, freight] : [tax, freight];
  // Draws a row if it has an amount or is fixed. An ordinary, non-virtual order with tax 0,
  // freight 0 and a shop discount of 5 thus gets a freight row of 0 and a discount row of 5 with a
  // minus, but no tax row. Keep the arrow functions in the `map` calls below: passed directly,
  // `row` would receive the index as its `sign`.
  const row = ({ label, amount, isFixed }: FeeRow, sign = '') => {
    const price = amount(order) ?? 0;
    return price || isFixed?.(order) ? (
      <Fact key={label.id} label={formatMessage(label)}>
        {sign + formatPriceNumber({ price })}
      </Fact>
    ) : null;
  };
  // An ordinary order keeps the row for the goods even if their price is 0, and then shows the
  // points to pay, if any. A staged order drops the row in that case.
  return (
    <>
      {isStaged && !displaySkuAmt ? null : (
        <Fact label={formatMessage({ id: 'trade.order.TotalPrice', defaultMessage: '商品总价' })}>
          {displaySkuAmt ? (
            formatPriceNumber({ price: displaySkuAmt })
          ) : actualNeedPayPoints ? (
            <FormattedMessage
              id="trade.order.paidOrderItemPoints"
              defaultMessage="{actualPaidPoints}积分"
              values={{ actualPaidPoints: actualNeedPayPoints }}
            />
          ) : null}
        </Fact>
      )}
      {costs.map(cost => row(cost))}
      {DISCOUNTS.map(discount => row(discount, '-'))}
    </>
  );
}

/** Shows the amount paid or due. */
export function Total({ order }: { order: TradeOrder }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { stockOutRefundAmt, needPayAmt, actualNeedPayPoints, timeline, tradeOrderLineList = [] } = order;
  // The price type of the first line stands for the whole order. If it isn't POINT, `PaidPrice`
  // gets 0 points even when `actualNeedPayPoints` has a value.
  const isForPoints = tradeOrderLineList[0]?.shopSku?.priceType === 'POINT';
  // The label says "paid" only if there is both a time of payment and a cash amount. A paid order
  // with `needPayAmt` 0, such as one settled in points alone, is therefore labelled as a total.
  return (
    <>
      {stockOutRefundAmt ? (
        <Fact label={formatMessage({ id: 'trade.order.refundAmount', defaultMessage: '退补金额' })}>
          {`-${formatPriceNumber({ price: stockOutRefundAmt })}`}
        </Fact>
      ) : null}
      <View style={styles.total}>
        <Text style={styles.label}>
          {timeline?.paidTime && needPayAmt ? (
            <FormattedMessage id="trade.order.actualPaid" defaultMessage="实付款" hasColon />
          ) : (
            <FormattedMessage id="trade.order.totalAmount" defaultMessage="总金额" hasColon />
          )}
        </Text>
        <PaidPrice cash={needPayAmt} points={isForPoints ? actualNeedPayPoints : 0} size={20} bold />
      </View>
    </>
  );
}

/** Shows the amount paid so far for a pre-sale. */
export function StagedTotal({ order }: { order: TradeOrder }) {
  const { skuTotalCount: total = 0, paidAmt, extraInfo } = order;
  // Coins replace the cash amount instead of standing beside it. If they are missing or 0,
  // `paidAmt` is shown.
  const coins = extraInfo?.virtualCoinAmount;
  return (
    <View style={styles.total}>
      <Text style={styles.label}>
        <FormattedMessage
          id="trade.order.detailPaymentSummary"
          defaultMessage="共{total}件，实付款"
          values={{ total }}
          hasColon
        />
      </Text>
      {coins ? (
        <FormattedMessage
          id="orders.detail.coins"
          defaultMessage="{coins} {unit}"
          values={{ coins, unit: virtualCoinUnit }}
          style={styles.coins}
        />
      ) : (
        <PaidPrice cash={paidAmt} size={20} needComma bold />
      )}
    </View>
  );
}

/**
 * The label and the amount differ in size, so they are aligned on their baseline. When both don't
 * fit in one row, the amount wraps below the label.
 */
const styles = createStyle({
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'flex-end' },
  label: { text: 'body' },
  coins: { text: 'figure', color: '$primaryColor' },
});

/*
 * Renders one wrapping line for an order: a label with the item count and any tax, then the
 * amount. Whether payStatus is 'PAID' drives both halves: the label switches between the paid and
 * the unpaid wording, and the amount comes from paidAmt or from dueOf. PaidPrice does the final
 * layout of cash and points.
 */
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { TRADE_TYPE } from '@/utils/constants/trade';
import { round } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { PaidPrice } from './paid-price';

/** Number of items and total price of an order. */
export function OrderSummary({ order }: { order: TradeOrder }) {
  const { payStatus, paidAmt, actualNeedPayPoints, tradeOrderLineList = [] } = order;
  const isPaid = payStatus === 'PAID';
  // The first line decides for the whole order. An order without lines counts as not priced in
  // points.
  const isForPoints = tradeOrderLineList[0]?.shopSku?.priceType === 'POINT';
  const cash = isPaid ? paidAmt : dueOf(order);
  return (
    <View style={styles.line}>
      <Text style={styles.label}>
        <Label order={order} isPaid={isPaid} />
      </Text>
      <PaidPrice
        cash={cash}
        points={isPaid && isForPoints ? actualNeedPayPoints : 0}
        // An unknown amount must not show as ¥0.00.
        showsZero={cash !== undefined}
      />
    </View>
  );
}

function Label({ order, isPaid }: { order: TradeOrder; isPaid: boolean }) {
  const { tradeType, taxAmt: tax = 0, skuTotalCount: totalQuantity = 0 } = order;
  // False for other trade types and 0 when there is no tax; both fall through to the label without
  // tax.
  const taxAmt = tradeType === TRADE_TYPE.cbe && round(tax, 2);
  if (taxAmt) {
    const values = { totalQuantity, taxAmt };
    return isPaid ? (
      <FormattedMessage
        id="trade.order.cbe.orderItemSummary"
        defaultMessage="共{totalQuantity}件, 税费￥{taxAmt}, 实付款"
        values={values}
        hasColon
      />
    ) : (
      <FormattedMessage
        id="trade.order.cbe.unpaidOrderItemSummary"
        defaultMessage="共{totalQuantity}件, 税费￥{taxAmt}, 应付款"
        values={values}
        hasColon
      />
    );
  }
  return isPaid ? (
    <FormattedMessage
      id="trade.order.orderItemSummary"
      defaultMessage="共{totalQuantity}件, 实付款"
      values={{ totalQuantity }}
      hasColon
    />
  ) : (
    <FormattedMessage
      id="trade.order.unpaidOrderItemSummary"
      defaultMessage="共{totalQuantity}件, 应付款"
      values={{ totalQuantity }}
      hasColon
    />
  );
}

/** Returns the amount to pay. For a pre-sale that is only the next instalment. */
function dueOf({ displayStatus, needPayAmt = 0, preSaleInfo }: TradeOrder) {
  // With a preSaleAmount of 20 and a balanceSaleAmount of 80, the deposit stage gives 20 and the
  // balance stage 80. Without preSaleInfo both give undefined, which hides the amount.
  if (displayStatus === 'PENDING_BALANCE') return preSaleInfo?.balanceSaleAmount;
  return displayStatus === 'PENDING_DEPOSIT' ? preSaleInfo?.preSaleAmount : needPayAmt;
}

const styles = createStyle({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    alignContent: 'center',
    justifyContent: 'flex-end',
    minHeight: 40,
    paddingHorizontal: 12,
  },
  label: { text: 'note' },
});

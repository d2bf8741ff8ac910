/*
 * Renders the lines of one order and, under each line that is not an extra, a row of buttons built
 * from that line's `operationList`. `markOrderLines` sees the list before the filter, and the
 * filter reads the `groupType` of the marked lines. `source` steers both halves: it decides which
 * lines stay and which buttons a line may get. Pressing a button only navigates, so nothing here
 * changes the order.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder, TradeOrderLine } from '@/services/types/trade/orders';
import { TRADE_TYPE } from '@/utils/constants/trade';
import { createStyle } from '@/utils/theme';
import { isExtra, markOrderLines } from './mark-order-lines';
import { OrderLineItem } from './order-line-item';

interface OrderLinesProps {
  order: TradeOrder;
  /**
   * 'manage' drops bundle parts and the voucher button, 'detail' keeps both.
   */
  source: 'manage' | 'detail';
  /** Shown above the lines. */
  tip?: ReactNode;
}

/** Lines of an order, each with its actions. */
export function OrderLines({ order, source, tip }: OrderLinesProps) {
  const { tradeType, bondedWarehouse, tradeOrderLineList } = order;
  // A list shows only the bundle, the order's page also its parts.
  const lines = markOrderLines(tradeOrderLineList).filter(
    ({ groupType }) => source === 'detail' || groupType !== 'GROUP_CHILD',
  );
  // The warehouse sentence needs both the trade type and a name, so it never appears with a gap
  // where the name belongs.
  return (
    <View>
      {tradeType === TRADE_TYPE.cbe && bondedWarehouse ? (
        <FormattedMessage
          id="trade.order.cbe.bondedWarehouse"
          defaultMessage="由 {bondedWarehouse} 发货"
          values={{ bondedWarehouse }}
          style={styles.warehouse}
        />
      ) : null}
      {tip}
      {lines.map(line => (
        <View key={line.id}>
          <OrderLineItem line={line} order={order} source={source} />
          {isExtra(line) ? null : <OrderLineActions order={order} line={line} source={source} />}
        </View>
      ))}
    </View>
  );
}

function OrderLineActions({ order: { id }, line, source }: OrderLinesProps & { line: TradeOrderLine }) {
  // Returning an empty array makes `flatMap` drop an operation, so `buttons.length` counts real
  // buttons. With 'buyerApplyReverse' and 'checkCouponCode', 'detail' gives 2 buttons and 'manage'
  // gives 1. The operation is also the React key, so it must be unique within a line.
  const buttons = (line.operationList ?? []).flatMap(({ operation }) =>
    operation === 'buyerApplyReverse' ? (
      <Button
        key={operation}
        size="small"
        capsule
        onPress={() => NavigationService.navigate('AsApply', { tradeOrderId: id, tradeOrderLineId: line.id })}
      >
        {translate('trade.asApply.appleAfterSales', '申请售后')}
      </Button>
    ) : operation === 'checkCouponCode' && source === 'detail' ? (
      <Button
        key={operation}
        size="small"
        capsule
        onPress={() => NavigationService.navigate('Vouchers', { orderId: id })}
      >
        {translate('trade.order.actions.checkCoupon', '查看券码')}
      </Button>
    ) : (
      []
    ),
  );
  // Without this check an empty row would still take up its bottom padding of 12.
  return buttons.length ? <View style={styles.actions}>{buttons}</View> : null;
}

const styles = createStyle({
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: -4,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  warehouse: {
    text: 'small',
    alignSelf: 'flex-start',
    marginTop: 10,
    marginBottom: 4,
    marginHorizontal: 12,
    paddingHorizontal: 6,
    borderRadius: 2,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
  },
});

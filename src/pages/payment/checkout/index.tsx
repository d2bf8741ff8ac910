import { useEffect } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { SeeOrders } from '@/components/order/see-orders';
import { translate, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import type { OrderCreateResult } from '@/services/types/trade/checkout';
import type { TradeOrder } from '@/services/types/trade/orders';
import type { CodeTable } from '@/utils/constants/code-table';
import { ExchangeProductType } from '@/utils/constants/items';
import { PAY_CHANNEL_NAME, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { formatDate } from '@/utils/dates';
import { PaymentOutcome } from '../payment-outcome';
import { useMallPayment } from './use-mall-payment';

/** `tradeId` is the key of the payment, whose status comes only from the back end. */
export const params = {
  tradeId: needed(text),
  contractId: needed(text),
  /** The order, if it was free. */
  free: handedOver<OrderCreateResult>(),
};

/** The names used in the cashier. */
const CHANNELS: CodeTable<(() => string) | undefined> = PAY_CHANNEL_NAME;

/** Shows the result of paying an order of the mall. */
export default function Checkout() {
  const { formatMessage } = useIntl();
  const { tradeId, contractId, free } = useRouteParams(params);
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.payResult.trackTitle', defaultMessage: '支付结果' })}
      onLeftClick={() => NavigationService.navigate('Home')}
    >
      {tradeId && contractId ? (
        // Remounts if the open screen gets another payment.
        <Result key={tradeId} tradeId={tradeId} contractId={contractId} isFree={!!free} />
      ) : (
        <SeeOrders />
      )}
    </PageContainer>
  );
}

function Result({ tradeId, contractId, isFree }: { tradeId: Id; contractId: Id; isFree: boolean }) {
  const { refresh } = useCommonData();
  const payment = useMallPayment({ contractId, payUniqueKey: tradeId }, isFree);
  const { status, loading, paymentRecord, tradeContract } = payment;
  const isPaid = status === PAYMENT_RESULT_STATUS.SUCCESS;

  useEffect(() => {
    if (!isPaid) return;
    // Going back must not lead to a button that pays again.
    NavigationService.dropFromStack(['PreOrder', 'Cashier']);
    // A purchase changes the member's points and level.
    refresh(['memberInfo']);
  }, [isPaid, refresh]);

  if (loading) return <Loading toast visible />;
  const { updatedAt, tradeAmt, payChannel = '' } = paymentRecord ?? {};
  return (
    <PaymentOutcome
      status={status}
      paid={tradeAmt}
      number={tradeContract?.contractCode}
      time={updatedAt ? formatDate(updatedAt) : undefined}
      channel={CHANNELS[payChannel]?.()}
      next={getNextButton(tradeContract?.tradeOrderList?.[0], isPaid)}
    />
  );
}

/** Returns the button that opens the purchase: the group of a group purchase, else the order. */
function getNextButton(order: TradeOrder | undefined, isPaid: boolean) {
  if (!order) return undefined;
  const { id: orderId, itemBusinessType, groupPurchasingAggregationInfo, tradeOrderLineList } = order;
  const groupId = groupPurchasingAggregationInfo?.groupId;
  const screen = ExchangeProductType.includes(itemBusinessType ?? '') ? 'RandomOrderDetail' : 'OrderDetail';
  if (!groupId) {
    return {
      text: translate('trade.payResult.lookOrder', '查看订单'),
      onPress: () => NavigationService.replace(screen, { orderId }),
    };
  }
  if (!isPaid) return undefined;
  const orderLineId = tradeOrderLineList?.[0]?.id ?? orderId;
  return {
    text: translate('payment.showGroup', '查看拼团'),
    onPress: () => NavigationService.replace('GroupDetail', { orderLineId, groupId }),
  };
}

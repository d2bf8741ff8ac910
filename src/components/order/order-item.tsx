import { translate } from '@/i18n/intl';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { Section } from '../page/section';
import { StateText } from '../page/state';
import type { MallOrder } from './mall-order';
import { OrderActions } from './order-actions';
import { OrderHead, PayTip, type TimeLeft } from './order-head';
import { OrderLines } from './order-lines';
import { ExchangeWindow, PresaleNote } from './order-notes';
import { orderStateOf } from './order-states';
import { OrderSummary } from './order-summary';

interface OrderItemProps {
  order: MallOrder;
  refreshData: () => void;
}

const { random, luckyBag } = ITEM_BUSINESS_TYPE_DICT;

const mallCountdownText = (left: TimeLeft) =>
  translate('trade.order.payDeadLineTip', '订单将在{h}时{m}分{s}秒后被超时关闭，建议尽快付款', left);

/** Card of a mall order in a list. */
export function OrderItem({ order, refreshData }: OrderItemProps) {
  const { orderCode = '', payBefore, itemBusinessType } = order;
  const isRandomFlight = itemBusinessType === random || itemBusinessType === luckyBag;
  return (
    <Section isFull style={styles.card}>
      <OrderHead title={translate('tickets.order.number', '订单号：{number}', { number: orderCode })}>
        <StateText state={orderStateOf(order)} />
      </OrderHead>
      <OrderLines
        order={order}
        source="manage"
        tip={
          payBefore ? <PayTip until={payBefore} onEnd={refreshData} formatText={mallCountdownText} /> : null
        }
      />
      {isRandomFlight ? null : <OrderSummary order={order} />}
      <PresaleNote order={order} />
      <ExchangeWindow order={order} />
      <OrderActions order={order} source="manage" refreshData={refreshData} />
    </Section>
  );
}

const styles = createStyle({
  card: { marginBottom: 8 },
});

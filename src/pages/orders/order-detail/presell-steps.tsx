/*
 * Places a staged pre-sale on a fixed row of three steps: deposit, balance and shipping. The
 * status alone decides how far the row has come, while the dates under the steps are read from the
 * timeline.
 */
import { Section } from '@/components/page/section';
import { Steps } from '@/components/steps/steps';
import { useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';

/** Number of completed steps, by status of the order. */
const COMPLETED_STEPS: Record<string, number | undefined> = {
  PENDING_BALANCE: 1,
  UN_DELIVERY: 2,
  UN_RECEIVED: 3,
  COMPLETE: 3,
  REVERSING: 3,
};
/**
 * With one of these statuses the whole card is left out. They are numbers in text form, like some
 * other statuses of orders.
 */
const OVER = ['500', '502', '505'];

/** Shows the progress of a pre-sale with a deposit and a balance. */
export function PresellSteps({ order }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  const { displayStatus = '', timeline = {} } = order;
  if (OVER.includes(displayStatus)) return null;
  const steps = [
    {
      title: formatMessage({ id: 'trade.order.payDeposit', defaultMessage: '支付订金' }),
      description: formatDate(timeline.depositPaidTime),
    },
    {
      title: formatMessage({ id: 'trade.order.PayBalance', defaultMessage: '支付尾款' }),
      description: formatDate(timeline.balancePaidTime),
    },
    {
      title: formatMessage({ id: 'trade.order.MerchantDelivery', defaultMessage: '商家发货' }),
      description: formatDate(timeline.fulfilledTime),
    },
  ];
  // UN_DELIVERY gives 2, so both payments are done and shipping is next. A status that the table
  // doesn't list counts as 0 completed steps.
  return (
    <Section>
      <Steps steps={steps} current={COMPLETED_STEPS[displayStatus] ?? 0} />
    </Section>
  );
}

/*
 * Loads the channels and the deadline of a payment, lets the user pick a channel and hands the
 * pick to `useHandlePay`. `getCashierDetail` turns the answer into one record, `Cashier` shows
 * that record or a way out, and `Layout` holds the selected code. Tapping back first refreshes the
 * record, so that the question about leaving uses the current deadline.
 */
import { useEffect, useState } from 'react';
import { LoadFailed } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { OfferRetry } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { SeeOrders } from '@/components/order/see-orders';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { postApiTradePayCashier } from '@/services/trade';
import type { Id } from '@/services/types/query';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { useRecord } from '@/utils/hooks/use-record';
import { askToLeave, CashierView } from '../cashier-view';
import { PaymentConfig, WebPayment } from './payment-config';
import { useHandlePay } from './use-handle-pay';

/** `tradeId` is the key of the payment. */
export const params = { tradeId: needed(text), contractId: needed(text) };

async function getCashierDetail(tradeId: Id) {
  const answer = await postApiTradePayCashier({ tradeId, environment: 'APP' });
  const { paymentOrderId, expireDuration, cashierChannelTOList = [] } = answer ?? {};
  // Keeps the back end's order and drops codes that `table` lacks, because an empty array adds
  // nothing in `flatMap`. With `ALIPAY_WAP` and `WECHATPAY_APP` offered, `PaymentConfig` yields
  // just the second, and the web page isn't listed.
  const listOf = (table: typeof PaymentConfig) =>
    cashierChannelTOList.flatMap(({ payProductCode: code = '', payAmount = 0 }) => {
      const channel = table[code];
      return channel ? [{ code, channel, payAmount }] : [];
    });
  const apps = listOf(PaymentConfig);
  const channels = apps.length ? apps : listOf(WebPayment);
  // An answer without channels counts as empty.
  if (!channels.length) return undefined;
  // `expireDuration` is in seconds and counts from the answer, so it is fixed to a moment at once.
  // 90 becomes `now()` plus 90,000 ms. 0 still gives a deadline, one that is reached immediately,
  // while a missing value gives none.
  const deadline = expireDuration === undefined ? undefined : now() + expireDuration * 1000;
  return { paymentOrderId, deadline, channels };
}
type CashierDetail = NonNullable<Awaited<ReturnType<typeof getCashierDetail>>>;

/** Pays an order of the mall. */
export default function Cashier() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { tradeId, contractId } = useRouteParams(params);
  const detail = useRecord(getCashierDetail, tradeId && contractId ? tradeId : undefined);
  const { answer, refetching } = detail;
  const [isLeaving, setIsLeaving] = useState(false);
  // Waits until the refresh that `leave` started has ended. `isLeaving` is cleared before asking,
  // so one tap on back asks once, even if `answer` changes again later. Without an answer nothing
  // is asked and the screen stays.
  useEffect(() => {
    if (!isLeaving || refetching) return;
    setIsLeaving(false);
    if (answer) askToLeave(answer.deadline);
  }, [isLeaving, refetching, answer]);

  function leave() {
    if (!answer) return NavigationService.pop();
    // The order may have been paid or closed elsewhere.
    detail.refresh();
    setIsLeaving(true);
  }

  return (
    <PageContainer
      title={formatMessage({ id: 'trade.pay.checkoutCounter', defaultMessage: '支付订单' })}
      onLeftClick={leave}
    >
      {detail.error?.refusal === 'final' ? (
        // The order is already paid or closed.
        <OfferRetry value={detail.refresh}>
          <SeeOrders reason={detail.error.message} />
        </OfferRetry>
      ) : tradeId && contractId ? (
        <RecordView record={detail} empty={<LoadFailed onRetry={detail.refresh} />}>
          {cashier => <Layout {...cashier} order={{ tradeId, contractId }} />}
        </RecordView>
      ) : (
        <SeeOrders />
      )}
      <Loading toast visible={isLeaving} />
    </PageContainer>
  );
}

interface LayoutProps extends CashierDetail {
  order: { tradeId: Id; contractId: Id };
}

function Layout({ order, paymentOrderId, deadline, channels }: LayoutProps) {
  // Selects the first channel, but `useState` reads this value just once. If `channels` changes
  // later and no longer has the code, `chosen` is undefined, the amount is 0 and the pay button is
  // disabled.
  const [code, setCode] = useState(channels[0]?.code);
  const { handlePay, step } = useHandlePay({ ...order, paymentOrderId });
  const { leftTime } = useCountDown({ until: deadline }, { onlyEnd: true });
  const chosen = channels.find(each => each.code === code);
  return (
    <CashierView
      amount={chosen?.payAmount ?? 0}
      deadline={deadline}
      isOver={!!deadline && !leftTime}
      onShowOrder={() => NavigationService.replace('Orders', { tab: 'shop' })}
      channels={channels.map(each => [each.code, each.channel])}
      chosen={chosen?.code}
      onChoose={setCode}
      step={step}
      onPay={() => chosen && handlePay(chosen.code)}
    />
  );
}

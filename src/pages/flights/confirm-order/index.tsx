/*
 * Loads an order by its number and shows what one payment of it covers, with the deductions and
 * the button to pay. The page component reads the route, keeps the record fresh and guards the way
 * out; `Order` does the rest once there is an answer. There, the payment is found first, and from
 * it follow the due parts, the amounts, the deductions and finally the pay handler, each step
 * taking the result of the one before. When nothing can be paid, a bar with the reason replaces
 * the sum.
 */
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { FlightInfo } from '@/components/flight/flight-info/flight-info';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIsTimeOver } from '@/components/order/use-time-to-pay';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { NoOrder } from '@/components/ticket-order/no-order';
import { toFare, toJourney } from '@/components/ticket-order/order-trip';
import { showTicketOrder } from '@/components/ticket-order/show-ticket-order';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { momentOf, now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { getOrderDetail } from '@/services/flight/flight';
import type { FlightOrder, OrderAnclProduct, OrderNumber } from '@/services/types/flight/orders';
import type { Id } from '@/services/types/query';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { findPaymentOrDue, getPaymentState, isDue, type PaidPart } from '@/utils/payments/payment-rules';
import { createStyle, themes } from '@/utils/theme';
import { AnclItem } from './ancl-item';
import { CouponSection } from './coupon-section';
import { FooterSection } from './footer-section';
import { BaggageDeliveryItem, MailItinerary } from './order-extras';
import { getShownLegs } from './order-flights';
import { getAmounts, getDueParts, getTotal } from './order-payment';
import { PassengerSection } from './passenger-section';
import { PointSection } from './point-section';
import { useDeductions } from './use-deductions';
import { usePay } from './use-pay';

/**
 * Unwraps the response, so the record holds the order itself.
 */
const loadOrder = async (query: OrderNumber) => (await getOrderDetail(query)).resultData;

/** Reads ids from an array, or from a link as "11,12". */
const ids: Reader<string[], Id[]> = value =>
  [value ?? []].flat().flatMap(id => String(id).split(',').filter(Boolean));

/**
 * Without `itemId` and `anclOrderId`, the page is about the order in general, not one part of it.
 * `flightIds` narrows the outbound flights shown, and `from` decides whether leaving needs a
 * confirmation.
 */
export const params = {
  orderNo: needed(text),
  itemId: text,
  anclOrderId: text,
  flightIds: ids,
  from: text,
};

/** Shows a booked order before payment, where a coupon or points can lower its price. */
export default function ConfirmOrder() {
  const { formatMessage } = useIntl();
  const { orderNo, itemId, anclOrderId, flightIds, from } = useRouteParams(params);
  // Both ids may be undefined. `findPaymentOrDue` uses them here and in `Order`, so the check on
  // leaving and the page itself look at the same payment.
  const part = { itemId, anclOrderId };
  // Reloads when the user returns from the cashier, where the order may have been paid or expired.
  const order = useRecord(loadOrder, orderNo ? { orderNo } : undefined, { isOnShow: true });

  // Handles the back button of the header. It warns only a user who comes from filling in the
  // order and still has something to pay before a deadline; otherwise it goes straight back.
  function leave() {
    const deadline = order.answer?.orderInfo?.payValidityTime;
    const payInfo = order.answer && findPaymentOrDue(order.answer, part);
    const isPaid = getPaymentState(payInfo?.payStatus) === PAYMENT_RESULT_STATUS.SUCCESS;
    // An order that hasn't loaded has no deadline, so this also lets the user leave during loading
    // or after a failed load.
    if (from !== 'fillinOrder' || !deadline || isPaid) return NavigationService.pop();
    // Rounds up, so 90 seconds left are announced as 2 minutes and the last seconds as 1 minute
    // rather than 0. A deadline that has been reached or passed gives 0 or less, which the next
    // check treats as expired.
    const minutes = Math.ceil(differenceInSeconds(momentOf(deadline), now()) / 60);
    if (minutes <= 0) {
      errorModal(
        formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
        formatMessage({ id: 'flights.confirm.expired', defaultMessage: '订单超时已过期，请重新下单' }),
        () => NavigationService.pop(),
      );
      return;
    }
    // Has to follow the expiry check: an expired order gets its message even if the payment is no
    // longer due.
    if (!isDue(payInfo)) return NavigationService.pop();
    // The confirm button means staying, so it has no action. Leaving is tied to the cancel button.
    showConfirmDialog(
      formatMessage({ id: 'flights.confirm.leaveTitle', defaultMessage: '确认离开支付？' }),
      formatMessage(
        {
          id: 'flights.confirm.leave',
          defaultMessage: '您的订单在{minutes}分内未支付将被取消，请尽快完成支付',
        },
        { minutes },
      ),
      undefined,
      {
        okText: formatMessage({ id: 'flights.confirm.stay', defaultMessage: '继续支付' }),
        cancelText: formatMessage({ id: 'flights.confirm.goAway', defaultMessage: '确定离开' }),
        onCancel: () => NavigationService.pop(),
        activeOk: true,
      },
    );
  }

  // The `key` on `Order` remounts it when the route points to another part of the order, so that
  // state such as a chosen coupon doesn't carry over. A reload keeps the key, and with it the
  // state.
  return (
    <PageContainer
      title={formatMessage({ id: 'flights.confirm.title', defaultMessage: '确认订单' })}
      trackTitle="确认订单"
      onLeftClick={leave}
    >
      <RecordView record={order} notFound={reason => <NoOrder reason={reason} />}>
        {detail => (
          <Order
            key={JSON.stringify(part)}
            detail={detail}
            orderNo={orderNo ?? ''}
            part={part}
            flightIds={flightIds ?? []}
            onReload={order.refresh}
          />
        )}
      </RecordView>
      <Loading toast visible={order.refetching} />
    </PageContainer>
  );
}

interface OrderProps {
  detail: FlightOrder;
  orderNo: string;
  /**
   * The ids from the route. The payment found for them may carry more, which is why `Order` passes
   * on the ids of `payInfo` when it pays.
   */
  part: PaidPart;
  flightIds: string[];
  /**
   * Fetches the order again; the deadline timer receives it as its callback.
   */
  onReload: () => void;
}

/** Round-trip discount fares, which have a limited number of uses. */
const LIMITED_USE_FARES = ['AREAPKX50', 'AREAPKX25'];

/**
 * Derives everything from `detail` on each render, so a reload updates the amounts without any
 * copying into state.
 */
function Order({ detail, orderNo, part, flightIds, onReload }: OrderProps) {
  const { formatMessage } = useIntl();
  const { orderInfo = {}, goJourneys = [], contact } = detail;
  const payInfo = findPaymentOrDue(detail, part);
  // The order's deadline applies to its tickets. Extras bought later have more time.
  const payValidityTime = payInfo?.anclOrderId ? undefined : orderInfo.payValidityTime;
  // Gets no deadline when nothing is due, so a paid order isn't reported as expired.
  const isOver = useIsTimeOver(isDue(payInfo) ? momentOf(payValidityTime) : undefined, onReload);
  // Decides between the pay bar and the reason why nothing can be paid, and also gates the
  // deductions and `usePay`.
  const canPay = isDue(payInfo) && !isOver;
  const due = getDueParts(detail, payInfo);
  const { passengers, extras } = due;
  // For example, a due ticket of 900 with a surcharge of 50 and two meals at 45 gives 900, 50 and
  // 90, and a total of 1040.
  const amounts = getAmounts(due);
  const allAmount = getTotal(amounts);

  const isDQ = orderInfo.orderType === 'DQ';
  // An order without `isCn` counts as domestic.
  const isInter = orderInfo.isCn === '0';
  // One such ticket is enough, whether or not this payment covers it, because `getDueParts` keeps
  // all tickets and only marks the due ones.
  const isRA = passengers.some(({ tickets }) =>
    tickets.some(({ salePrice }) => LIMITED_USE_FARES.includes(salePrice?.promoCode ?? '')),
  );
  // Applies when the payment is for an item, the route names no extras order, and the first
  // outbound journey has a `joinPrice`.
  const isThroughJourney = !part.anclOrderId && !!payInfo?.itemId && !!goJourneys[0]?.joinPrice;
  // Any one of the four conditions removes the coupon and points section.
  const takesDeductions = !isDQ && !isThroughJourney && !isInter && !isRA;

  // Only outbound flights are narrowed by `flightIds`; return flights are shown whenever the order
  // has them, and they make the trip a round trip.
  const { goLegs, backLegs } = getShownLegs(detail, flightIds);
  const fares = (legs: typeof goLegs) => legs.map(leg => toFare(leg, passengers, isInter));
  const goJourney = toJourney(goLegs);

  // Called even when nothing can be paid, since hooks must run on every render. Withholding
  // `payInfo` then tells it that there is no payment to deduct from.
  const deductions = useDeductions({
    orderNo,
    allAmount,
    payInfo: canPay ? payInfo : undefined,
    isDQ,
    passengers,
  });
  // Must come after `useDeductions`, whose result it submits.
  const { pay, isPaying } = usePay({
    orderNo,
    part: { itemId: payInfo?.itemId, anclOrderId: payInfo?.anclOrderId },
    canPay,
    allAmount,
    payValidityTime,
    deductions,
  });

  // While the payment is being started, the loading layer doesn't allow going back.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {goJourney ? (
          <FlightInfo
            flightStore={{ goFlightDetail: goJourney, backFlightDetail: toJourney(backLegs) }}
            brands={{ goBrand: fares(goLegs), backBrand: fares(backLegs) }}
            tripType={backLegs.length > 0 ? 'RT' : 'OW'}
          />
        ) : null}
        <PassengerSection passengers={passengers} contact={contact} />
        <ExtrasSection goJourneys={goLegs} backJourneys={backLegs} passengers={passengers} extras={extras} />
        {canPay && takesDeductions ? (
          <Section
            isList
            title={formatMessage({ id: 'flights.confirm.deductions', defaultMessage: '使用优惠券&积分' })}
            note={
              <View style={styles.rule}>
                <Icon type="information" size={14} color={themes.$colorTextNote} />
                <FormattedMessage
                  id="flights.confirm.either"
                  defaultMessage="积分和优惠券不能叠加使用"
                  style={styles.ruleText}
                />
              </View>
            }
          >
            <CouponSection {...deductions.coupon} />
            <PointSection {...deductions.point} />
          </Section>
        ) : null}
      </ScrollView>
      {canPay ? (
        <FooterSection
          amountObj={amounts}
          allAmount={allAmount}
          cash={deductions.cash}
          couponAmount={deductions.couponAmount}
          pointAmount={deductions.pointAmount}
          people={passengers.length}
          isInter={isInter}
          isRA={isRA}
          onSubmit={pay}
        />
      ) : (
        <NothingDue isOver={isOver} onShowOrder={() => showTicketOrder({ orderNo, ...part })} />
      )}
      <Loading toast visible={isPaying} allowGoBack={false} />
    </>
  );
}

/**
 * The list in `ExtrasSection` follows its own order, not the order in which the extras were
 * bought.
 */
const { BX, CS, XL, JHSC, DJKSC, XXS } = ANCL_TYPE;

/**
 * `anclType` is left out because the section supplies it for each item itself.
 */
interface ExtrasSectionProps extends Omit<ComponentProps<typeof AnclItem>, 'anclType'> {
  /** Extras of the whole order, not of one passenger. */
  extras: OrderAnclProduct[];
}

/**
 * `trip` holds the journeys and passengers, which go unchanged to each `AnclItem`. Delivery and
 * the mailed itinerary belong to the order, so they read `extras` instead.
 */
function ExtrasSection({ extras, ...trip }: ExtrasSectionProps) {
  const { formatMessage } = useIntl();
  return (
    <Section isList title={formatMessage({ id: 'flights.confirm.extras', defaultMessage: '保险&附加服务' })}>
      {[BX, CS, XL, JHSC, DJKSC, XXS].map(type => (
        <AnclItem key={type} anclType={type} {...trip} />
      ))}
      <BaggageDeliveryItem orderAnclProducts={extras} />
      <MailItinerary orderAnclProducts={extras} />
    </Section>
  );
}

/** Replaces the sum when nothing can be paid. The order says whether it is paid or closed. */
function NothingDue({ isOver, onShowOrder }: { isOver: boolean; onShowOrder: () => void }) {
  const { formatMessage } = useIntl();
  // Expiry takes priority, because `canPay` is also false for an order that simply has nothing
  // due.
  const reason = isOver
    ? formatMessage({ id: 'flights.confirm.expired', defaultMessage: '订单超时已过期，请重新下单' })
    : formatMessage({ id: 'flights.confirm.nothingDue', defaultMessage: '该订单没有待支付的款项' });
  return (
    <FootBar sum={<Text style={styles.nothingDue}>{reason}</Text>}>
      <Button onPress={onShowOrder}>
        {formatMessage({ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' })}
      </Button>
    </FootBar>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 24 },
  rule: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  ruleText: { text: 'hint', flexShrink: 1 },
  nothingDue: { text: 'quiet' },
});

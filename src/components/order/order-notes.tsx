/*
 * Turns dates and counters of an order into short texts: when a pre-sale balance is payable or the
 * goods ship, and how long and how often a flight product can be exchanged. `PresaleNote` picks
 * the message for the current status and puts it in a `Notice`, while `ExchangeWindow` puts the
 * small form of `ExchangeFacts` in a box. Everything is derived from the `order` prop on each
 * render, without state or requests.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { Fact } from '../page/section';

const { random, luckyBag, flyFreely } = ITEM_BUSINESS_TYPE_DICT;

/**
 * Only the first line decides. An empty or undefined list gives false, because the optional
 * chaining then yields undefined.
 */
export const isPresale = ({ tradeOrderLineList = [] }: TradeOrder) =>
  tradeOrderLineList[0]?.campaignSubType === CAMPAIGN_SUB_TYPE.presale;

/** Says when the balance of a pre-sale can be paid. */
export function BalanceTime({ order }: { order: TradeOrder }) {
  const { displayStatus, operationList = [], preSaleInfo } = order;
  // Gives null in other states, so a caller can render this without checking the status first.
  if (displayStatus !== 'PENDING_BALANCE') return null;
  // The 'payBalance' operation tells whether payment is open: with it the text names the deadline,
  // without it the start.
  return operationList.some(({ operation }) => operation === 'payBalance') ? (
    <FormattedMessage
      id="trade.order.presaleBalanceEndTime"
      defaultMessage="订单需在{endTime}前支付尾款"
      values={{ endTime: formatDate(preSaleInfo?.balancePaymentEndTime) }}
    />
  ) : (
    <FormattedMessage
      id="trade.order.presaleBalanceStartTime"
      defaultMessage="该订单从{startTime}起, 可支付尾款"
      values={{ startTime: formatDate(preSaleInfo?.balancePaymentStartTime) }}
    />
  );
}

/** Says when a pre-sale is shipped. */
function PresaleDelivery({ order }: { order: TradeOrder }) {
  // The empty object keeps the destructuring from throwing when there is no `preSaleInfo`; the
  // type is then undefined and neither text is chosen.
  const { deliveryTimeType, relativeDay, absoluteTime } = order.preSaleInfo ?? {};
  // Here the value is a number of days, not a date, so it skips `formatDate`: a `relativeDay` of 7
  // reads "预计7天内发货".
  if (deliveryTimeType === 'RELATIVE_TIME') {
    return (
      <FormattedMessage
        id="trade.order.presaleDeliveryRelativeTime"
        defaultMessage="预计{endTime}天内发货"
        values={{ endTime: relativeDay }}
      />
    );
  }
  return deliveryTimeType === 'ABSOLUTE_TIME' ? (
    <FormattedMessage
      id="trade.order.presaleDeliveryAbsoluteTime"
      defaultMessage="预计{endTime}发货"
      values={{ endTime: formatDate(absoluteTime) }}
    />
  ) : null;
}

/** Notice about the balance or the shipping of a pre-sale. */
export function PresaleNote({ order }: { order: TradeOrder }) {
  // An order with `notFirstTime` gets no balance notice: it falls through to the next check, which
  // returns null because its status is not 'UN_DELIVERY'. `BalanceTime` itself ignores that flag,
  // so using it directly still shows the text.
  if (order.displayStatus === 'PENDING_BALANCE' && !order.notFirstTime) {
    return (
      <Notice>
        <BalanceTime order={order} />
      </Notice>
    );
  }
  if (order.displayStatus !== 'UN_DELIVERY' || !isPresale(order)) return null;
  return (
    <Notice>
      <PresaleDelivery order={order} />
    </Notice>
  );
}

const Notice = ({ children }: { children: ReactNode }) => (
  <View style={styles.remind}>
    <Text style={styles.remindText}>{children}</Text>
  </View>
);

/**
 * Marks a maximum without limit. It is not a quantity, so it must be tested for before any
 * arithmetic.
 */
const UNLIMITED = -1;
/**
 * Returns a string in both cases, so that a suffix can be appended: 3 gives "3" and -1 gives
 * "无限次".
 */
const times = (count: number) =>
  count === UNLIMITED ? translate('orders.exchange.unlimited', '无限次') : String(count);

/** Grey box with the period and number of exchanges of a flight product. */
export function ExchangeWindow({ order }: { order: TradeOrder }) {
  const { confirmBeginDate, confirmEndDate, pushTimes } = order;
  // `pushTimes` is compared with undefined because 0 is a real count that must still open the box.
  if (!confirmBeginDate && !confirmEndDate && pushTimes === undefined) return null;
  return (
    <View style={styles.window}>
      <ExchangeFacts isSmall order={order} />
    </View>
  );
}

/** Period and number of exchanges of a flight product, as `Fact`s. */
export function ExchangeFacts({ order, isSmall }: { order: TradeOrder; isSmall?: boolean }) {
  const { itemBusinessType, itemBusinessSubType, displayStatus, confirmBeginDate, confirmEndDate } = order;
  // `changeTimes` defaults to 0, since subtracting undefined would turn the remaining count into
  // NaN.
  const { pushTimes, maxPushTimes, changeTimes = 0, deptName, destName } = order;
  const isLuckyBag = itemBusinessType === luckyBag;
  // These types show a maximum and a remainder. The `random` type shows only its number of pushes,
  // further down.
  const isCounted = isLuckyBag || itemBusinessType === flyFreely;
  // Pushes and changes both use up the maximum: 5 allowed, 2 pushed and 1 changed leaves 2. With 3
  // allowed, 3 pushed and 1 changed the result would be -1, which is also the mark for unlimited,
  // so it is raised to 0. A maximum of -1 is handed back untouched for `times` to translate.
  const timesLeft = (maximum: number) =>
    maximum === UNLIMITED ? maximum : Math.max(0, maximum - (pushTimes ?? 0) - changeTimes);
  // The order's page already shows this at the top.
  const expired =
    isSmall && displayStatus === 'EXPIRED' ? translate('orders.exchange.expired', '(已过期)') : '';
  // The facts have separate conditions, so an order can show dates without counts or the reverse.
  // Counts are tested against undefined to keep 0 visible. In the route, `filter(Boolean)` removes
  // a missing name, so that a single name appears without a dangling hyphen.
  return (
    <>
      {confirmBeginDate ? (
        <Fact
          isSmall={isSmall}
          label={
            isLuckyBag
              ? translate('orders.exchange.bagFrom', '福袋兑换开始时间：')
              : translate('orders.exchange.from', '兑换开始时间：')
          }
        >
          {formatDate(confirmBeginDate)}
        </Fact>
      ) : null}
      {confirmEndDate ? (
        <Fact
          isSmall={isSmall}
          label={
            isLuckyBag
              ? translate('orders.exchange.bagUntil', '福袋兑换结束时间：')
              : translate('orders.exchange.until', '兑换结束时间：')
          }
        >
          {formatDate(confirmEndDate)}
        </Fact>
      ) : null}
      {isCounted && maxPushTimes !== undefined ? (
        <>
          <Fact isSmall={isSmall} label={translate('orders.exchange.times', '兑换期可兑换次数：')}>
            {times(maxPushTimes)}
          </Fact>
          <Fact isSmall={isSmall} label={translate('orders.exchange.timesLeft', '兑换期剩余兑换次数：')}>
            {times(timesLeft(maxPushTimes)) + expired}
          </Fact>
        </>
      ) : null}
      {itemBusinessType === flyFreely && pushTimes !== undefined ? (
        <Fact isSmall={isSmall} label={translate('orders.exchange.timesUsed', '已兑换次数：')}>
          {pushTimes}
        </Fact>
      ) : null}
      {itemBusinessType === random && pushTimes !== undefined ? (
        <Fact isSmall={isSmall} label={translate('orders.exchange.pushes', '已推送次数：')}>
          {pushTimes}
        </Fact>
      ) : null}
      {itemBusinessSubType === 'CJ' ? (
        <Fact isSmall={isSmall} label={translate('orders.exchange.route', '兑换航线：')}>
          {[deptName, destName].filter(Boolean).join('-')}
        </Fact>
      ) : null}
    </>
  );
}

const styles = createStyle({
  remind: {
    marginHorizontal: 12,
    marginVertical: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: '$undoneBackground',
  },
  remindText: { text: 'small', color: '$undone' },
  window: {
    gap: 4,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '$panelBackground',
  },
});

/*
 * Renders two sections of the after-sales detail page: what was applied for, and what came of it.
 * Both get the same order from the page and fetch nothing themselves. `DetailBasic` leaves the
 * deducted fees to `Fees`, which also holds the only state here, the title of the open rules.
 * `DealResult` stays empty until the order is done. Rows with optional values are left out if
 * there is nothing to show, and amounts go through `Money` so that they look alike in both
 * sections.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Fact, Section } from '@/components/page/section';
import { ImagePicker } from '@/components/upload/image-picker';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { AFTERSALES_REASON_TYPE } from '@/utils/constants/after-sales';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { formatDate } from '@/utils/dates';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import { FeeRules, offersLabel } from '../fee-rules';
import { REVERSE_TYPE_MAP } from '../reverse-states';

/** Types with a refund. */
const REFUNDED = ['SALE_CANCEL_AFTER_PAID', 'SALE_REFUND', 'SALE_RETURN', 'SALE_CANCEL_BEFORE_SHIP'];

/** Shows the details of the application. */
export function DetailBasic({ order }: { order: ReverseOrder }) {
  const { formatMessage } = useIntl();
  const { reverseTradeOrderType: type, itemBusinessType, reverseReason, baseDataInfo } = order;
  // Flights have no description in their application, so the rows for the problem and the pictures
  // are dropped for them. Their fees are also listed differently.
  const isFlight = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.newRandom;
  // Only the first remark is shown, and `toApplication` writes just one. The two defaults cover a
  // missing list and an empty one, so `remark` and `attachmentList` are then simply undefined.
  const [{ remark, attachmentList } = {}] = baseDataInfo?.remarkList ?? [];
  const files = (attachmentList?.files ?? []).flatMap(({ url }) =>
    url ? { url: formatImgOssPath(url) } : [],
  );
  // The maps of types and reasons hold functions, which are called here to get the text. A type or
  // reason without an entry leaves its value empty, while a missing reason shows a dash. The row
  // for pictures has only a label, because the pictures follow it in a picker that allows neither
  // adding nor removing.
  return (
    <Section title={formatMessage({ id: 'trade.afterSales.afterSaleInfo', defaultMessage: '售后信息' })}>
      {order.tradeOrderCode ? (
        <Fact
          label={formatMessage({ id: 'trade.order.orderNumber', defaultMessage: '订单编号' })}
          copy={order.tradeOrderCode}
        />
      ) : null}
      <Fact
        label={formatMessage({ id: 'trade.afterSales.afterSaleNumber', defaultMessage: '售后单编号' })}
        copy={order.reverseTradeOrderCode}
      />
      <Fact label={formatMessage({ id: 'trade.afterSales.type', defaultMessage: '申请类型' })}>
        {type && REVERSE_TYPE_MAP[type]?.()}
      </Fact>
      <Fact label={formatMessage({ id: 'trade.afterSales.applyTime', defaultMessage: '申请时间' })}>
        {formatDate(order.createdAt)}
      </Fact>
      <Fees order={order} isFlight={isFlight} />
      {REFUNDED.includes(type ?? '') ? (
        <Money
          label={formatMessage({ id: 'trade.afterSales.applyRefundAmount', defaultMessage: '申请退款金额' })}
          amount={order.applyRefundAmt}
        />
      ) : null}
      {order.confirmShipRefundAmt ? (
        <Money
          label={formatMessage({
            id: 'trade.afterSales.applyRefundShippingAmt',
            defaultMessage: '申请退运费金额',
          })}
          amount={order.confirmShipRefundAmt}
        />
      ) : null}
      <Fact label={formatMessage({ id: 'trade.afterSales.applyReason', defaultMessage: '申请原因' })}>
        {reverseReason ? AFTERSALES_REASON_TYPE[reverseReason]?.() : '-'}
      </Fact>
      {isFlight ? null : (
        <Fact label={formatMessage({ id: 'trade.afterSales.problemDescribe', defaultMessage: '问题描述' })}>
          {remark || '-'}
        </Fact>
      )}
      {isFlight ? null : (
        <Fact label={formatMessage({ id: 'trade.afterSales.pictureProof', defaultMessage: '图片凭证' })} />
      )}
      {files.length ? (
        <ImagePicker
          files={files}
          uploadable={false}
          disableRemove
          rowNum={5}
          style={styles.pictures}
          styles={{ image: styles.picture }}
        />
      ) : null}
    </Section>
  );
}

/**
 * A missing amount counts as 0, so a row that is shown regardless of its amount, such as the
 * refund applied for, still has a price.
 */
const Money = ({ label, amount = 0 }: { label: string; amount?: number }) => {
  const { formatPriceNumber } = useIntl();
  return (
    <Fact label={label}>
      <Text style={styles.amount}>{formatPriceNumber({ price: amount })}</Text>
    </Fact>
  );
};

/** Shows the fees deducted from the refund. A press opens their rules. */
function Fees({ order, isFlight }: { order: ReverseOrder; isFlight: boolean }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Title of the rules that are open, or undefined if none are. One state is enough for all fees,
  // since only one set of rules can be open at a time.
  const [rules, setRules] = useState<string>();
  const { applyTicketChargeFeeAmt = 0, applyChargeFeeAmt = 0 } = order;
  // Gets the amount with its sign, before `Math.abs` removes it for display below.
  const offers = offersLabel(applyChargeFeeAmt);
  // A flight can have both fees at once, each with its own rules. The labels must differ, because
  // they serve as keys of the rows.
  const flightFees = [
    {
      label: formatMessage({ id: 'orders.case.ticketFee', defaultMessage: '产品退款手续费' }),
      rules: formatMessage({ id: 'orders.fee.refund', defaultMessage: '产品退款手续费说明' }),
      amount: applyTicketChargeFeeAmt,
    },
    {
      label: formatMessage({ id: 'orders.apply.fee', defaultMessage: '提前退订手续费' }),
      rules: formatMessage({ id: 'orders.fee.early', defaultMessage: '提前退订手续费说明' }),
      amount: applyChargeFeeAmt,
    },
  ];
  // For other goods the same field stands for a single row, and it may be negative: -500 is shown
  // as 500. Without `Math.abs`, the filter below would drop it.
  const offerFees = [{ label: offers, rules: offers, amount: Math.abs(applyChargeFeeAmt) }];
  // Leaves out fees of 0. A flight with amounts of 3980 and 0 gets one row, and an order without
  // fees gets none.
  const fees = (isFlight ? flightFees : offerFees).filter(({ amount }) => amount > 0);
  return (
    <>
      {fees.map(fee => (
        <Fact key={fee.label} label={fee.label} onPress={() => setRules(fee.rules)}>
          {formatPriceNumber({ price: fee.amount })}
        </Fact>
      ))}
      {rules ? <FeeRules title={rules} order={order} onClose={() => setRules(undefined)} /> : null}
    </>
  );
}

/** Shows the final result, such as refunded money, points and coupons. */
export function DealResult({ order, currentKey }: { order: ReverseOrder; currentKey?: string }) {
  const { formatMessage } = useIntl();
  const { reverseTradeOrderStatus: status = '', reverseTradeOrderType: type } = order;
  const { actualRefundAmt, availablePointRollBack, refundCardDiscountAmount, baseDataInfo } = order;
  // Before these two statuses there is no final result, so the whole section is left out.
  if (status !== 'REFUND_DONE' && status !== 'REQUEST_DONE') return null;
  // An exchange counts as a refund only if its process has reached the refund step. For a refund
  // the amount is shown even if it is 0; for other types, only if there is one.
  const isRefund =
    type === 'SALE_RETURN' || type === 'SALE_REFUND' || (type === 'SALE_EXCHANGE' && currentKey === 'REFUND');
  // Counts are tested with a ternary below and not with `&&`, because a count of 0 would then be
  // rendered as a bare number, which React Native doesn't allow outside a `Text`.
  const coupons = order.availableCouponRollBack?.length;
  // Coupons of a flight are counted by passenger, leaving out those without one: ids 1, none and 2
  // give 2. Without a passenger list the whole chain is undefined, and the rows are left out.
  const flightCoupons = order.passengers?.filter(({ couponId }) => couponId).length;
  const couponLabel = formatMessage({ id: 'orders.case.coupons', defaultMessage: '退回优惠券' });
  const showCoupons = () => NavigationService.navigate('MyCoupon');
  const seeMore = formatMessage({ id: 'trade.afterSales.viewDetail', defaultMessage: '查看详情' });
  const sheets = (count: number) =>
    formatMessage({ id: 'orders.case.couponCount', defaultMessage: '{count}张' }, { count });
  const explanation = baseDataInfo?.notes?.auditRejectReason;
  // An exchange that was turned into a refund says so in place of its type, which would otherwise
  // still read as the type applied for.
  return (
    <Section title={formatMessage({ id: 'trade.afterSales.dealResult', defaultMessage: '处理结果' })}>
      <Fact label={formatMessage({ id: 'trade.afterSales.type', defaultMessage: '申请类型' })}>
        {baseDataInfo?.operationFlag?.exchangeToRefund
          ? formatMessage({ id: 'orders.case.exchangeToRefund', defaultMessage: '换转退' })
          : type && REVERSE_TYPE_MAP[type]?.()}
      </Fact>
      {isRefund || actualRefundAmt ? (
        <Money
          label={formatMessage({ id: 'trade.afterSales.refundAmount', defaultMessage: '退款金额' })}
          amount={actualRefundAmt}
        />
      ) : null}
      {availablePointRollBack ? (
        <Fact
          label={formatMessage({ id: 'orders.case.points', defaultMessage: '退回积分' })}
          onPress={() => NavigationService.navigate('PointsRecordPage')}
        >
          {availablePointRollBack} {seeMore}
        </Fact>
      ) : null}
      {coupons ? (
        <Fact label={couponLabel} onPress={showCoupons}>
          {sheets(coupons)} {seeMore}
        </Fact>
      ) : null}
      {flightCoupons ? (
        <>
          <Fact label={couponLabel}>{sheets(flightCoupons)}</Fact>
          <Fact
            label={formatMessage({
              id: 'orders.case.seeCoupons',
              defaultMessage: '已退回优惠券可去我的优惠券查看',
            })}
            onPress={showCoupons}
          />
        </>
      ) : null}
      {refundCardDiscountAmount ? (
        <Money
          label={formatMessage({
            id: 'trade.afterSales.giftCardActualRefund',
            defaultMessage: '礼品卡实退金额',
          })}
          amount={refundCardDiscountAmount}
        />
      ) : null}
      {explanation ? (
        <Fact label={formatMessage({ id: 'trade.afterSales.dealDescribe', defaultMessage: '处理说明' })}>
          {explanation}
        </Fact>
      ) : null}
    </Section>
  );
}

/**
 * The aspect ratio of 1 makes each picture as high as its cell is wide, whatever the shape of the
 * original.
 */
const styles = createStyle({
  amount: { color: '$primaryColorRed', fontWeight: '600' },
  pictures: { marginHorizontal: -4, marginTop: -4, padding: 0 },
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});

/*
 * Converts after-sales cases, planned or real, into the shapes that the services return. Amounts
 * come from `refundOf` and progress from `courseOf`, so a response is built anew from the case for
 * each call. `toReverseDetail` wraps `toReverseOrder`, while `toPreview` shares `toLine` and
 * `amountsOf` with it, so that a preview and the later case are calculated in the same way. Texts
 * in two languages go through `bilingual`, Chinese first.
 */
import type { SavedAddress } from '@/services/types/basic';
import type {
  PickupAddress,
  ReverseOrder,
  ReverseOrderDetail,
  ReverseOrderLine,
  ReversePreview,
} from '@/services/types/trade/after-sales';
import type { FulfillmentPackage } from '@/services/types/trade/orders';
import { bilingual } from '../../bilingual';
import type { MallItem } from '../mall/items';
import { SHOPS, type ShopName } from '../mall/shops';
import { describeSku, findVariant, type Variant } from '../mall/variants';
import { sum, toYuan } from '../money';
import { moneyOf, type PaidAmounts, subtract } from '../paid-amounts';
import { courseOf, traceReturn } from './case-course';
import { includesReturn, returnableQuantity, reviewedAt } from './cases';
import type { MallOrder, OrderedLine, ReverseCase, ReversedLine } from './records';
import { paidFor, reasonsFor, refundOf } from './refunds';
import { kindOf, type OrderContext, toTradeOrder, tradeTypeOf } from './views';

/** Converts a variant with the price of an order line. */
export const skuOf = (order: MallOrder, { unit }: OrderedLine, variant: Variant) => ({
  ...describeSku(variant),
  salePrc: toYuan(Math.round(unit.cents / (variant.item.kilos ?? 1))),
  shopId: SHOPS[order.shop].id,
});

/**
 * For a preview, `caseId` is the id of the order, because there is no case yet.
 */
function toLine(
  caseId: number,
  order: MallOrder,
  { line, quantity, wantedId, paid }: ReversedLine,
  items: MallItem[],
): ReverseOrderLine {
  // `wantedId` is only set for an exchange. The wanted variant is shown with the unit price of the
  // original line instead of its own.
  const [variant, wanted] = [findVariant(items, line.skuId), findVariant(items, wantedId)];
  return {
    id: line.id,
    tradeOrderLineId: line.id,
    reverseTradeOrderId: caseId,
    reverseQty: quantity,
    applyRefundAmt: toYuan(moneyOf(paid)),
    sourceType: line.source === 'GIFT' ? 'PREFERENTIAL_GIFT' : undefined,
    shopSku: variant && skuOf(order, line, variant),
    derivativeShopSku: wanted && skuOf(order, line, wanted),
  };
}

/** Returns the shop's return address. */
const returnsOf = (shop: ShopName) => {
  const { address, mobile } = SHOPS[shop];
  const { english } = address as { english?: typeof address };
  return { phone: mobile, address: address?.fullAddress, inEnglish: english?.fullAddress };
};
/**
 * Index 0 is Chinese and index 1 is English, which the callers rely on.
 */
const DESK: readonly [string, string] = ['售后组', 'Returns desk'];

function toReturnAddress(shop: ShopName): PickupAddress {
  const { phone, address, inEnglish } = returnsOf(shop);
  return bilingual(
    { personName: DESK[0], personPhone: phone, detailAddress: address },
    { personName: DESK[1], detailAddress: inEnglish },
  );
}

/** Refund fee of flight products, relative to the price. */
export const FLIGHT_FEE = 0.1;

/**
 * `price` is the amount before the fee, in cents: 100,000 with a fee of 10,000 reads as 1000 yuan
 * × 10% = 100 yuan. The rule texts spell out the 10%, so they must be edited together with
 * `FLIGHT_FEE`.
 */
const feeNotes = (price: number, fee: number) =>
  bilingual(
    {
      changeSource: `产品金额 ¥${toYuan(price)} × ${FLIGHT_FEE * 100}% = ¥${toYuan(fee)}`,
      feeRuleDesc:
        '<p>兑换期内未兑换的产品可申请退订，按产品金额的 10% 收取提前退订手续费。</p><p>兑换期结束后未兑换的，系统自动全额退款。</p>',
    },
    {
      changeSource: `¥${toYuan(price)} × ${FLIGHT_FEE * 100}% = ¥${toYuan(fee)}`,
      feeRuleDesc:
        '<p>Until you redeem it, you can get a refund for a fee of 10% of what you paid.</p><p>If you don’t redeem it in time, you get a full refund automatically.</p>',
    },
  );

/**
 * The part of a case that decides its amounts. A planned return has these fields too, so
 * `amountsOf` works for both.
 */
type Worth = Pick<ReverseCase, 'type' | 'order' | 'lines' | 'freight' | 'fee' | 'refund'>;

/**
 * Returns the amount withheld from a refund because the buyer keeps a discount that the rest doesn't qualify for,
 * with the reason. Negative if it is paid back.
 */
function deductionOf(worth: Worth, back: PaidAmounts) {
  // What was paid for the returned goods minus what is refunded, with the differences in cash,
  // cards and points added up. If 30,000 was paid and 25,000 goes back, 5,000 is withheld. An
  // exchange has no deduction. For zero, the empty object leaves the fields that `amountsOf` has
  // already set.
  const cents = worth.type === 'SALE_EXCHANGE' ? 0 : sum(Object.values(subtract(paidFor(worth), back)));
  if (!cents) return {};
  const applyChargeFeeAmt = toYuan(cents);
  if (cents < 0) {
    return bilingual(
      {
        applyChargeFeeAmt,
        changeSource: '之前退款时扣除的优惠',
        feeRuleDesc: '<p>之前因保留优惠而少退的金额，随本次退款一并退还。</p>',
      },
      {
        changeSource: 'What was taken off an earlier refund',
        feeRuleDesc:
          '<p>You no longer keep the offer that it was for, so you get it back with this refund.</p>',
      },
    );
  }
  // Each reason has a pair of texts per language: what was lost, which goes into the summary, and
  // what happens later, which is added to the rule.
  const reasons = reasonsFor(worth);
  const [chinese, english] = [reasons.map(each => each.chinese), reasons.map(each => each.english)];
  return bilingual(
    {
      applyChargeFeeAmt,
      changeSource: chinese.map(([what]) => what).join('；'),
      feeRuleDesc: `<p>退货后不再满足活动条件的，已享的优惠从退款中扣除。${chinese.map(([, later]) => later).join('')}</p>`,
    },
    {
      changeSource: english.map(([what]) => what).join('. '),
      feeRuleDesc: `<p>If what you keep no longer qualifies for an offer, what you saved with it is taken off your refund. ${english.map(([, later]) => later).join(' ')}</p>`,
    },
  );
}

/**
 * A fee takes precedence, and the deduction is then not worked out. `deductionOf` is spread last
 * because its `applyChargeFeeAmt` has to replace the one from the fee, which is 0 in that case.
 * The refund is already net of the fee, so the fee is added back to show the price: 90,000 +
 * 10,000 = 100,000.
 */
function amountsOf(worth: Worth): Partial<ReverseOrder> {
  const back = refundOf(worth);
  const total = moneyOf(back);
  return {
    applyRefundAmt: toYuan(total),
    confirmShipRefundAmt: toYuan(moneyOf(worth.freight)),
    availablePointRollBack: back.points,
    applyChargeFeeAmt: toYuan(worth.fee),
    ...(worth.fee ? feeNotes(total + worth.fee, worth.fee) : deductionOf(worth, back)),
  };
}

function factsOf(each: ReverseCase): ReverseOrder['baseDataInfo'] {
  const { order, refusal, withdrawnAt, parcel, remark = '', pictures } = each;
  const { endedAt } = courseOf(each);
  // A refusal can be stored on a case from the start, so it only counts once the case has ended,
  // and not if the buyer withdrew first.
  const isRefused = !!refusal && !!endedAt && !withdrawnAt;
  // Falls back to the audit field without a refusal, which has no effect because the field is only
  // used if `isRefused`.
  const field = refusal?.at === 'QC' ? 'qcRejectReason' : 'auditRejectReason';
  // Compares with the end of the case, not just with now: a case that ended after one hour with a
  // pace of four hours was never reviewed, so `auditResult` stays undefined. A refusal at
  // inspection still has a positive audit result, because the goods were only sent after approval.
  const isReviewed = reviewedAt(each) <= (endedAt ?? Date.now());
  // Closed cases need no return address.
  const isAwaited = includesReturn(each) && isReviewed && (!endedAt || !!parcel);
  const { phone, address, inEnglish } = returnsOf(order.shop);
  return {
    shop: { id: SHOPS[order.shop].id },
    notes: {
      auditResult: isReviewed ? !(isRefused && refusal.at === 'AUDIT') : undefined,
      ...(isRefused && bilingual({ [field]: refusal.chinese }, { [field]: refusal.english })),
    },
    operationFlag: { revoke: !!withdrawnAt, merchantRejectConfirm: isRefused && refusal.at === 'QC' },
    timeline: { stopTime: endedAt },
    returnAddress: isAwaited
      ? bilingual({ personName: DESK[0], phone, address }, { personName: DESK[1], address: inEnglish })
      : undefined,
    remarkList: [{ remark, entityType: 'BUYER', attachmentList: { files: pictures.map(url => ({ url })) } }],
  };
}

export function toReverseOrder(each: ReverseCase, { items }: OrderContext): ReverseOrder {
  const { id, code, type, order, lines, appliedAt, parcel, replacement } = each;
  const { status, operations, updatedAt } = courseOf(each);
  // Cash and cards are reported as 0 until the status is REFUND_DONE. Until then, the expected
  // amount is in `applyRefundAmt`.
  const { cash, cards } = refundOf(each);
  const isRefunded = status === 'REFUND_DONE';
  return {
    id,
    reverseTradeOrderCode: code,
    reverseTradeOrderType: type,
    reverseTradeOrderStatus: status,
    tradeOrderId: order.id,
    tradeOrderCode: order.code,
    tradeType: tradeTypeOf(order),
    itemBusinessType: kindOf(lines[0]?.line, items),
    derivativeTradeOrderId: replacement?.id,
    operationList: operations,
    reverseTradeOrderLineList: lines.map(line => toLine(id, order, line, items)),
    returnMode: parcel?.mode,
    createdAt: appliedAt,
    updatedAt,
    reverseReason: each.reason,
    ...amountsOf(each),
    actualRefundAmt: isRefunded ? toYuan(cash) : 0,
    refundCardDiscountAmount: isRefunded ? toYuan(cards) : 0,
    availableCouponRollBack: each.coupons.map(id => ({ id })),
    baseDataInfo: factsOf(each),
  };
}

export function toReverseDetail(each: ReverseCase, context: OrderContext): ReverseOrderDetail {
  // Comes from the same function that gives `toReverseOrder` its status, so the steps and the
  // status follow the same rules.
  const { key, state, steps } = courseOf(each);
  return {
    reverseTradeOrder: toReverseOrder(each, context),
    currentKey: key,
    currentStatus: state,
    stepProcessList: steps,
  };
}

/**
 * Reasons that the buyer can choose from, by type. The record needs an entry for each type, so a
 * new type doesn't compile until its reasons are listed. Missing goods can be returned but not
 * exchanged.
 */
const REASONS: Record<ReverseCase['type'], string[]> = {
  SALE_REFUND: ['REFUND_ONLY'],
  SALE_CANCEL_BEFORE_SHIP: ['UN_DELIVERY_REFUND', 'OTHER'],
  SALE_RETURN: [
    ...['COMMODITY_QUALITY_PROBLEM', 'COMMODITY_DAMAGED', 'COMMODITY_DELIVERY_MISMATCH'],
    ...['COMMODITY_ITEM_MISMATCH', 'COMMODITY_MISSING', 'OTHER'],
  ],
  SALE_EXCHANGE: [
    ...['COMMODITY_QUALITY_PROBLEM', 'COMMODITY_DAMAGED', 'COMMODITY_DELIVERY_MISMATCH'],
    ...['COMMODITY_ITEM_MISMATCH', 'OTHER'],
  ],
};

/** Converts a planned return, which has no id yet. */
export function toPreview(worth: Worth, { items }: OrderContext): ReversePreview {
  // The id of the order also serves as the id of the preview. `canReverseQty` is the most that can
  // be returned, whereas `reverseQty` is what is planned. `paidAmt` adds the gift cards back,
  // because `due` is stored without them: 8,000 due and 2,000 from cards make 10,000.
  const { type, order, lines } = worth;
  const amounts = amountsOf(worth);
  return {
    reverseTradeOrder: {
      id: order.id,
      tradeOrderId: order.id,
      reverseTradeOrderType: type,
      itemBusinessType: kindOf(lines[0]?.line, items),
      reverseTradeOrderLineList: lines.map(line => ({
        ...toLine(order.id, order, line, items),
        canReverseQty: returnableQuantity(order, line.line),
      })),
      ...amounts,
      availableRefundAmt: amounts.applyRefundAmt,
      refundCardDiscountAmount: toYuan(refundOf(worth).cards),
      orderTO: { paidAmt: toYuan(order.amounts.due + order.amounts.cardOff) },
    },
    availableReasons: REASONS[type],
  };
}

/**
 * Only a parcel that the courier collects has a pick-up status. It changes by itself when
 * `leavesAt` is reached, without an update of the case.
 */
const pickupStatusOf = ({ mode, leavesAt }: NonNullable<ReverseCase['parcel']>) =>
  mode === 'SF_PICK_UP' ? (leavesAt <= Date.now() ? 'COMPLETED_PICKUP' : 'WAITING_FOR_PICKUP') : undefined;

/** Converts the returned parcel with its tracking. */
export function toReturnPackages(each: ReverseCase, context: OrderContext): FulfillmentPackage[] {
  const { order, lines, parcel } = each;
  // Refunds without a return, and returns that the buyer hasn't sent yet, have no parcel and give
  // an empty list.
  if (!parcel) return [];
  const { tradeOrderLineList, shop } = toTradeOrder(order, context);
  // While the courier is still expected, the tracking number is left out of the package.
  const pickupStatus = pickupStatusOf(parcel);
  const logisticsList = traceReturn(each);
  return [
    {
      id: parcel.id,
      shop,
      packageStatus: 'DELIVERED',
      pickupStatus,
      logisticsList,
      serviceProvider: parcel.carrier,
      serviceCode: pickupStatus === 'WAITING_FOR_PICKUP' ? undefined : parcel.number,
      packageLineList: lines.map(({ line, quantity }) => ({
        tradeOrderLine: tradeOrderLineList?.find(({ id }) => id === line.id),
        actualExecuteQty: quantity,
      })),
    },
  ];
}

/**
 * The parts are joined without a separator, and missing ones count as empty text. Without an
 * address the result is undefined.
 */
const toPickupAddress = (address?: SavedAddress): PickupAddress | undefined =>
  address && {
    id: address.id,
    districtList: address.districtList,
    detailAddress: [address.poi, address.detail, address.detailAddress].join(''),
    personName: address.receiverName,
    personPhone: address.receiverPhone,
  };

/** Converts a pick-up with both addresses. */
export const toPickupOrder = ({ order, parcel }: ReverseCase) => ({
  tradeContract: { selectedAddress: toPickupAddress(order.contract.address) },
  returnAddress: toReturnAddress(order.shop),
  bookTime: parcel?.bookTime,
  sendAddress: toPickupAddress(parcel?.address),
});

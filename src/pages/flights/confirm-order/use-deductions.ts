/*
 * Loads the coupons and points offered for an order, keeps the user's choice between them, and
 * works out what is left to pay. The result has one group of props for the coupons, one for the
 * points, and the amounts and request fields that usePay reads. After an earlier payment attempt,
 * the choice and the offers are bypassed and the values come from payInfo.
 */
import { useState } from 'react';
import { getCouponList, getPoint } from '@/services/flight/flight';
import type { OrderNumber, TktOrderPayInfo } from '@/services/types/flight/orders';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { useRecord } from '@/utils/hooks/use-record';
import { sumYuan } from '@/utils/numbers';
import { getCouponBase, getDeduction, isUsable } from './coupon-deduction';
import type { DuePassenger } from './order-payment';
import type { TktPointInfo } from './point-section';

/**
 * A missing list becomes an empty one, which counts as an answer and not as a failure.
 */
const loadCoupons = async (order: OrderNumber) => (await getCouponList(order)).resultData ?? [];
/**
 * The message is kept even if there is no offer, so that the row can show why.
 */
const loadPoints = async (order: OrderNumber): Promise<TktPointInfo> => {
  const { resultData, msg } = await getPoint(order);
  return { ...resultData, msg };
};

/** Limits the points to the price of this payment. The back end offers them for the whole order. */
function limitPoints(offer: TktPointInfo, { payPrice = Infinity }: TktOrderPayInfo): TktPointInfo {
  // Without a payPrice nothing is limited. An offer of 1000 points for ¥10 against a price of ¥5
  // becomes 500 points for ¥5. An offer worth 0 is returned as it is, which also avoids dividing
  // by zero.
  const { usePointAmt = 0, pointDiscountAmt = 0 } = offer;
  if (pointDiscountAmt <= payPrice) return offer;
  return {
    ...offer,
    usePointAmt: Math.round((usePointAmt * payPrice) / pointDiscountAmt),
    pointDiscountAmt: payPrice,
  };
}

/** The discount fixed by an earlier payment attempt. */
const fixedDeductions = ({ couponIds = [], couponAmt, usePointAmt, pointDiscountAmt }: TktOrderPayInfo) => ({
  selected: couponIds.map((id): FlightOrderCoupon => ({ id })),
  couponAmount: couponAmt ?? 0,
  pointInfo: { usePointAmt, pointDiscountAmt },
  isUsePoint: !!pointDiscountAmt,
});

interface DeductionsProps {
  orderNo: string;
  /** Total before discounts. */
  allAmount: number;
  /** Undefined if nothing can be paid. */
  payInfo?: TktOrderPayInfo;
  isDQ: boolean;
  passengers: DuePassenger[];
}

/** Manages the discount: a coupon or points, never both. An earlier payment attempt has fixed it. */
export function useDeductions({ orderNo, allAmount, payInfo, isDQ, passengers }: DeductionsProps) {
  const [chosen, setChosen] = useState<FlightOrderCoupon[]>([]);
  const [isOn, setIsOn] = useState(false);
  // The digest, not the password itself. It outlives switching the points off, so switching them
  // on again doesn't ask for it.
  const [password, setPassword] = useState('');

  const isSecondPay = payInfo?.initiate === 1;
  // Without an order to ask about, neither list has an answer, and the hook works with no coupons
  // and no point offer.
  const offers = payInfo && !isDQ && !isSecondPay ? { orderNo } : undefined;
  const coupons = useRecord(loadCoupons, offers);
  const points = useRecord(loadPoints, offers);

  const base = getCouponBase(passengers);
  // A coupon used elsewhere meanwhile would make every payment fail.
  const usable = chosen.filter(({ id }) => coupons.answer?.some(offered => offered.id === id));
  const { selected, couponAmount, pointInfo, isUsePoint } = isSecondPay
    ? fixedDeductions(payInfo)
    : {
        selected: usable,
        couponAmount: sumYuan(...usable.map(coupon => getDeduction(coupon, base))),
        pointInfo: points.answer && payInfo && limitPoints(points.answer, payInfo),
        isUsePoint: isOn,
      };
  // Stays 0 while the points are on but their offer is missing.
  const pointAmount = isUsePoint ? (pointInfo?.pointDiscountAmt ?? 0) : 0;

  return {
    couponAmount,
    pointAmount,
    /** Amount left to pay. */
    cash: Math.max(0, sumYuan(allAmount, -couponAmount, -pointAmount)),
    couponIds: selected.map(({ id }) => id),
    /** Fields of the payment request. */
    pointFields: isUsePoint ? { point: pointInfo?.usePointAmt ?? 0, pointPassword: password } : {},
    coupon: {
      couponList: isSecondPay ? [] : coupons.answer?.filter(coupon => isUsable(coupon, base)),
      selectedCouponList: selected,
      couponAmount,
      isUsePoint,
      isSecondPay,
      error: coupons.answer ? undefined : coupons.error,
      onRetry: coupons.refresh,
      // Choosing a coupon switches the points off. Clearing the coupons leaves the points as they
      // are.
      handleCouponChange(next: FlightOrderCoupon[]) {
        setChosen(next);
        if (next.length > 0) setIsOn(false);
      },
    },
    point: {
      pointInfo,
      isUsePoint,
      error: points.answer ? undefined : points.error,
      onRetry: points.refresh,
      isCheckPass: password !== '',
      isSecondPay,
      // The counterpart of handleCouponChange: switching the points on drops the coupons. Without
      // both handlers the two discounts could add up.
      onChangeUsePoint(next: boolean) {
        setIsOn(next);
        if (next) setChosen([]);
      },
      changePointPassword: setPassword,
    },
  };
}

/*
 * Works out what an order cost and what its points paid for. Coupons and points are separated from
 * the other payments, points are converted to yuan by their own rate, and the results are
 * subtracted from the price. The same conversion serves the breakdown of points by passenger,
 * flight and product.
 */
import type { ExtraType } from '@/services/types/codes';
import type {
  AmountSplit,
  OrderJourney,
  OrderPassenger,
  TktOrderPayInfo,
} from '@/services/types/flight/orders';
import { sumYuan } from '@/utils/numbers';

type PayDetail = NonNullable<TktOrderPayInfo['payDetails']>[number];

/** Returns the payments by coupons and points. */
export const deductionsOf = ({ payDetails = [] }: TktOrderPayInfo) =>
  payDetails.filter(({ payType = '' }) => ['coupon', 'point'].includes(payType));

/** Points without a rate have no value. */
const toYuan = (points = 0, pointScale = 0) => (pointScale > 0 ? points / pointScale : 0);

/**
 * For points, payPrice is a number of points, not money: 500 points at a scale of 100 are 5 yuan.
 * Coupons are already in yuan.
 */
export const deductedYuan = ({ payType, payPrice = 0, pointScale }: PayDetail) =>
  payType === 'point' ? toYuan(payPrice, pointScale) : payPrice;

/**
 * A price of 300 with a coupon of 20 and points worth 5 gives 275.
 */
export const getOrderAmount = (payment: TktOrderPayInfo) =>
  sumYuan(payment.payPrice, ...deductionsOf(payment).map(deduction => -deductedYuan(deduction)));

export interface PointUse {
  journey?: OrderJourney;
  /** Undefined for the ticket itself. */
  productType?: ExtraType;
  point: number;
  /** In yuan. */
  value: number;
}

const numberOf = ({ passengerInfo }: Pick<OrderPassenger, 'passengerInfo'>) =>
  Number(passengerInfo.passengerId);

/** Returns what each passenger's points paid for, sorted by passenger id. */
export function getPointUses(passengers: OrderPassenger[], journeys: OrderJourney[]) {
  // Splits without points are dropped first, then passengers left with none. Ids that aren't
  // numeric compare as NaN, which the final zero turns into a tie.
  return passengers
    .map(({ passengerInfo, tickets = [] }) => ({
      passengerInfo,
      uses: tickets.flatMap(({ flightNo, payInfo, orderAnclProducts = [] }) => {
        const journey = journeys.find(each => each.flightNo === flightNo);
        const toUse = (split: AmountSplit = {}, productType?: ExtraType): PointUse => {
          const { point = 0, pointScale } = split;
          return { journey, productType, point, value: toYuan(point, pointScale) };
        };
        return [
          toUse(payInfo),
          ...orderAnclProducts.map(extra => toUse(extra.payInfo, extra.productType)),
        ].filter(({ point }) => point);
      }),
    }))
    .filter(({ uses }) => uses.length)
    .sort((one, other) => numberOf(one) - numberOf(other) || 0);
}

/*
 * Brings a member's mall and flight coupons into one shape and builds the detail page of a single
 * coupon. Flight coupons are first converted to the `MemberCoupon` form of the mall, conditions
 * included, so `detailOf` can treat both alike. It looks in the wallet first, then among the
 * coupons on offer, and adds the order in which an owned coupon was used.
 */
import type { CouponInstanceDetail, MemberCoupon } from '@/services/types/coupon';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { bilingual } from '../../bilingual';
import { chinaTime } from '../china-time';
import { couponOf, findCoupon, type OwnedCoupon, toOffered, toOwned } from '../mall/coupons';
import type { MallOrder } from '../orders/records';
import type { TicketOrder } from '../tickets/records';
import type { CouponCode } from './codes';

interface Owner {
  mallCoupons: OwnedCoupon[];
  flightCoupons: FlightOrderCoupon[];
  mallOrders: MallOrder[];
  ticketOrders: TicketOrder[];
}

// In China's time zone.
const atChina = (date: number | string, time: string) => Date.parse(`${date}T${time}+08:00`);
/**
 * A missing time, and also 0, gives undefined instead of a formatted date.
 */
const timeOf = (time?: number) => (time ? chinaTime(time) : undefined);

const isRate = ({ discount }: FlightOrderCoupon) => discount?.discountMethodDict === 'DISCOUNT';

/** Converts a coupon for flights. It is valid until the end of its last day. */
function toOwnedForFlights(owned: FlightOrderCoupon, now = Date.now()): MemberCoupon {
  const { couponName, productType, notes, couponOwnerStatus, startTime = '', endTime = '', discount } = owned;
  // The English labels travel with the coupon but aren't part of its declared type, hence the
  // cast.
  const { english = {} } = owned as { english?: object };
  const id = Number(owned.id);
  // A coupon ending today stays valid until 23:59:59 in China, whatever the server's time zone.
  // Past that moment an unused one is shown as 'INVALID', while other states are kept.
  const until = atChina(endTime, '23:59:59');
  const [least] = discount?.discountThresholds ?? [];
  // Conditions are written as the JSON that `detailOf` parses again. A threshold of 200 becomes
  // `left` 'AMOUNT' and `right` '200'. Only the first threshold counts.
  const conditions = least ? [{ left: 'AMOUNT', right: String(least.thresholdValue) }] : [];
  return {
    id,
    coupon: bilingual(
      {
        id,
        couponId: id,
        couponName,
        productType,
        notes,
        couponStatus: couponOwnerStatus === 'NOTUSE' && until < now ? 'INVALID' : couponOwnerStatus,
        couponTypeDict: isRate(owned) ? 'DISCOUNT' : 'CASH',
        couponCategory: 'AVIATION_MARKETING',
        startTime: atChina(startTime, '00:00:00'),
        endTime: until,
      },
      english,
    ),
    discount: {
      discountContents: [
        {
          discount: { fee: { value: { value: discount?.discountValue?.fee } } },
          useCondition: conditions.length ? JSON.stringify({ operator: 'AND', conditions }) : undefined,
        },
      ],
    },
  };
}

/** All coupons of the member. */
export const walletOf = ({ mallCoupons, flightCoupons }: Owner): MemberCoupon[] => [
  ...mallCoupons.map(coupon => toOwned(coupon)),
  ...flightCoupons.map(coupon => toOwnedForFlights(coupon)),
];

const SHOP = bilingual({ channelName: 'Korvana 商城' }, { channelName: 'Korvana mall' });
const AIRLINE = bilingual({ channelName: 'Korvana 航空' }, { channelName: 'Korvana Airlines' });

/** Finds the order that used the coupon and the time. */
function findUse({ mallOrders, ticketOrders }: Owner, id: number) {
  // Mall orders are searched first, and the time of use is when the order's last bill was paid.
  const order = mallOrders.find(({ contract }) => contract.coupons.includes(id));
  if (order) return { useOrderNo: order.code, useTime: timeOf(order.contract.bills.at(-1)?.paidAt) };
  for (const { orderNo, orderPayInfos, own } of ticketOrders) {
    // `feeCoupons` maps a coupon id to the time of its use, so one lookup answers both questions.
    if (own.feeCoupons?.[id]) return { useOrderNo: orderNo, useTime: timeOf(own.feeCoupons[id]) };
    // The ids are converted because `includes` compares strictly and would not match '12' with 12.
    const payment = orderPayInfos.find(({ couponIds = [] }) => couponIds.map(Number).includes(id));
    // `payTime` is passed on as it is, without `timeOf`.
    if (payment) return { useOrderNo: orderNo, useTime: payment.payTime };
  }
  return {};
}

/** Returns a coupon of the member or one that can be claimed. */
export function detailOf(
  owner: Owner | undefined,
  codes: CouponCode[],
  id: number,
): CouponInstanceDetail | undefined {
  // Without an owner, `owned` is falsy and the coupon can only come from the offers.
  const owned = owner && walletOf(owner).find(each => each.id === id);
  const offer = findCoupon(id);
  // The member's own coupon takes precedence, so its real status and dates are shown even if the
  // same id is still on offer.
  const found = owned ?? (offer && toOffered(offer));
  if (!found?.coupon) return undefined;
  const { coupon, discount } = found;
  const { english = {} } = coupon as { english?: { couponName?: string; notes?: string } };
  const [content] = discount?.discountContents ?? [];
  // A coupon without a condition falls back to '{}' and ends up with an empty list of thresholds.
  const { conditions = [] } = JSON.parse(content?.useCondition ?? '{}');
  const use = owned ? findUse(owner, id) : {};
  // Unused coupons, expired ones included, show no order, even if `findUse` found one.
  const isOpen = coupon.couponStatus === 'NOTUSE' || coupon.couponStatus === 'INVALID';
  // Undefined for an owned coupon that isn't on offer. That is harmless because the texts with
  // `days` are used only when `owned` is missing, and then `offer` is set.
  const days = offer && couponOf(offer).days;
  // The English part overrides `validPeriod` just for offers. The period of an owned coupon
  // consists of two times and needs no translation.
  return bilingual<CouponInstanceDetail>(
    {
      couponInstanceId: id,
      couponName: coupon.couponName,
      couponCode: codes.find(({ couponId }) => couponId === id)?.code,
      couponTypeDict: coupon.couponTypeDict,
      status: coupon.couponStatus,
      discount: {
        discountMethodDict: coupon.couponTypeDict === 'DISCOUNT' ? 'DISCOUNT' : 'DEDUCTION',
        discountValue: { fee: content?.discount?.fee?.value?.value },
        discountThresholds: conditions.map(({ left, right }: { left: string; right: string }) => ({
          thresholdDict: left,
          thresholdValue: Number(right),
        })),
      },
      sendTime: timeOf(owned && coupon.startTime),
      ...(!isOpen && use),
      validPeriod: owned
        ? `${timeOf(coupon.startTime)} ～ ${timeOf(coupon.endTime)}`
        : `领取后 ${days} 天内有效`,
      channels: [coupon.couponCategory === 'AVIATION_MARKETING' ? AIRLINE : SHOP],
      notes: coupon.notes,
    },
    {
      couponName: english.couponName,
      notes: english.notes,
      ...(!owned && { validPeriod: `${days} days from receiving it` }),
    },
  );
}

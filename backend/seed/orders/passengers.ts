/*
 * Checks whether the passengers fit a flight product, and returns the first mismatch, or undefined
 * if there is none. Only the first line of the purchase is looked at, and other products pass at
 * once. An empty passenger list is refused early, so the later checks can rely on at least one
 * passenger.
 */
import type { CanBuy } from '@/services/types/trade/checkout';
import type { MemberPassenger } from '@/services/types/traveller';
import { bilingual } from '../../bilingual';
import { today } from '../flights/fares';
import { findAgeFault } from '../flights/travellers';
import { isFlightProduct, ruleOf } from './flight-products';
import { isCouponForEach, type Purchase } from './purchase';

const no = (reason: string, english: string): CanBuy =>
  bilingual({ canBuy: false, reason, operation: '0' }, { reason: english });

/** Returns why a flight product can't be sold to these passengers, if so. */
export function checkPassengers(
  { lines: [line], coupons }: Purchase,
  passengers: MemberPassenger[],
): CanBuy | undefined {
  const variant = line?.wish.variant;
  if (!variant || !isFlightProduct(variant.item.businessType)) return undefined;
  const { businessType } = variant.item;
  if (!passengers.length) return no('请添加乘机人', 'Please add a passenger');
  if (businessType === 'LUCKY_BAG' && passengers.length > 1) {
    return no(
      '每个福袋仅限一名乘机人，多人同行请分别下单',
      'Each lucky bag is for one passenger. Please order one each.',
    );
  }
  const ageFault = findAgeFault(
    today(),
    passengers.map(({ birthday = '' }) => birthday),
  );
  if (ageFault) return no(...ageFault);
  // Without a rule the counts are 0, so a `FLY_FREELY` product is refused for any passengers. If
  // the rule asks for 3 passengers with exactly 1 child, two adults and a child pass, but three
  // adults don't.
  const { passengerCount = 0, childCountMin = 0, childCountMax = 0 } = ruleOf(variant) ?? {};
  const children = passengers.filter(({ passengerType }) => passengerType === 'CHD').length;
  const isForThem = children >= childCountMin && children <= childCountMax;
  if (businessType === 'FLY_FREELY' && (passengers.length !== passengerCount || !isForThem)) {
    return no(
      '乘机人与产品规则不符，请重新选择',
      'This product isn’t for these passengers. Please choose again.',
    );
  }
  if (isCouponForEach(variant.item) && line.wish.quantity !== passengers.length) {
    return no('购买数量需要与乘机人数量保持一致', 'Please buy one for each passenger');
  }
  const used = coupons.filter(({ isUsed }) => isUsed).length;
  // Using no coupon is fine, but a partial set isn't: for three passengers, 0 or 3 coupons pass
  // and 2 are refused.
  if (isCouponForEach(variant.item) && used && used !== passengers.length) {
    return no('优惠券的数量需要与乘机人数量保持一致', 'Please choose one coupon for each passenger');
  }
  return undefined;
}

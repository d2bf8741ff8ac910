import type { PassengerRules } from '@/components/travellers/passenger-rules';
import { translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';
import type { CouponEntry, RenderedLine } from '@/services/types/trade/checkout';
import type { MemberPassenger } from '@/services/types/traveller';
import { ExchangeProductType, ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { sumYuan } from '@/utils/numbers';
import type { Choices } from '../preorder/choices';

const { random, newRandom, flyFreely } = ITEM_BUSINESS_TYPE_DICT;

/** Passes and new mystery boxes have their own sale rules. */
export const hasRule = (type?: string | null) => type === flyFreely || type === newRandom;

export const isFlight = (type = '') => ExchangeProductType.includes(type);

/** Either each passenger has a coupon, or none has. */
export const hasCouponForEach = (type?: string) => type === random || type === newRandom;

/**
 * Whether the coupon covers a full seat, like those received for exchange codes. Some of these have no value.
 */
export function coversFullSeat(
  { discount }: CouponEntry,
  { tradeQty = 1, tradeOrderLinePrice }: RenderedLine,
) {
  const worth = discount?.discountContents?.[0]?.discount?.fee?.value?.value;
  return !worth || sumYuan(worth * tradeQty) >= (tradeOrderLinePrice?.displaySkuAmt ?? 0);
}

/** Returns who may fly with a product. */
export function toPassengerRules(type?: string, rule?: ProductRule): PassengerRules {
  const { flightScope, passengerSelectType } = rule ?? {};
  const isOnlySelf = passengerSelectType === 'SELF_ONLY';
  return {
    isFlyfreelyProduct: hasRule(type),
    isInternational: flightScope === 'INTERNATIONAL',
    isWithSelf: isOnlySelf || passengerSelectType === 'WITH_SELF',
    isOnlySelf,
  };
}

export const countOf = (passengers: MemberPassenger[], type: string) =>
  passengers.filter(({ passengerType }) => passengerType === type).length;

/** Returns a message about what is missing before the order, if anything. */
export function findMissing(
  { selectedPassengers: passengers = [], selectedContact }: Choices,
  type?: string,
  rule: ProductRule = {},
): string | undefined {
  if (!isFlight(type)) return undefined;
  // The back end checks what the rule doesn't name.
  const { passengerCount = 0, childCountMin = 0, childCountMax = passengerCount } = rule;
  if (!passengers.length) return translate('payment.people.noPassenger', '请添加乘机人');
  if (type === flyFreely && passengerCount) {
    const children = countOf(passengers, 'CHD');
    const open = passengerCount - passengers.length;
    if (open > 0) return translate('payment.people.tooFew', '还需选择{count}名乘机人', { count: open });
    if (open < 0)
      return translate('payment.people.tooMany', '最多选择{count}名乘机人', { count: passengerCount });
    if (children < childCountMin) {
      return translate('payment.people.fewChildren', '乘机人中须包含{count}名儿童', { count: childCountMin });
    }
    if (children > childCountMax) {
      return translate('payment.people.manyChildren', '乘机人中最多包含{count}名儿童', {
        count: childCountMax,
      });
    }
  }
  return selectedContact?.contactName ? undefined : translate('payment.people.noContact', '请选择联系人');
}

/** Whether both lists have the same passengers, in any order. */
export const isSameParty = (one: MemberPassenger[], other: MemberPassenger[]) =>
  one.length === other.length && one.every(({ id }) => other.some(each => each.id === id));

/** Whether both lists have the same passengers with the same details. */
export function isUnchanged(one: MemberPassenger[], other: MemberPassenger[]) {
  const write = (passengers: MemberPassenger[]) =>
    JSON.stringify([...passengers].sort((a, b) => String(a.id).localeCompare(String(b.id))));
  return write(one) === write(other);
}

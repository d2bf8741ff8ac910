import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import type { MemberPassenger } from '@/services/types/traveller';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { getAge } from '@/utils/passenger-ages';

const NOT_FOR_INFANTS: (string | undefined)[] = [ANCL_TYPE.CS, ANCL_TYPE.XL];

/** Whether a passenger is too young or too old for an insurance today. False without a birthday. */
export function isOutsideAgeLimits({ insuranceType }: AnclProduct, { birthday = '' }: MemberPassenger) {
  const age = getAge(birthday);
  return (insuranceType === 'REFUND' && age < 2) || (insuranceType === 'ZHX' && age > 80);
}

/** Returns the selected extras that are still allowed after the passenger's data has changed. */
export const allowedExtras = (passenger: MemberPassenger, chosen: ChosenExtra[], products: AnclProduct[]) =>
  chosen.filter(({ productType, productCode }) => {
    if (passenger.passengerType === 'INF' && NOT_FOR_INFANTS.includes(productType)) return false;
    const product = products.find(each => each.productCode === productCode);
    return !product || !isOutsideAgeLimits(product, passenger);
  });

import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import type { MemberPassenger } from '@/services/types/traveller';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { getAge } from '@/utils/passenger-ages';

const NOT_FOR_INFANTS: (string | undefined)[] = [ANCL_TYPE.CS, ANCL_TYPE.XL];

/** The age on the day of the purchase counts. People without a birthday pass. */
export function isTooYoungOrOld({ insuranceType }: AnclProduct, { birthday = '' }: MemberPassenger) {
  const age = getAge(birthday);
  return (insuranceType === 'REFUND' && age < 2) || (insuranceType === 'ZHX' && age > 80);
}

/** What a passenger can keep of what was chosen, after the passenger's own record was corrected. */
export const extrasFor = (passenger: MemberPassenger, chosen: ChosenExtra[], products: AnclProduct[]) =>
  chosen.filter(({ productType, productCode }) => {
    if (passenger.passengerType === 'INF' && NOT_FOR_INFANTS.includes(productType)) return false;
    const product = products.find(each => each.productCode === productCode);
    return !product || !isTooYoungOrOld(product, passenger);
  });

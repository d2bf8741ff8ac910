import type { MemberPassenger } from '@/services/types/traveller';
import { INTERNATIONAL_DOCUMENTS } from '@/utils/constants/travellers';

/** Who may fly, by the rules of the product or the fare. */
export interface PassengerRules {
  isInter?: boolean;
  /** Nobody but the member. */
  isOnlySelf?: boolean;
  /** The member is among the passengers. */
  isWithSelf?: boolean;
  isPlus?: boolean;
  isTodayCertification?: boolean;
  /** A through fare, for adults and children. */
  joinPrice?: boolean;
  isHotel?: boolean;
  isMilitaryPoliceDisabled?: boolean;
  isStandby?: boolean;
  isFlyfreelyProduct?: boolean;
  /** Of such a product: its flights lead over a border. */
  isInternational?: boolean;
}

export const isOneself = ({ isBeneficiary }: MemberPassenger) => isBeneficiary === 'ONESELF';

/** Whom the rules let fly, of the passengers that the member has saved. The strictest rule decides. */
export function offerPassengers<Passenger extends MemberPassenger>(
  passengers: Passenger[],
  rules: PassengerRules,
): Passenger[] {
  const only = (...types: string[]) => {
    return (passenger: Passenger) => types.includes(passenger.passengerType ?? '');
  };
  const holds = (passenger: Passenger, ...types: readonly string[]) =>
    types.includes(passenger.certificateType ?? '');
  const selfAnd = (...types: string[]) => {
    return (passenger: Passenger) => isOneself(passenger) || only(...types)(passenger);
  };
  const isAllowed = () => {
    if (rules.isInter) return (passenger: Passenger) => holds(passenger, ...INTERNATIONAL_DOCUMENTS);
    if (rules.isOnlySelf) return isOneself;
    if (rules.joinPrice) return rules.isPlus ? selfAnd('CHD') : only('ADT', 'CHD');
    if (rules.isPlus || rules.isTodayCertification) return selfAnd('CHD', 'INF');
    if (rules.isHotel) return (passenger: Passenger) => !only('INF')(passenger);
    if (rules.isMilitaryPoliceDisabled || rules.isStandby) return only('ADT');
    if (!rules.isFlyfreelyProduct) return () => true;
    const document = rules.isInternational ? '03' : '01';
    return (passenger: Passenger) => !only('INF')(passenger) && holds(passenger, document);
  };
  return passengers.filter(isAllowed());
}

/** Only one person can be chosen. Another choice replaces the first. */
export const takesOne = ({ isMilitaryPoliceDisabled, isStandby }: PassengerRules) =>
  !!isMilitaryPoliceDisabled || !!isStandby;

/** For some orders extras are chosen for each. */
export interface Traveller extends MemberPassenger {
  anclProducts?: unknown;
}

/**
 * The chosen passengers as they are saved by now, with their extras. Those who were removed, or may no longer fly, are
 * left out. The member joins them where the rules say so.
 */
export function renewChosen<Passenger extends Traveller>(
  chosen: Passenger[],
  offered: Passenger[],
  rules: PassengerRules,
): Passenger[] {
  const renewed = offered.flatMap<Passenger>(passenger => {
    const old = chosen.find(({ id }) => id === passenger.id);
    return old ? [{ ...passenger, anclProducts: old.anclProducts }] : [];
  });
  const self = rules.isWithSelf && offered.find(isOneself);
  if (!self || renewed.some(isOneself)) return renewed;
  return takesOne(rules) ? [self] : [...renewed, self];
}

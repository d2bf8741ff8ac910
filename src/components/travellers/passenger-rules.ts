import type { MemberPassenger } from '@/services/types/traveller';
import { INTERNATIONAL_DOCUMENTS } from '@/utils/constants/travellers';

/** Rules of a product or fare on who may be a passenger. */
export interface PassengerRules {
  isInter?: boolean;
  /** Only the member. */
  isOnlySelf?: boolean;
  /** The member must be one of the passengers. */
  isWithSelf?: boolean;
  isPlus?: boolean;
  isTodayCertification?: boolean;
  /** Joint price of a connection, only for adults and children. */
  joinPrice?: boolean;
  isHotel?: boolean;
  isMilitaryPoliceDisabled?: boolean;
  isStandby?: boolean;
  isFlyfreelyProduct?: boolean;
  /** Only for flight passes: the flights are international. */
  isInternational?: boolean;
}

export const isOneself = ({ isBeneficiary }: MemberPassenger) => isBeneficiary === 'ONESELF';

/** Returns the saved passengers that the rules allow. If several rules are set, only the first one below applies. */
export function allowedPassengers<Passenger extends MemberPassenger>(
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

/** Whether only one passenger can be selected. */
export const isSinglePassenger = ({ isMilitaryPoliceDisabled, isStandby }: PassengerRules) =>
  !!isMilitaryPoliceDisabled || !!isStandby;

/** Passenger with the extras selected for the order. */
export interface Traveller extends MemberPassenger {
  anclProducts?: unknown;
}

/**
 * Updates the selected passengers from the saved ones and keeps their extras. Removes passengers that were deleted or
 * are no longer allowed, and adds the member if the rules require it.
 */
export function refreshSelected<Passenger extends Traveller>(
  chosen: Passenger[],
  offered: Passenger[],
  rules: PassengerRules,
): Passenger[] {
  const updated = offered.flatMap<Passenger>(passenger => {
    const old = chosen.find(({ id }) => id === passenger.id);
    return old ? [{ ...passenger, anclProducts: old.anclProducts }] : [];
  });
  const self = rules.isWithSelf && offered.find(isOneself);
  if (!self || updated.some(isOneself)) return updated;
  return isSinglePassenger(rules) ? [self] : [...updated, self];
}

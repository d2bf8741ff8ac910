import type { ChosenFares, FlightStore } from '@/components/flight/booking-records';
import { legsOf } from '@/components/flight/journey';
import type { TicketType } from '@/services/types/flight/search';
import { HOTEL_FARE_CODE, PLUS_PROMO_CODES } from '@/utils/constants/fares';

/** Fare for members who verified their identity today. */
const TODAYS_CERTIFICATION = 'ZXRZHYJ';

/** Derives from the chosen flights and fares who may fly and what the form asks for. */
export function getFareFlags(
  { goFlightDetail, backFlightDetail }: FlightStore,
  { goBrand, backBrand }: ChosenFares,
  ticketType?: TicketType,
) {
  const fares = [...goBrand, ...backBrand].map(fare => ({
    code: (fare.promoCode ?? '').toUpperCase(),
    isPrivileged: !!fare.privilege,
  }));
  const isOfMembers = (code: string) =>
    PLUS_PROMO_CODES.includes(code) || HOTEL_FARE_CODE.includes(code) || code === TODAYS_CERTIFICATION;
  const journeys = [goFlightDetail, backFlightDetail].filter(journey => !!journey);
  return {
    isInter: journeys.flatMap(legsOf).some(({ isCn }) => isCn === false),
    isStandby: !!goFlightDetail?.showWait,
    isMilitaryPoliceDisabled: ticketType === 'POLICE',
    isOnlySelf: fares.some(({ code, isPrivileged }) => isPrivileged && !isOfMembers(code)),
    isTodayCertification: fares.some(({ code }) => code === TODAYS_CERTIFICATION),
    isPlus: fares.some(({ code }) => PLUS_PROMO_CODES.includes(code)),
    isHotel: fares.some(({ code }) => HOTEL_FARE_CODE.includes(code)),
    /** Sold by the parent carrier, with its own rules and notices. */
    isDQ: journeys.some(({ airlineCode }) => airlineCode === 'DQ'),
    joinPrice: !!goFlightDetail?.joinPrice,
  };
}

export type FareFlags = ReturnType<typeof getFareFlags>;

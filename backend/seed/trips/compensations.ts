/*
 * Turns a code handed out by staff into a voucher offer for one of the member's flown flights. The
 * result is undefined if the code is unknown or the member has too few flown flights.
 */
import type { CompensationOffer } from '@/services/types/compensation';
import { bilingual } from '../../bilingual';
import type { BookedTrip } from '../flights/trips';

interface Compensation {
  /** Value of the voucher in yuan. */
  fee: number;
  /** Index of the affected flight, latest first. */
  flight: number;
  reason: [chinese: string, english: string];
}

/** By the code that the staff hands out. Both are for Lin. */
const COMPENSATIONS: Partial<Record<string, Compensation>> = {
  '620415': { fee: 200, flight: 0, reason: ['航班延误', 'Delay'] },
  '731906': { fee: 100, flight: 1, reason: ['行李迟到', 'Late baggage'] },
};

interface Compensated {
  fee: number;
  offer: CompensationOffer;
}

export function findCompensation(receiveCode: string, flights: BookedTrip[]): Compensated | undefined {
  // The own-property check keeps inherited names such as "toString" from being taken for codes.
  const found = Object.hasOwn(COMPENSATIONS, receiveCode) ? COMPENSATIONS[receiveCode] : undefined;
  // The index counts flown flights only, so 731906 needs at least two of them. The caller must
  // pass the flights latest first.
  const flight = flights.filter(({ status }) => status === 'F')[found?.flight ?? 0];
  if (!found || !flight) return undefined;
  const { fee, reason } = found;
  const offer = bilingual<CompensationOffer>(
    {
      uniqueNo: `BC${receiveCode}`,
      compTypeCode: 'COUPON',
      flightNo: `QZ${flight.flightNo}`,
      takeOffDate: flight.departDate,
      couponName: `${fee}元机票补偿券`,
      compReasonTypeName: reason[0],
    },
    { couponName: `¥${fee} ticket voucher`, compReasonTypeName: reason[1] },
  );
  return { fee, offer };
}

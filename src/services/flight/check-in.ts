// biome-ignore-all format: a table reads best with a line for each address
import type { CheckedInFlight, CheckInResult, CheckInSeat, CheckInSeatMap, CheckInSeatMapQuery, EBoardingPass } from '../types/flight/check-in';
import { flight } from './envelope';

export const fetchSeatMap = flight('/api/tkt/cki/seatmap', 'readOnly').data<CheckInSeatMapQuery, CheckInSeatMap>();
/** Checks in or, before check-in opens, reserves a seat. */
export const fetchCheckin = flight('/api/tkt/cki/checkin').data<{ seatInfoList: [CheckInSeat] }, CheckInResult>();
export const cancelCheckin = flight('/api/tkt/cki/cancel').reply<CheckedInFlight>();
/** Returns the result code. Without one, nothing was cancelled. */
export const fetchCancelCheckin = async (query: CheckedInFlight) => (await cancelCheckin(query)).resultCode;
export const fetchFlightEbp = flight('/api/tkt/cki/ebp', 'readOnly').data<CheckedInFlight, EBoardingPass>();

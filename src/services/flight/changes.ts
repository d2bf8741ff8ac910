// biome-ignore-all format: a table reads best with a line for each address

import type { BookedOrder } from '../types/flight/booking';
import type { ChangeCalendarQuery, ChangeDetail, ChangeDetailQuery, ChangeFlightQuery, ChangeFlights, ChangeSubmission } from '../types/flight/changes';
import type { PriceCalendarDay } from '../types/flight/search';
import { flight } from './envelope';

/** Returns the lowest price per day of changing an adult's ticket. */
export const getChangeTicketPriceCalendar = flight('/api/tkt/xbe/change/calendar', 'readOnly').reply<ChangeCalendarQuery, PriceCalendarDay[]>();

const ALL = { pageQuery: { pageNo: 1, pageSize: Number.MAX_SAFE_INTEGER } };
export const changeFlights = flight('/api/tkt/xbe/change/list', 'readOnly').reply<ChangeFlightQuery, ChangeFlights[]>(ALL);
/** Returns all flights of a day in one page. The submission needs the `shoppingKey`. */
export async function getRescheduleFlightList({ reqData }: { reqData: ChangeFlightQuery }) {
  const { resultData, pageInfo } = await changeFlights(reqData);
  const [found] = resultData ?? [];
  return { shoppingKey: found?.shoppingKey, data: found?.journeys ?? [], total: pageInfo?.totalCount ?? 0 };
}

export const getRescheduleFlightDetail = flight('/api/tkt/xbe/change/detail', 'readOnly').reply<ChangeDetailQuery, ChangeDetail[]>();
export const changeSubmit = flight('/api/tkt/xbe/change/submit').reply<ChangeSubmission, BookedOrder>();

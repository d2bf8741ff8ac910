import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { chinaDate } from '@/platform/china-time';
import { getTicketPriceCalendar } from '@/services/flight/flight';
import type { FlightQueryParams, PriceCalendarDay, PriceCalendarQuery } from '@/services/types/flight/search';
import { FORMAT } from '@/utils/constants/formats';
import { useRecord } from '@/utils/hooks/use-record';

const DAYS = 90;

const loadPrices = async (query: PriceCalendarQuery) => (await getTicketPriceCalendar(query)).resultData;

/**
 * Loads the lowest outbound prices of the next 90 days. The back end has them only per city and for all
 * cabins, and not for the special fares of disabled soldiers and police or of veterans.
 */
export function usePriceCalendar(search: Partial<FlightQueryParams> = {}): PriceCalendarDay[] {
  const { org, dst, orgIsAirport, dstIsAirport, cabinClass, flyType, ticketType, promoCodes } = search;
  const isKnown =
    !orgIsAirport &&
    !dstIsAirport &&
    (!cabinClass || cabinClass === 'Y') &&
    !['POLICE', 'UPGRADE'].includes(ticketType ?? '');
  const prices = useRecord(
    loadPrices,
    org && dst && isKnown
      ? {
          startDate: format(chinaDate(), FORMAT.dDate),
          endDate: format(addDays(chinaDate(), DAYS), FORMAT.dDate),
          tripType: 'OW',
          org,
          dst,
          ...(ticketType === 'QYZK' && { ticketType, promoCodes }),
          ...(flyType === 'I' && { flyType }),
        }
      : undefined,
    { hasToast: true },
  );
  return prices.answer ?? [];
}

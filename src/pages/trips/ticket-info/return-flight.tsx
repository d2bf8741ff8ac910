import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { chinaDate } from '@/platform/china-time';
import { NavigationService, useLeave } from '@/platform/navigation';
import type { TicketSegmentInfo } from '@/services/types/ticket-link';
import { FORMAT } from '@/utils/constants/formats';
import { useSubmit } from '@/utils/hooks/use-submit';

/** Searches return flights, for the day after the ticket's. */
export function ReturnFlight({ segment }: { segment?: TicketSegmentInfo }) {
  const { formatMessage } = useIntl();
  const { fetchFlight, getBooking } = useFlightBooking();
  const leave = useLeave();
  const [search, isSearching] = useSubmit(async () => {
    if (!segment) return;
    const nextDay = addDays(parseISO(segment.flightDate ?? ''), 1);
    await fetchFlight({
      // Never in the past, because a ticket can be viewed long after its flight. Its date may also be
      // invalid.
      depDate: format(max([nextDay, chinaDate()].filter(isValid)), FORMAT.dDate),
      tripType: 'OW',
      backDate: null,
      orgIsAirport: true,
      dstIsAirport: true,
      org: segment.arrivedCode,
      dst: segment.departureCode,
      orgCity: segment.arrivedAirport,
      dstCity: segment.departureAirport,
      adult: 1,
      child: 0,
      infant: 0,
      refreshDetail: true,
      ticketType: 'memberActive',
      promoCodes: [],
      flyType: null,
    });
    leave(() =>
      NavigationService.push('FlightList', {
        booking: getBooking(),
        tripType: 'OW',
        voyageType: 'go',
        ticketType: 'memberActive',
        promoCode: '',
      }),
    );
  });
  return (
    <Button type="primary" size="large" capsule disabled={!segment || isSearching} onPress={search}>
      {formatMessage({ id: 'trips.ticket.return', defaultMessage: '购买返程客票' })}
    </Button>
  );
}

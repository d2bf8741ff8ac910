import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchSegList } from '@/services/flight/flight';
import { useSubmit } from '@/utils/hooks/use-submit';

interface Traveller {
  name?: string;
  /** Ticket number with "-". */
  idNo: string;
  /** Without the airline code. */
  flightNo?: string;
}

/** Finds a passenger's ticket and opens the seat selection: `const { onPress, loading } = useCheckinSeat()`. */
export function useCheckinSeat() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const notYet = formatMessage({ id: 'app.trip.noCheckIn', defaultMessage: '暂未开发值机' });
  const [onPress, loading] = useSubmit(async ({ name = '', idNo, flightNo }: Traveller) => {
    const { data, code } = await fetchSegList({ name, idType: 'TN', idNo, flightNo });
    if (!data) return code === 200 ? Toast.info(notYet) : undefined;
    const ticket = data.tickets?.find(({ flightInfo }) => flightInfo?.flightNo === `QZ${flightNo}`);
    if (!ticket?.canCki) return Toast.info(ticket?.msg || notYet);
    leave(() => NavigationService.navigate('SeatSelection', { ticket: { ...ticket, guestName: name } }));
  });
  return { onPress, loading };
}

import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { fetchSegList } from '@/services/flight/flight';
import { useSeatInfoStore } from '@/utils/flight-stores';
import { useSubmit } from '@/utils/hooks/use-submit';

interface Traveller {
  name?: string;
  /** The ticket's number, with its "-". */
  idNo: string;
  /** Without the carrier. */
  flightNo?: string;
}

const NOT_YET = '暂未开发值机';

/** Looks for the traveller's ticket and opens the choice of a seat: `const { onPress, loading } = useCheckinSeat()`. */
export function useCheckinSeat() {
  const { setSeatInfo, setCheckSeatInfo } = useSeatInfoStore();
  const [onPress, loading] = useSubmit(async ({ name = '', idNo, flightNo }: Traveller) => {
    const { data, code } = await fetchSegList({ name, idType: 'TN', idNo, flightNo });
    if (!data) return code === 200 ? Toast.info(NOT_YET) : undefined;
    const ticket = data.tickets?.find(({ flightInfo }) => flightInfo?.flightNo === `QZ${flightNo}`);
    if (!ticket?.canCki) return Toast.info(ticket?.msg || NOT_YET);
    setSeatInfo({ ...ticket, guestName: name });
    setCheckSeatInfo({ name, idNo });
    NavigationService.navigate('SeatSelection');
  });
  return { onPress, loading };
}

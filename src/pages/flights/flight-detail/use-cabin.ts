/*
 * Loads the fares of another cabin on request. It keeps no cabin of its own: the selected one
 * comes from the journey, with Y as the default, so a failed load leaves the selection as it was.
 */
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import type { CabinClass, FlightDetailQuery, FlightJourney } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useDetailParams } from './detail-params';

/**
 * Returns the selected cabin, and a function that loads the fares of another one. `fetchFares` resolves to
 * false if there are none.
 */
export function useCabin(
  { flightInfoKey, cabinClass: cabin = 'Y' }: FlightJourney,
  fetchFares: (query: FlightDetailQuery) => Promise<boolean>,
) {
  const { formatMessage } = useIntl();
  const { shoppingKey, showCouponPrice, promoCode = '' } = useDetailParams();
  const whileInFront = useLeave();

  const showCabin = useOneTap(async (cabinClass: CabinClass) => {
    // Without both keys no request is made and no message appears.
    if (!flightInfoKey || !shoppingKey) return;
    const query = { shoppingKey, flightInfoKey, showCouponPrice, cabinClass, promoCodes: [promoCode] };
    // A false result leads to the message. A rejected request skips it and passes on to useOneTap.
    if (await fetchFares(query)) return;
    const noFares = formatMessage({ id: 'flights.detail.noFares', defaultMessage: '该舱位暂无可售票价' });
    whileInFront(() => Toast.info(noFares));
  }, 0);
  return [cabin, showCabin] as const;
}

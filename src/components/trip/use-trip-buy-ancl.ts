import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getAncilList, getTripList } from '@/services/flight/flight';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useSubmit } from '@/utils/hooks/use-submit';
import { type ServicedOrderOffer, toExtras, toServicedOrder } from '../extras/serviced-order';
import { processString } from './process-string';

const NAMES = {
  [ANCL_TYPE.XL]: { id: 'app.extra.baggage', defaultMessage: '行李' },
  [ANCL_TYPE.CS]: { id: 'app.extra.meal', defaultMessage: '餐食' },
  [ANCL_TYPE.JHSC]: { id: 'app.extra.standbyUpgrade', defaultMessage: '机会升舱' },
  [ANCL_TYPE.DJKSC]: { id: 'app.extra.gateUpgrade', defaultMessage: '登机口升舱' },
} as const;

/** Screens that sell extras for issued tickets. */
export type ExtrasShop =
  'OrderMeal' | 'OrderCheckedBaggage' | 'OrderCheckedBaggageMail' | 'ChanceUpgrade' | 'GateUpgrade';

interface Extra {
  /** With or without "-". */
  ticketNo: string;
  productType: keyof typeof NAMES;
  /** Screen to open. */
  url: ExtrasShop;
  /** Without the airline code. */
  flightNo?: string;
  travellerName?: string;
}

const withoutCarrier = (flightNo = '') => flightNo.replace('QZ', '');

/** Fetches the extras available for a trip and opens the screen that sells them. */
export function useTripBuyAncl() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const [onPress, loading] = useSubmit(
    async ({ ticketNo, productType, url, flightNo, travellerName }: Extra) => {
      const { data } = await getTripList({
        reqData: { ticketNo: processString(ticketNo), passengerName: travellerName, flightNo },
        pageNo: 1,
        pageSize: 10,
      });
      const [trip] = data;
      if (!trip) {
        const none = { id: 'app.extra.none', defaultMessage: '该行程暂无可购买的{extra}' } as const;
        return Toast.info(formatMessage(none, { extra: formatMessage(NAMES[productType]) }));
      }

      const { flights = [] } = trip;
      const booked = flights.filter(flight => withoutCarrier(flight.flightNo) === withoutCarrier(flightNo));
      const { resultData } = await getAncilList({ tripTicket: trip, productType });
      const order = toServicedOrder(trip, booked.length ? booked : flights);
      const served: ServicedOrderOffer = { order, offers: toExtras(resultData) };
      leave(() => NavigationService.navigate(url, { served }));
    },
  );
  return { onPress, loading };
}

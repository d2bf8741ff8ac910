import { useIntl } from '@/i18n/intl';
import type { ServicedOrder } from '@/services/types/flight/ancillaries';

/** "托运行李（昆明 - 上海）". A round trip has tabs that say where it goes. */
export function useTitledRoute(title: string, { goJourneys = [], backJourneys = [] }: ServicedOrder) {
  const { formatMessage } = useIntl();
  const from = goJourneys[0]?.orgAirport?.cityName;
  const to = goJourneys.at(-1)?.dstAirport?.cityName;
  if (!from || !to || backJourneys.length) return title;
  return formatMessage(
    { id: 'tickets.purchase.titledRoute', defaultMessage: '{title}（{from} - {to}）' },
    { title, from, to },
  );
}

import { useIntl } from '@/i18n/intl';
import type { ServicedOrder } from '@/services/types/flight/ancillaries';

/** Adds the route to a title, such as "托运行李（昆明 - 上海）". Round trips show it in their tabs instead. */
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

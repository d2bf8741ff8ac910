import { translate } from '@/i18n/intl';
import type { FlightCity } from '@/services/types/flight/areas';

/** Translates the two default cities, which are shown before the city list has loaded. */
export function placeName({ cityCode, cityCName = '', isAirport }: FlightCity = { cityCode: '' }) {
  if (isAirport) return cityCName;
  if (cityCode === 'BJS') return translate('flights.city.beijing', '北京');
  if (cityCode === 'SHA') return translate('flights.city.shanghai', '上海');
  return cityCName;
}

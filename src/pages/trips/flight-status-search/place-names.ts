import { translate } from '@/i18n/intl';
import type { Airport } from '@/services/types/flight/areas';
import { formatAirportName } from '@/utils/identity';

export type Place = Pick<Airport, 'airportCode' | 'airportName' | 'cityCode' | 'cityName'>;

// Translates the two default airports, which are shown before the airport list has loaded.

export function airportNameOf({ airportCode, airportName }: Place): string {
  if (airportCode === 'PKX') return translate('trips.status.daxing', '北京大兴');
  if (airportCode === 'SHA') return translate('trips.status.hongqiao', '上海虹桥');
  return formatAirportName(airportName) ?? airportCode;
}

export function cityNameOf({ cityCode, cityName }: Place): string {
  if (cityCode === 'BJS') return translate('flights.city.beijing', '北京');
  if (cityCode === 'SHA') return translate('flights.city.shanghai', '上海');
  return cityName ?? '';
}

import { pinyinSort } from '@/components/index-list/letter-sections';
import { translate } from '@/i18n/intl';
import { getApiAirportList, getApiCityAirportList, getApiInterCityList } from '@/services/flight/flight';
import type { Airport, FlightCity } from '@/services/types/flight/areas';
import { createCachedRequest } from '@/utils/hooks/use-cached-request';

/** Each code once, under its first record. */
function once<Row>(rows: Row[] = [], code: keyof Row): Row[] {
  const codes = new Set();
  return rows.filter(row => !codes.has(row[code]) && codes.add(row[code]));
}

const inSections = (rows: FlightCity[] | undefined) => {
  const cities = once(rows, 'cityCode');
  return cities.length ? { cities, sections: pinyinSort(cities, 'cityPinyin') } : undefined;
};

export const domesticCities = createCachedRequest(async () =>
  inSections((await getApiCityAirportList()).resultData),
);
export const foreignCities = createCachedRequest(async () =>
  inSections((await getApiInterCityList()).resultData),
);

/** The domestic airports: by letter, and by city. */
export const airports = createCachedRequest(async () => {
  const list = once((await getApiAirportList()).resultData, 'airportCode');
  if (!list.length) return undefined;
  return {
    list,
    sections: pinyinSort(list, 'cityPinyin'),
    groups: transformAirportListToCityList(list),
  };
});

export interface AirportCityGroup extends Airport {
  airportList: Airport[];
  /** The names of the city and of its airports. */
  searchKeyword: string;
}

/** The cities in the order of their first airports, whose fields they take. */
function transformAirportListToCityList(airports: Airport[]): AirportCityGroup[] {
  return once(airports, 'cityCode').map(first => {
    const airportList = airports.filter(({ cityCode }) => cityCode === first.cityCode);
    const names = airportList.flatMap(({ airportName, airportNameShort = '' }) => [
      airportName,
      airportNameShort,
    ]);
    return { ...first, airportList, searchKeyword: [first.cityName, ...names].join('\n') };
  });
}

/** Keyboards have many apostrophes, and people leave them out. */
const plain = (text: string) => text.toLowerCase().replace(/['’‘`´. -]/g, '');

/** Whether what somebody types is part of one of the texts, however it is written. */
export function isPartOf(typed: string, ...texts: (string | undefined)[]) {
  const wanted = plain(typed);
  return !!wanted && texts.some(text => text && plain(text).includes(wanted));
}

/** Names of one place in a row. Some places lack one of them. */
export const joinNames = (separator: string, ...names: (string | undefined)[]) =>
  names.filter(Boolean).join(separator);

/** A city in a list; one abroad with its country. */
export const nameInList = ({ cityCName = '', countryCode, countryCName }: FlightCity) =>
  countryCode === 'CN' || !countryCName
    ? cityCName
    : translate('flights.place.abroad', '{city}，{country}', { city: cityCName, country: countryCName });

import { pinyinSort } from '@/components/index-list/letter-sections';
import { translate } from '@/i18n/intl';
import { getApiAirportList, getApiCityAirportList, getApiInterCityList } from '@/services/flight/flight';
import type { Airport, FlightCity } from '@/services/types/flight/areas';
import { createCachedRequest } from '@/utils/hooks/use-cached-request';

/** Keeps the first record of each code. */
function uniqueBy<Row>(rows: Row[] = [], code: keyof Row): Row[] {
  const codes = new Set();
  return rows.filter(row => !codes.has(row[code]) && codes.add(row[code]));
}

const inSections = (rows: FlightCity[] | undefined) => {
  const cities = uniqueBy(rows, 'cityCode');
  return cities.length ? { cities, sections: pinyinSort(cities, 'cityPinyin') } : undefined;
};

export const domesticCities = createCachedRequest(async () =>
  inSections((await getApiCityAirportList()).resultData),
);
export const foreignCities = createCachedRequest(async () =>
  inSections((await getApiInterCityList()).resultData),
);

/** The domestic airports, sorted by letter and grouped by city. */
export const airports = createCachedRequest(async () => {
  const list = uniqueBy((await getApiAirportList()).resultData, 'airportCode');
  if (!list.length) return undefined;
  return {
    list,
    sections: pinyinSort(list, 'cityPinyin'),
    groups: transformAirportListToCityList(list),
  };
});

export interface AirportCityGroup extends Airport {
  airportList: Airport[];
  /** The names of the city and its airports, for the search. */
  searchKeyword: string;
}

/** Groups airports by city. A city takes the fields and the position of its first airport. */
function transformAirportListToCityList(airports: Airport[]): AirportCityGroup[] {
  return uniqueBy(airports, 'cityCode').map(first => {
    const airportList = airports.filter(({ cityCode }) => cityCode === first.cityCode);
    const names = airportList.flatMap(({ airportName, airportNameShort = '' }) => [
      airportName,
      airportNameShort,
    ]);
    return { ...first, airportList, searchKeyword: [first.cityName, ...names].join('\n') };
  });
}

/** Keyboards type different apostrophes, and users often omit them. */
const normalize = (text: string) => text.toLowerCase().replace(/['’‘`´. -]/g, '');

/** Whether one of the texts contains what the user typed, ignoring case and punctuation. */
export function isPartOf(typed: string, ...texts: (string | undefined)[]) {
  const wanted = normalize(typed);
  return !!wanted && texts.some(text => text && normalize(text).includes(wanted));
}

/** Joins the names of a place, skipping missing ones. */
export const joinNames = (separator: string, ...names: (string | undefined)[]) =>
  names.filter(Boolean).join(separator);

/** Name of a city in a list. Foreign cities include their country. */
export const nameInList = ({ cityCName = '', countryCode, countryCName }: FlightCity) =>
  countryCode === 'CN' || !countryCName
    ? cityCName
    : translate('flights.place.abroad', '{city}，{country}', { city: cityCName, country: countryCName });

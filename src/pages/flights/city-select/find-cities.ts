/*
 * Turns typed text into rows for the place picker, in one way for foreign cities and in another
 * for domestic groups of a city and its airports. Both filter with `isPartOf` and give each row a
 * press handler that hands a `FlightCity` to the caller's `choose`.
 */
import { translate } from '@/i18n/intl';
import type { FlightCity } from '@/services/types/flight/areas';
import type { FoundPlace } from '../place-picker';
import { type AirportCityGroup, isPartOf, joinNames, nameInList } from '../places';

type Choose = (place: FlightCity) => void;

/**
 * Typing a country's name finds its cities, too. Places outside China carry their code in the
 * name, as in "{place}，{code}".
 */
export const findForeignCities = (typed: string, cities: FlightCity[], choose: Choose): FoundPlace[] =>
  cities
    .filter(({ cityCName, cityPinyin, cityCode, cityJianpin, countryCName }) =>
      isPartOf(typed, cityCName, cityPinyin, cityCode, cityJianpin, countryCName),
    )
    .map(city => ({
      name:
        city.countryCode === 'CN'
          ? nameInList(city)
          : translate('flights.place.withCode', '{place}，{code}', {
              place: nameInList(city),
              code: city.cityCode,
            }),
      onPress: () => choose(city),
    }));

/**
 * Finds domestic cities by their names and codes or those of their airports. The airports are results, too.
 */
export function findCities(
  typed: string,
  groups: AirportCityGroup[],
  choose: Choose,
  words: { city: string; airport: string; allAirports: string },
): FoundPlace[] {
  // A match on one airport's code brings in the whole group, so its city and its other airports
  // are listed as well.
  const found = groups.filter(({ cityPinyin, cityCode, cityJianpin, searchKeyword, airportList }) =>
    isPartOf(
      typed,
      cityPinyin,
      cityCode,
      cityJianpin,
      searchKeyword,
      ...airportList.map(({ airportCode }) => airportCode),
    ),
  );
  return found.flatMap(({ cityCode = '', cityName, countryCode, countryName, airportList }) => {
    // Groups call the country's name `countryName`, but a `FlightCity` has it as `countryCName`.
    const country = { countryCode, countryCName: countryName };
    // `second` tells whether the city has several airports; `only` may be missing if it has none.
    const [only, second] = airportList;
    const city: FoundPlace = {
      code: cityCode,
      name: second ? joinNames('', cityName, words.allAirports) : joinNames(' ', cityName, only?.airportName),
      tag: words.city,
      onPress: () => choose({ cityCode, cityCName: cityName, ...country }),
    };
    // A single airport gets no row of its own, as the city's row already names it. Two airports
    // make three rows: the city and both airports.
    if (!second) return city;
    const airports = airportList.map(({ airportCode, airportName = '', airportNameShort }) => ({
      code: airportCode,
      name: airportName,
      tag: words.airport,
      isPart: true,
      // An airport is passed on in the shape of a city, with its own code as `cityCode`.
      // `isAirport` and `ofCity` keep the difference and the way back to the real city.
      onPress: () =>
        choose({
          cityCode: airportCode,
          cityCName: joinNames(' ', cityName, airportNameShort),
          ...country,
          isAirport: true,
          ofCity: cityCode,
        }),
    }));
    return [city, ...airports];
  });
}

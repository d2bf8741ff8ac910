/*
 * Checks how a city with a single airport is named in the search results, with and without the
 * airport's name.
 */
import { findCities } from './find-cities';

test('a missing airport name is left out', () => {
  const airport = (airportCode: string, airportName?: string) => ({ airportCode, airportName });
  // Lower-case "tna" has to find the code TNA, or the list of names would be empty.
  const names = (...airportList: ReturnType<typeof airport>[]) => {
    const city = { airportCode: 'TNA', cityCode: 'TNA', cityName: '济南', searchKeyword: '', airportList };
    const words = { city: '城市', airport: '机场', allAirports: '（所有机场）' };
    return findCities('tna', [city], () => {}, words).map(({ name }) => name);
  };
  expect(names(airport('TNA', '济南遥墙'))).toEqual(['济南 济南遥墙']);
  expect(names(airport('TNA'))).toEqual(['济南']);
});

import { useState } from 'react';
import { useFocus } from '@/platform/navigation';
import { appStorage, readRecord } from '@/platform/storage';
import type { Airport } from '@/services/types/flight/areas';
import { RECENT_FLIGHTS_KEY, RECENT_ROUTES_KEY } from '@/utils/constants/storage-keys';
import type { Place } from './place-names';

export interface RecentRoute {
  /** The codes of both cities: "BJSSHA". */
  id: string;
  orgCity: Place;
  dstCity: Place;
}

const MOST_ROUTES = 5;
const MOST_NUMBERS = 10;

async function readList<Entry>(key: string) {
  const stored: unknown = await readRecord(key);
  return Array.isArray(stored) ? (stored as Entry[]) : [];
}

const append = <Entry>(key: string, list: Entry[], entry: Entry, most: number) =>
  appStorage
    .set(key, JSON.stringify([...list.slice(1 - most), entry]))
    .catch(() => console.warn('The search could not be remembered'));

const toPlace = ({ airportCode, airportName, cityCode, cityName }: Airport): Place => ({
  cityName,
  cityCode,
  airportName,
  airportCode,
});

/** What was searched for on this phone, the oldest first. A search shows when people come back from it. */
export function useRecentSearches() {
  const [routes, setRoutes] = useState<RecentRoute[]>([]);
  const [numbers, setNumbers] = useState<string[]>([]);
  useFocus(() => {
    readList<RecentRoute>(RECENT_ROUTES_KEY).then(setRoutes);
    readList<string>(RECENT_FLIGHTS_KEY).then(setNumbers);
  });
  return {
    routes,
    numbers,
    rememberRoute(org: Airport, dst: Airport) {
      const id = `${org.cityCode}${dst.cityCode}`;
      if (routes.some(route => route.id === id)) return;
      append(RECENT_ROUTES_KEY, routes, { id, orgCity: toPlace(org), dstCity: toPlace(dst) }, MOST_ROUTES);
    },
    rememberNumber(flightNo: string) {
      if (!numbers.includes(flightNo)) append(RECENT_FLIGHTS_KEY, numbers, flightNo, MOST_NUMBERS);
    },
  };
}

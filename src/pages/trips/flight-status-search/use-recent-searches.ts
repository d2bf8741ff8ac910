/*
 * Keeps two short histories in user storage, one of searched routes and one of flight numbers, and
 * gives a screen both lists with functions that add to them. Each focus loads the lists into
 * state, while the remember functions write to storage alone and build on the lists loaded last.
 * An entry that is already listed is not written again, so it keeps its place.
 */
import { useState } from 'react';
import { useFocus } from '@/platform/navigation';
import type { Airport } from '@/services/types/flight/areas';
import { type UserStorageKey, userStorage } from '@/utils/user-storage';
import type { Place } from './place-names';

export interface RecentRoute {
  /** The codes of both cities, such as "BJSSHA". */
  id: string;
  orgCity: Place;
  dstCity: Place;
}

const MAX_ROUTES = 5;
const MAX_NUMBERS = 10;

/**
 * Anything stored that isn't an array reads as an empty list. The entries themselves are only
 * cast, not checked.
 */
async function readList<Entry>(key: UserStorageKey) {
  const stored: unknown = await userStorage().getRecord(key);
  return Array.isArray(stored) ? (stored as Entry[]) : [];
}

/**
 * Drops the oldest entries to make room: with a max of 5, slice(-4) keeps the last four and the
 * new entry becomes the fifth. The max must be at least 2, since slice(0) would keep the whole
 * list.
 */
const append = <Entry>(key: UserStorageKey, list: Entry[], entry: Entry, max: number) =>
  userStorage()
    .set(key, JSON.stringify([...list.slice(1 - max), entry]))
    .catch(() => console.warn('The search could not be remembered'));

const toPlace = ({ airportCode, airportName, cityCode, cityName }: Airport): Place => ({
  cityName,
  cityCode,
  airportName,
  airportCode,
});

/** The latest searches on this phone, oldest first. A new one is listed on return to the screen. */
export function useRecentSearches() {
  const [routes, setRoutes] = useState<RecentRoute[]>([]);
  const [numbers, setNumbers] = useState<string[]>([]);
  useFocus(() => {
    readList<RecentRoute>('HOT_CITY_LIST').then(setRoutes);
    readList<string>('FLIGHT_NO_LIST').then(setNumbers);
  });
  return {
    routes,
    numbers,
    rememberRoute(org: Airport, dst: Airport) {
      const id = `${org.cityCode}${dst.cityCode}`;
      if (routes.some(route => route.id === id)) return;
      append('HOT_CITY_LIST', routes, { id, orgCity: toPlace(org), dstCity: toPlace(dst) }, MAX_ROUTES);
    },
    rememberNumber(flightNo: string) {
      if (!numbers.includes(flightNo)) append('FLIGHT_NO_LIST', numbers, flightNo, MAX_NUMBERS);
    },
  };
}

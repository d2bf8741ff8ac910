import { useLayoutEffect, useRef } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import type { CommonData } from '@/app/shell/common-data/items';
import { useIntl } from '@/i18n/intl';
import type { FlightCity } from '@/services/types/flight/areas';
import { useRecord } from '@/utils/hooks/use-record';
import { domesticCities, foreignCities } from '../places';

/** The places given by a link. */
export interface LinkedPlaces {
  /** City codes. */
  org?: string;
  dst?: string;
  /** The two cities of a regional discount. */
  depCityCode?: string;
  depCityName?: string;
  arrCityCode?: string;
  arrCityName?: string;
}

async function findCity(code: string | undefined, locale: string): Promise<FlightCity | undefined> {
  if (!code) return undefined;
  for (const list of [domesticCities, foreignCities]) {
    const city = (await list.send(locale))?.cities.find(({ cityCode }) => cityCode === code);
    if (city) return city;
  }
  return undefined;
}

const findPlaces = async ({ org, dst, locale }: { org?: string; dst?: string; locale: string }) => ({
  org: await findCity(org, locale),
  dst: await findCity(dst, locale),
});

type Places = CommonData['cityData'];

const cityOf = ({ cityCode, ofCity = cityCode }: FlightCity) => ofCity;

/** If the link names the city at the other end, the trip is reversed. */
function withPlaces(current: Places, linked: Partial<Places>): Places {
  const next = { org: linked.org ?? current.org, dst: linked.dst ?? current.dst };
  if (cityOf(next.org) !== cityOf(next.dst)) return next;
  return linked.org ? { ...next, dst: current.org } : { ...next, org: current.dst };
}

const inChina = (cityCode?: string, cityCName?: string): FlightCity | undefined =>
  cityCode ? { cityCode, cityCName, countryCode: 'CN' } : undefined;

/** Puts the places of a link into the form, and returns whether they are still loading. */
export function useLinkedPlaces(link: LinkedPlaces) {
  const { org = link.depCityCode, dst = link.arrCityCode } = link;
  const { locale } = useIntl();
  const { cityData, refresh } = useCommonData();
  const { answer, loading, error } = useRecord(findPlaces, org || dst ? { org, dst, locale } : undefined, {
    hasToast: true,
  });
  /** The form's places when those of the link failed to load. */
  const former = useRef<string>(undefined);
  // Sets the link's places before the former ones are painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer changes with the link
  useLayoutEffect(() => {
    if (!answer && !error) return;
    const current = `${cityData?.org.cityCode} ${cityData?.dst.cityCode}`;
    const hasChosen = former.current !== undefined && former.current !== current;
    former.current = answer ? undefined : current;
    // The user may have chosen other places meanwhile.
    if (hasChosen) return;
    const places = {
      org: answer?.org ?? inChina(link.depCityCode, link.depCityName),
      dst: answer?.dst ?? inChina(link.arrCityCode, link.arrCityName),
    };
    refresh('cityData', old => old && withPlaces(old, places));
  }, [answer, error]);
  return loading;
}

import { useChoice } from '@/app/shell/choice';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PlacesRow } from '@/components/flight/places-row';
import { NavigationService } from '@/platform/navigation';
import type { Airport } from '@/services/types/flight/areas';
import { airportNameOf } from './place-names';

/** The two airports of the search. */
export function RouteRow() {
  const { airportData, refresh } = useCommonData();
  const nameOf = (end: 'org' | 'dst') => (airportData ? airportNameOf(airportData[end]) : '');
  const ends = {
    org: useChoice((org: Airport) => refresh('airportData', current => current && { ...current, org })),
    dst: useChoice((dst: Airport) => refresh('airportData', current => current && { ...current, dst })),
  };
  return (
    <PlacesRow
      names={{ org: nameOf('org'), dst: nameOf('dst') }}
      onChoose={end => NavigationService.navigate('AirportSelect', { choice: ends[end] })}
      onSwap={() => refresh('airportData', current => current && { org: current.dst, dst: current.org })}
      swapIcon="sort1"
    />
  );
}

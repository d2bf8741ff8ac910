import { useCommonData } from '@/app/shell/common-data/common-data';
import { PlacesRow } from '@/components/flight/places-row';
import { NavigationService } from '@/platform/navigation';
import { airportNameOf } from './place-names';

/** The two airports between which flights are looked for. */
export function RouteRow() {
  const { airportData, refresh } = useCommonData();
  const nameOf = (end: 'org' | 'dst') => (airportData ? airportNameOf(airportData[end]) : '');
  return (
    <PlacesRow
      names={{ org: nameOf('org'), dst: nameOf('dst') }}
      onChoose={type => NavigationService.navigate('AirportSelect', { type })}
      onSwap={() => refresh('airportData', current => current && { org: current.dst, dst: current.org })}
      swapIcon="sort1"
    />
  );
}

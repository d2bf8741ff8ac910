import { useChoice } from '@/app/shell/choice';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PlacesRow } from '@/components/flight/places-row';
import { NavigationService } from '@/platform/navigation';
import type { FlightCity } from '@/services/types/flight/areas';
import type { TicketType } from '@/services/types/flight/search';
import { placeName } from './place-name';

interface CityRowProps {
  ticketType: TicketType;
  canChoose: boolean;
  /** The names are still loading. */
  isPending: boolean;
}

export function CityRow({ ticketType, canChoose, isPending }: CityRowProps) {
  const { cityData, refresh } = useCommonData();
  const nameOf = (end: 'org' | 'dst') => (isPending ? undefined : placeName(cityData?.[end]));
  const ends = {
    org: useChoice((org: FlightCity) => refresh('cityData', current => current && { ...current, org })),
    dst: useChoice((dst: FlightCity) => refresh('cityData', current => current && { ...current, dst })),
  };
  return (
    <PlacesRow
      names={{ org: nameOf('org'), dst: nameOf('dst') }}
      onChoose={
        canChoose
          ? end => NavigationService.navigate('CitySelect', { ticketType, choice: ends[end] })
          : undefined
      }
      onSwap={() => refresh('cityData', current => current && { org: current.dst, dst: current.org })}
      swapIcon="feiji_airplane"
    />
  );
}

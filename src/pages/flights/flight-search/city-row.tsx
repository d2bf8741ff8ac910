import { useCommonData } from '@/app/shell/common-data/common-data';
import { PlacesRow } from '@/components/flight/places-row';
import { NavigationService } from '@/platform/navigation';
import type { TicketType } from '@/services/types/flight/search';
import { placeName } from './place-name';

interface CityRowProps {
  ticketType: TicketType;
  /** Whether other cities can be chosen. */
  isFree: boolean;
  /** The names aren't known yet. */
  isPending: boolean;
}

export function CityRow({ ticketType, isFree, isPending }: CityRowProps) {
  const { cityData, refresh } = useCommonData();
  const nameOf = (end: 'org' | 'dst') => (isPending ? undefined : placeName(cityData?.[end]));
  return (
    <PlacesRow
      names={{ org: nameOf('org'), dst: nameOf('dst') }}
      onChoose={isFree ? type => NavigationService.navigate('CitySelect', { type, ticketType }) : undefined}
      onSwap={() => refresh('cityData', current => current && { org: current.dst, dst: current.org })}
      swapIcon="feiji_airplane"
    />
  );
}

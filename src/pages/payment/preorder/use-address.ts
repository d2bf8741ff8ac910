import { useEffect } from 'react';
import { useChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';
import type { SavedAddress } from '@/services/types/basic';
import type { Rendering, Shown } from './use-rendering';

/** The buyer's saved addresses. Empty for buyers who have none. */
export interface AddressBook {
  answer?: SavedAddress[];
  error?: unknown;
  refresh: () => void;
}

interface Delivery extends Shown {
  ask: Rendering['ask'];
  book: AddressBook;
  addressType: 'bbc' | 'o2o';
  isBalance: boolean;
}

/** Where goods go: to the address that was chosen, else to the first that the buyer has saved. */
export function useAddress({ render, choices, ask, book, addressType, isBalance }: Delivery) {
  // The balance of a pre-sale goes with the address of its deposit.
  const isKnown = isBalance || !!book.error || !!book.answer;
  const selectedAddress = isKnown ? (choices.selectedAddress ?? book.answer?.[0]) : undefined;
  // The price is for no address yet. It is asked for again with the one on show.
  const isPricedWithout = !isBalance && !!render.visibleTO?.addressInfoIsVisible && !choices.selectedAddress;
  useEffect(() => {
    if (isPricedWithout && selectedAddress) ask({ selectedAddress });
  }, [isPricedWithout, selectedAddress, ask]);
  const changeAddress = (address: SavedAddress) => ask({ selectedAddress: address });
  const choice = useChoice(changeAddress);
  const openAddresses = () =>
    NavigationService.navigate('SelectAddress', {
      selectedId: selectedAddress?.id,
      addressType,
      choice,
      routeName: 'SelectAddress',
    });
  return { selectedAddress, changeAddress, openAddresses };
}

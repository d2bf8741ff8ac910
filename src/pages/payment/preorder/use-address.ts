import { useEffect } from 'react';
import { useChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';
import type { SavedAddress } from '@/services/types/basic';
import type { PricedPurchase, Rendering } from './use-rendering';

/** The buyer's saved addresses. Without any, `answer` is undefined. */
export interface AddressBook {
  answer?: SavedAddress[];
  loading: boolean;
  error?: unknown;
  refresh: () => void;
}

interface Delivery extends PricedPurchase {
  ask: Rendering['ask'];
  book: AddressBook;
  addressType: 'bbc' | 'o2o';
  isBalance: boolean;
}

/** Manages the delivery address: the chosen one, or else the first saved one. */
export function useAddress({ render, choices, ask, book, addressType, isBalance }: Delivery) {
  const hasAddresses = isBalance || !!book.answer || book.loading || !!book.error;
  // Without saved addresses the back end may return only the delivery region, which has no receiver.
  const selectedAddress = hasAddresses ? (choices.selectedAddress ?? book.answer?.[0]) : undefined;
  // The price was calculated without an address. Requests it again with the one shown.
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

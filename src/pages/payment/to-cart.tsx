import { NavigationService, useFocus } from '@/platform/navigation';

/** Leads to the cart who opens the confirmation of a purchase that no screen has handed over. */
export function ToCart() {
  useFocus(() => NavigationService.returnTo('Cart'));
  return null;
}

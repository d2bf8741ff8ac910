import { NavigationService, useFocus } from '@/platform/navigation';

/** For the confirmation of a purchase that no screen has handed over: leads to the cart. */
export function ToCart() {
  useFocus(() => NavigationService.returnTo('Cart'));
  return null;
}

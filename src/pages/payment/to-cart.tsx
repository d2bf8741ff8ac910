import { NavigationService, useFocus } from '@/platform/navigation';

/** Opens the cart when a confirmation screen was opened without a purchase. */
export function ToCart() {
  useFocus(() => NavigationService.returnTo('Cart'));
  return null;
}

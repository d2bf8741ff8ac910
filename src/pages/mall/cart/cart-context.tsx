import { createContext, useContext } from 'react';
import type { GatherOrder } from '@/components/search/search-params';
import { Portal } from '@/kit/portal/portal';
import type { CartLine } from '@/services/types/trade/cart';
import type { CartScope } from '@/utils/cart-params';
import type { createCart } from './cart-store';

/** Sheet that changes a cart line. */
export type LineSheet = 'variant' | 'promotions';

interface CartContextValue {
  cart: ReturnType<typeof createCart>;
  scope: CartScope;
  /** Route on which the cart is shown. */
  screen: GatherOrder['prevScreen'];
  /** Runs a task while the page shows a loading overlay. */
  run: (task: () => Promise<unknown>) => void;
  /** Opens the variant or promotion sheet of a line. */
  openSheet: (what: LineSheet, line: CartLine) => void;
  /** Asks for confirmation, then removes lines from the cart. */
  remove: (lines: CartLine[]) => void;
  /** Same as `remove`, for lines that can't be bought any more. */
  clear: (lines: CartLine[]) => void;
}

/** Context of the cart page. Its value stays the same while the cart changes. */
export const CartContext = Portal.forwardContext(createContext<CartContextValue | undefined>(undefined));

export function useCart() {
  const cart = useContext(CartContext);
  if (!cart) throw new Error('useCart must be used within CartContext');
  return cart;
}

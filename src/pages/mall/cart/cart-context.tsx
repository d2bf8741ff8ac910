import { createContext, useContext } from 'react';
import type { GatherOrder } from '@/components/search/search-params';
import { Portal } from '@/kit/portal/portal';
import type { CartLine } from '@/services/types/trade/cart';
import type { CartScope } from '@/utils/cart-params';
import type { createCart } from './cart-store';

/** A sheet for one line. */
export type ChangeOfLine = 'variant' | 'promotions';

interface CartContextValue {
  cart: ReturnType<typeof createCart>;
  scope: CartScope;
  /** The screen that shows it. */
  screen: GatherOrder['prevScreen'];
  /** Does something while the page waits. */
  run: (task: () => Promise<unknown>) => void;
  /** Opens a sheet that changes the line. */
  choose: (what: ChangeOfLine, line: CartLine) => void;
  /** Asks, and takes lines out of the cart. */
  remove: (lines: CartLine[]) => void;
  /** The same for those that can't be bought any more. */
  clear: (lines: CartLine[]) => void;
}

/** The cart of the page, for each of its parts. It stays the same while the cart changes. */
export const CartContext = Portal.carry(createContext<CartContextValue | undefined>(undefined));

export function useCart() {
  const cart = useContext(CartContext);
  if (!cart) throw new Error('A part of the cart stands outside of its page');
  return cart;
}

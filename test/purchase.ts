import type { World } from '@backend/world';
import type { Purchase } from '@/utils/purchase';
import { open, renderApp } from './render-app';

/** Creates the purchase that an item's page passes to `PreOrder`. */
export const buy = (
  line: Omit<Purchase['orderLineList'][number], 'tradeQty'>,
  more: Partial<Purchase> = {},
): Purchase => ({
  tradeType: 'bbc',
  orderSource: 'PRODUCT_DETAIL_PAGE',
  orderLineList: [{ ...line, tradeQty: 1, orderedQty: 1 }],
  ...more,
});

/** Opens the page that confirms a purchase. */
export async function openPurchase(
  purchase: Purchase,
  {
    prepare,
    screen = 'PreOrder',
  }: { prepare?: (world: World) => void; screen?: 'PreOrder' | 'PreOrderV2' } = {},
) {
  const world = await renderApp({ loggedIn: true, prepare });
  await open(screen, { purchase });
  return world;
}

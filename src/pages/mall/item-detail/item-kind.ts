import type { ComponentType } from 'react';
import type { Purchase } from '@/utils/purchase';
import type { ItemDetail, PurchaseSource } from './item-context';
import type { ItemInfo } from './item-data';

/** What the pages of goods and of flight products do differently. */
export interface ItemKind {
  /** Other items belong on the other page. */
  isFor: (item: ItemInfo) => boolean;
  /** From top to bottom, down to the description. */
  Blocks: ComponentType;
  /** Chooses the variant in the sheet. */
  Chooser: ComponentType<ChooserProps>;
  /** Whether people choose how many. Otherwise they buy the smallest quantity. */
  hasQuantity: boolean;
  /** Tracks what goes into the cart. */
  tracksCart: boolean;
  /** What views of the page are called, and what they say of the item's kind. */
  viewEvent: 'VIEW_NORMAL_PRODUCT_DETAIL' | 'VIEW_INNOVATION_PRODUCT_DETAIL';
  subtypeOf: (item: Partial<ItemInfo>) => string | undefined;
  /** Leads to the page that confirms the order. */
  confirm: (purchase: Purchase, item: ItemDetail) => void;
}

export interface ChooserProps {
  /** What the sheet was opened for. */
  source?: PurchaseSource;
  /** Whether the choice is complete. Until then nothing can be bought. */
  onChoose: (isComplete: boolean) => void;
}

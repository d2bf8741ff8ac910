import type { ComponentType } from 'react';
import type { Purchase } from '@/utils/purchase';
import type { ItemDetail, PurchaseSource } from './item-context';
import type { ItemInfo } from './item-data';

/** Differences between the pages of goods and of flight products. */
export interface ItemKind {
  /** Other items are shown on the other page. */
  isFor: (item: ItemInfo) => boolean;
  /** Content above the description. */
  Blocks: ComponentType;
  /** Chooses the variant in the sheet. */
  Chooser: ComponentType<ChooserProps>;
  /** Whether the quantity can be chosen. Otherwise the minimum is bought. */
  hasQuantity: boolean;
  /** Whether items added to the cart are tracked. */
  tracksCart: boolean;
  /** Event of a page view, and the item's subtype in it. */
  viewEvent: 'VIEW_NORMAL_PRODUCT_DETAIL' | 'VIEW_INNOVATION_PRODUCT_DETAIL';
  subtypeOf: (item: Partial<ItemInfo>) => string | undefined;
  /** Opens the confirmation page of the order. */
  confirm: (purchase: Purchase, item: ItemDetail) => void;
}

export interface ChooserProps {
  /** Action for which the sheet is open. */
  source?: PurchaseSource;
  /** Called with whether the choice is complete. Until then nothing can be bought. */
  onChoose: (isComplete: boolean) => void;
}

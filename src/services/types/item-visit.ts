import type { ItemSummary } from './item';

/** An item that the user looked at or keeps as a favourite. `id` is the entry's own. */
export interface ItemVisit extends ItemSummary {
  shopItemId: number;
  /** Takes the place of `itemName`. */
  name?: string;
  /** Milliseconds. */
  updatedAt: number;
  /** No longer on sale. */
  isItemDelete?: boolean;
  advertise?: string;
  /** 0 when sold out. */
  inStock?: number;
}

import type { ItemSummary } from './item';

/** An item in the user's history or favourites. `id` belongs to the entry, not to the item. */
export interface ItemVisit extends ItemSummary {
  shopItemId: number;
  /** Used instead of `itemName`. */
  name?: string;
  /** Timestamp. */
  updatedAt: number;
  /** The item is no longer on sale. */
  isItemDelete?: boolean;
  advertise?: string;
  /** 0 if sold out. */
  inStock?: number;
}

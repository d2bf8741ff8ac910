import type { Id } from './query';

interface Shared {
  /** Where the poster's code leads. */
  qrUrl?: string;
  /** The picture of a mini program's code, which stands in place of that one. */
  sunCode?: string;
}

export interface ItemShare extends Shared {
  imageUrl?: string;
  itemName?: string;
  price?: number | string;
  currency?: string;
}

export interface ShopShare extends Shared {
  imageUrl?: string;
  shopName?: string;
  shopContent?: string;
}

export interface Invitation extends Shared {
  memberName?: string;
  memberId?: Id;
}

export interface SharePoster {
  /** The picture's address. */
  url?: string;
}

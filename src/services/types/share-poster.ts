import type { Id } from './query';

interface Shared {
  /** URL in the poster's QR code. */
  qrUrl?: string;
  /** Picture of a mini program code, used instead of the QR code. */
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
  /** URL of the picture. */
  url?: string;
}

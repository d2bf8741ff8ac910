import { getShareDisPersonImage, getShareDisShopImage, getShareItemImage } from '@/services/share-poster';
import type { Id } from '@/services/types/query';
import type { SharePoster } from '@/services/types/share-poster';
import { cdnPath, formatImgOssPath } from '@/utils/image-address';

export const DISTRIBUTE_TYPE = {
  /** Item, shared by any user. */
  ORIGIN: 'origin',
  /** Item, shared by a distributor like the types below. */
  ITEM: 'item',
  SHOP: 'shop',
  PERSON: 'person',
} as const;

export interface ShareInfo {
  image?: string;
  title?: string;
  content?: string;
  /** Second line of a shop's card. */
  desc?: string;
  price?: number | string;
  currency?: string;
  /** Web address of the shared content. */
  qrUrl?: string;
  /** Replaces `qrUrl` when sharing a card. */
  jumpUrl?: string;
  /** Page of the mini program. */
  path?: string;
  /** Picture of the mini program's code. */
  sunCode?: string;
  /** Member who sends the invitation. */
  memberName?: string;
  memberId?: Id;
}

export interface ShareRequest {
  /** By default "origin". */
  type?: (typeof DISTRIBUTE_TYPE)[keyof typeof DISTRIBUTE_TYPE];
  shareInfo: ShareInfo;
  /** Commission of the distributor. */
  options?: { disType?: string; disItemPrice?: number | string };
  /** Copied by "复制链接", by default the `qrUrl`. */
  shareBrowserUrl?: string;
}

const posterPicture = ({ image }: ShareInfo) =>
  image && cdnPath({ src: formatImgOssPath(image), width: 350, mode: 'pad', color: 'FFFFFF' });

const drawItem = (info: ShareInfo) =>
  getShareItemImage({
    imageUrl: posterPicture(info),
    itemName: info.title,
    price: info.price,
    currency: info.currency,
    qrUrl: info.qrUrl,
    sunCode: info.sunCode,
  });

/** Requests that create a poster, by type. */
export const SERVICE_MAP: Record<
  NonNullable<ShareRequest['type']>,
  (info: ShareInfo) => Promise<SharePoster>
> = {
  origin: drawItem,
  item: drawItem,
  shop: info =>
    getShareDisShopImage({
      imageUrl: posterPicture(info),
      shopName: info.title,
      shopContent: info.content,
      qrUrl: info.qrUrl,
      sunCode: info.sunCode,
    }),
  person: ({ memberName, memberId, qrUrl, sunCode }) =>
    getShareDisPersonImage({ memberName, memberId, qrUrl, sunCode }),
};

import { getShareDisPersonImage, getShareDisShopImage, getShareItemImage } from '@/services/share-poster';
import type { Id } from '@/services/types/query';
import type { SharePoster } from '@/services/types/share-poster';
import { cdnPath, formatImgOssPath } from '@/utils/image-address';

export const DISTRIBUTE_TYPE = {
  /** An item, shared by anybody. */
  ORIGIN: 'origin',
  /** An item, a shop or an invitation, shared by a distributor. */
  ITEM: 'item',
  SHOP: 'shop',
  PERSON: 'person',
} as const;

export interface ShareInfo {
  image?: string;
  title?: string;
  content?: string;
  /** The second line of a shop's card. */
  desc?: string;
  price?: number | string;
  currency?: string;
  /** The web address of what is shared. */
  qrUrl?: string;
  /** In place of `qrUrl` where a card is shared. */
  jumpUrl?: string;
  /** The page of the mini program. */
  path?: string;
  /** The picture of the mini program's code. */
  sunCode?: string;
  /** Who invites. */
  memberName?: string;
  memberId?: Id;
}

export interface ShareRequest {
  /** "origin" when absent. */
  type?: (typeof DISTRIBUTE_TYPE)[keyof typeof DISTRIBUTE_TYPE];
  shareInfo: ShareInfo;
  /** What the distributor earns, as the item services tell it. */
  options?: { disType?: string; disItemPrice?: number | string };
  /** What "复制链接" copies, the `qrUrl` when absent. */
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

/** Has the back end draw the poster of a share. */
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

import { createContext, type ReactNode, use } from 'react';
import { Portal } from '@/kit/portal/portal';
import type { DistributionConfig } from '@/services/types/distribution';
import type { ShopSku } from '@/services/types/item-detail';
import type { GroupRecord } from '@/services/types/trade/orders';
import type { ReceiveAddress } from '@/utils/delivery-region';
import type { ItemDynamicData, ItemStaticData } from './item-data';

/** For what the sheet with the variants was opened. Without one of these it offers cart and purchase. */
export type PurchaseSource =
  | 'origin'
  | 'buy-now'
  | 'add-cart'
  /** To join a group from the list, or the one to which a link invites. */
  | 'group-purchase-selected'
  | 'group-purchase-shared'
  /** To open a group. */
  | 'group-purchase-buy'
  /** To buy alone, at the ordinary price. */
  | 'buy-now-origin';

/** How somebody came to the item. */
export interface ItemLink {
  shopItemId?: string;
  shopId?: string;
  /** The distributor whose link it was. */
  dId?: string;
  /** The group to which it invites, and the group's promotion. */
  groupId?: string;
  activityId?: string;
  /** From a live stream. */
  isLive: boolean;
}

export interface ItemDetail {
  staticData: ItemStaticData;
  /** Of the variant on show. While `loading` another one may be marked, or the region be another. */
  dynamicData: ItemDynamicData;
  loading: boolean;
  /** What the buyer has marked. It can be bought once its data are there. */
  markedSku: ShopSku;
  chooseSku(sku: ShopSku): void;
  /** Asks again for price, stock and promotions. */
  reload(): void;

  /** Where `dynamicData` delivers to. */
  addressInfo: ReceiveAddress;
  changeAddress(region: ReceiveAddress): void;

  /** Empty unless distributors earn something with the item. */
  distributeConfig: DistributionConfig;
  link: ItemLink;

  /** Opens the sheet with the variants. To join a group from the list, name it. */
  openSkuModal(source?: PurchaseSource, groupInfo?: GroupRecord): void;
  /** Shows all comments in the page's place, or the page again. */
  showComments(isShown: boolean): void;
}

const ItemDetailContext = Portal.carry(createContext<ItemDetail | undefined>(undefined));

export const ItemDetailProvider = ({ value, children }: { value: ItemDetail; children: ReactNode }) => (
  <ItemDetailContext value={value}>{children}</ItemDetailContext>
);

/** The item of the page, for each of its blocks. */
export function useItemDetail() {
  const item = use(ItemDetailContext);
  if (!item) throw new Error('The item is only known inside an ItemDetailProvider');
  return item;
}

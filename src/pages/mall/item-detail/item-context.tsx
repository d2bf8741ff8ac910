import { createContext, type ReactNode, use } from 'react';
import { Portal } from '@/kit/portal/portal';
import type { DistributionConfig } from '@/services/types/distribution';
import type { ShopSku } from '@/services/types/item-detail';
import type { GroupRecord } from '@/services/types/trade/orders';
import type { ReceiveAddress } from '@/utils/delivery-region';
import type { ItemDynamicData, ItemStaticData } from './item-data';

/** Action for which the variant sheet is open. By default it offers both cart and purchase. */
export type PurchaseSource =
  | 'origin'
  | 'buy-now'
  | 'add-cart'
  /** Joins a group from the list, or the group of an invitation link. */
  | 'group-purchase-selected'
  | 'group-purchase-shared'
  /** Opens a new group. */
  | 'group-purchase-buy'
  /** Buys without a group, at the regular price. */
  | 'buy-now-origin';

/** Parameters with which the item was opened. */
export interface ItemLink {
  shopItemId?: string;
  shopId?: string;
  /** Id of the distributor who shared the link. */
  dId?: string;
  /** Group of an invitation link, and its promotion. */
  groupId?: string;
  activityId?: string;
  /** Opened from a live stream. */
  isLive: boolean;
}

export interface ItemDetail {
  staticData: ItemStaticData;
  /** Data of the variant on show. While `loading`, the user may have chosen another variant or region. */
  dynamicData: ItemDynamicData;
  loading: boolean;
  /** Variant that the user has chosen. It can be bought once its data is loaded. */
  markedSku: ShopSku;
  chooseSku(sku: ShopSku): void;
  /** Reloads price, stock and promotions. */
  reload(): void;

  /** Delivery region of `dynamicData`. */
  addressInfo: ReceiveAddress;
  changeAddress(region: ReceiveAddress): void;

  /** Empty unless distributors earn a reward for the item. */
  distributeConfig: DistributionConfig;
  link: ItemLink;

  /** Opens the variant sheet. `groupInfo` is a group chosen from the list. */
  openSkuModal(source?: PurchaseSource, groupInfo?: GroupRecord): void;
  /** Shows all comments instead of the page, or the page again. */
  showComments(isShown: boolean): void;
}

const ItemDetailContext = Portal.forwardContext(createContext<ItemDetail | undefined>(undefined));

export const ItemDetailProvider = ({ value, children }: { value: ItemDetail; children: ReactNode }) => (
  <ItemDetailContext value={value}>{children}</ItemDetailContext>
);

export function useItemDetail() {
  const item = use(ItemDetailContext);
  if (!item) throw new Error('useItemDetail must be used within an ItemDetailProvider');
  return item;
}

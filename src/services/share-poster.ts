// biome-ignore-all format: a table reads best with a line for each address
import { get } from './endpoint';
import type { Invitation, ItemShare, SharePoster, ShopShare } from './types/share-poster';

export const getShareDisPersonImage = get.query<Invitation, SharePoster>('/api/drovel/share-img/generate');
export const getShareDisShopImage = get.query<ShopShare, SharePoster>('/api/drovel/dis-shop-share/generate');
export const getShareItemImage = get.query<ItemShare, SharePoster>('/api/drovel/item-share/generate');

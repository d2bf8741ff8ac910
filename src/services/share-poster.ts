// biome-ignore-all format: a table reads best with a line for each address
import { get } from './endpoint';
import type { Invitation, ItemShare, SharePoster, ShopShare } from './types/share-poster';

export const getShareDisPersonImage = get('/api/drovel/share-img/generate').query<Invitation, SharePoster>();
export const getShareDisShopImage = get('/api/drovel/dis-shop-share/generate').query<ShopShare, SharePoster>();
export const getShareItemImage = get('/api/drovel/item-share/generate').query<ItemShare, SharePoster>();

/*
 * Defines the shops of the mall as fixed records and measures how far they are from a place.
 * `shop` expands the few values of a table row into a full record, so trade type, phone and
 * merchant id follow from the shop type and the id. Code reaches a shop by its key in `SHOPS` or,
 * through `findShop`, by its numeric id.
 */
import type { ShopRecord } from '@/services/types/item-detail';
import { bilingual } from '../../bilingual';

export interface MallShop extends ShopRecord {
  name: string;
  english: { name: string };
  shopType: 'BBC' | 'B2C' | 'O2O';
  merchantId: number;
  /** Delivery fee in yuan, and the order value for free delivery. */
  delivery: { fee: number; freeFrom: number };
}

/**
 * Shop 5004 gets merchant id 5104 and, being `B2C`, the trade type `CROSS-BORDER`. The one name
 * fills `name`, `shopName` and `siteName`.
 */
const shop = (
  id: number,
  logo: string,
  shopType: MallShop['shopType'],
  [name, english]: [string, string],
  [address, englishAddress, siteLatitude, siteLongitude]: [string, string, number, number],
  delivery: MallShop['delivery'],
): MallShop => ({
  id,
  name,
  shopName: name,
  siteName: name,
  siteAddress: address,
  english: { name: english, shopName: english, siteName: english, siteAddress: englishAddress } as {
    /**
     * The cast lets the literal carry the other translated fields, which a check for excess
     * properties would reject.
     */
    name: string;
  },
  logo: `/pictures/shops/${logo}.svg`,
  shopType,
  tradeType: shopType === 'B2C' ? 'CROSS-BORDER' : 'NORMAL',
  mobile: `0871-6312${id}`,
  merchantId: id + 100,
  status: 'OPEN',
  address: bilingual(
    { fullAddress: address, detailAddress: address },
    { fullAddress: englishAddress, detailAddress: englishAddress },
  ),
  siteLatitude,
  siteLongitude,
  delivery,
});

/** Shops of the mall. */
// biome-ignore format: a table reads best with a line for each shop
export const SHOPS = {
  korvana: shop(5001, 'korvana', 'BBC', ['Korvana 旗舰店', 'Korvana Store'], ['昆明市官渡区长水机场航空大道 1 号', '1 Aviation Avenue, Kunming Changshui Airport', 25.0962, 102.9286], { fee: 8, freeFrom: 99 }),
  yunling: shop(5002, 'yunling', 'BBC', ['云岭风物', 'Yunling Pantry'], ['大理市古城人民路 218 号', '218 Renmin Road, Dali', 25.6912, 100.1637], { fee: 6, freeFrom: 99 }),
  flowers: shop(5003, 'flowers', 'O2O', ['斗南花市', 'Dounan Flower Market'], ['昆明长水国际机场到达层 3 号门', 'Gate 3, arrivals, Kunming Airport', 25.1019, 102.9291], { fee: 5, freeFrom: 88 }),
  overseas: shop(5004, 'overseas', 'B2C', ['环球直购', 'Global Direct'], ['昆明综合保税区 B 区 12 栋', 'Building 12, Kunming Bonded Zone', 24.8853, 102.8322], { fee: 12, freeFrom: 199 }),
  craft: shop(5005, 'craft', 'BBC', ['手艺人市集', 'Makers’ Market'], ['大理州鹤庆县新华村 36 号', '36 Xinhua Village, Heqing', 26.5603, 100.1763], { fee: 10, freeFrom: 299 }),
  children: shop(5006, 'children', 'BBC', ['小小飞行家', 'Little Aviators'], ['昆明市五华区南屏街 61 号', '61 Nanping Street, Kunming', 25.0389, 102.7101], { fee: 8, freeFrom: 99 }),
  orchard: shop(5007, 'orchard', 'O2O', ['翠湖鲜果 昆明五华区翠湖南路直营旗舰店（24 小时营业）', 'Green Lake Fruit, Cuihu South Road Flagship Store (Open 24 Hours)'], ['昆明市五华区翠湖南路 92 号', '92 Cuihu South Road, Kunming', 25.0457, 102.7006], { fee: 5, freeFrom: 59 }),
};

export type ShopName = keyof typeof SHOPS;

/**
 * Accepts ids from a query as well: '5003' finds the flower market. A missing id becomes NaN,
 * which equals nothing, so the result is undefined.
 */
export const findShop = (id?: number | string) => Object.values(SHOPS).find(each => each.id === Number(id));

const DEGREE = Math.PI / 180;

/** Returns the distance in kilometres. */
export function distanceTo({ siteLatitude = 0, siteLongitude = 0 }: MallShop, lat: number, lon: number) {
  const [north, east] = [(siteLatitude - lat) * DEGREE, (siteLongitude - lon) * DEGREE];
  // A degree of longitude gets shorter away from the equator, hence the cosine of the mean
  // latitude. At 25° north, 0.1° of longitude is 10.078 km instead of 11.119 km. The flat formula
  // suits distances within a region.
  const x = east * Math.cos(((siteLatitude + lat) / 2) * DEGREE);
  // Rounds to whole metres before converting, so the result has at most three decimals.
  return Math.round(Math.hypot(x, north) * 6_371_000) / 1000;
}

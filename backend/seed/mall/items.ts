/*
 * Holds the catalogue of the mall and expands its short rows into complete items. createItems
 * lists the rows written by hand and appends citySeries, which combines souvenirs with cities;
 * both go through item(), which fills in the shop, the picture path, the stock, the back category
 * and the offers of the shelf. Options of a row override these defaults. Each call of createItems
 * builds new items, but the cities and the dates in SEASON are computed once, when the module
 * loads. Sales aren't written here: they are kept in `sold` and passed along with the items.
 */
import type { BusinessType } from '@/services/types/codes';
import type { ItemFacts } from '@/services/types/item-detail';
import { DAY } from '@/utils/constants/durations';
import { listCities } from '../flights/airports';
import type { CampaignName } from './campaigns';
import type { CouponName } from './coupons';
import { type Promotion, promotion } from './promotions';
import type { ShopName } from './shops';
import { COLOURS, type Colour, viewOf } from './views';

/** An item as its shop entered it. `cardOf` returns its current price and stock. */
export interface MallItem {
  /**
   * Has to be unique, because lookups by id take the first match. Ids of variants consist of this
   * id and two more digits: openGroup divides SKU 3020201 by 100 and rounds down to get item
   * 30202. The cart, the viewed and saved items, the groups and the series on the item page refer
   * to items by such numbers, so a changed id has to be changed there too. Sorting by NEW_ITEM
   * treats a higher id as newer.
   */
  id: number;
  /**
   * In Chinese, like the slogan. The search looks through both names and both slogans, so words
   * that buyers may type belong in one of them.
   */
  itemName: string;
  /** Slogan in one line. */
  advertise?: string;
  /**
   * The English name is required, so that a search or a page in English finds one for any item.
   * The slogan is missing when the row has no `says`, and the item page then shows an empty line
   * in its place.
   */
  english: { itemName: string; advertise?: string };
  /**
   * item() builds the path from the short name in the row: "mug" becomes /pictures/items/mug.svg.
   * The item page derives its close view and its scene from this path, so a different folder or
   * name has to work for those views too.
   */
  mainImage: string;
  /**
   * A key of SHOPS, which the search and the item page read without a check for a missing entry.
   * It also decides the delivery terms and, with the category, the offers of the shelf. Rows that
   * don't name a shop belong to korvana.
   */
  shop: ShopName;
  /**
   * NORMAL unless the row says otherwise. WEIGH goes together with `kilos`: the apples of item
   * 30313 cost 9.9 for 0.5 kg, which makes 19.8 per kilogram.
   */
  businessType: BusinessType;
  /** Normal price in yuan. `originalPrc` is the crossed-out price, `memberPrc` that of paying members. */
  price: number;
  /**
   * Has a second role in rows with a promotion, where item() also uses it as the normal price.
   * Item 30007 has no promotion, so its 89 is just the crossed-out price beside 69. Item 30005 has
   * one, so its 599 becomes `price`, and the 399 of the row becomes `promotionPrice`.
   */
  originalPrc?: number;
  /**
   * May have decimals, such as 94.05 for item 30701. Each row that sets it stays below the current
   * price of that row, even during a promotion: item 30107 costs 699 in its promotion and 679 for
   * members.
   */
  memberPrc?: number;
  /** Points in addition to the price. */
  pointPrc?: number;
  /**
   * Its presence changes how item() reads the price of a row. Rows with a promotion therefore also
   * give `originalPrc`; without it, the normal price and the promotion price would be the same,
   * and the promotion would save nothing.
   */
  promotion?: Promotion;
  /** Price during the promotion, in yuan. */
  promotionPrice: number;
  /**
   * Campaigns and coupons in one list, the row's own offers first and those of the shelf after
   * them. The large suitcase 30101 in category 6112 gets over500 from its row, then yearEnd from
   * shelf 61 and luggage from shelf 611. Repeated names aren't removed, so a row shouldn't name an
   * offer that its shelf already brings.
   */
  offers: Offer[];
  /**
   * The stock before any sale, 200 unless the row sets it. Purchases don't lower this number, so
   * current stock has to come from a function that also gets `sold`, such as leftOf or cardOf.
   * With 0, as for the umbrella 30010, the item is sold out from the start.
   */
  inStock: number;
  /** Minimum per purchase. `most` is the maximum per buyer. */
  least?: number;
  /**
   * Earlier purchases count towards `most` but not towards `least`. Leaving it out means no limit,
   * and so would 0, because the item page only tests whether the value is truthy.
   */
  most?: number;
  /** Kilograms that the price is for, if sold by weight. */
  kilos?: number;
  /** No longer on sale. */
  isItemDelete?: boolean;
  /** Withdrawn by its shop. */
  isFrozen?: boolean;
  /** Hidden in all lists. */
  isHidden?: boolean;
  /**
   * The digits form a path: 6111 lies in 611, which lies in 61, which lies in 6. Shelf offers and
   * brands are found by comparing the first digits, the back category is computed from the first
   * two, and the ban on fruit for the far west compares the whole number. Moving an item to
   * another category can thus change its offers, brand and delivery.
   */
  frontCategoryId: number;
  /**
   * Computed by item() from the first two digits of the front category: 6111 gives 61 + 140 = 201,
   * and 6811 gives 68 + 140 = 208. Front categories from 61 to 68 thus match the eight entries of
   * BACK_CATEGORIES. A new main category needs an entry there, or its items point to an id that
   * doesn't exist.
   */
  backCategoryId: number;
  /** Fields that only the item page has. */
  page: Partial<ItemFacts>;
}

/**
 * Lets rows and SHELF_OFFERS mix both kinds of names in one list, while the compiler still rejects
 * a name that is neither a campaign nor a coupon.
 */
type Offer = CampaignName | CouponName;

/** Back categories, which only shops see. Buyers see `CATEGORIES`. */
export const BACK_CATEGORIES = [
  { id: 201, level: 1, name: '箱包配件', english: { name: 'Bags and accessories' } },
  { id: 202, level: 1, name: '航空文创', english: { name: 'Aviation' } },
  { id: 203, level: 1, name: '食品茶饮', english: { name: 'Food and drinks' } },
  { id: 204, level: 1, name: '礼品鲜花', english: { name: 'Gifts and flowers' } },
  { id: 205, level: 1, name: '居家生活', english: { name: 'Home' } },
  { id: 206, level: 1, name: '母婴玩具', english: { name: 'Baby and toys' } },
  { id: 207, level: 1, name: '跨境商品', english: { name: 'Imported goods' } },
  { id: 208, level: 1, name: '飞行产品', english: { name: 'Flight products' } },
];

/** Offers for all items of a shop in a category. */
const SHELF_OFFERS: [shop: ShopName, shelf: number, offer: Offer][] = [
  ['korvana', 61, 'yearEnd'],
  ['korvana', 611, 'luggage'],
  ['korvana', 613, 'electronics'],
  ['korvana', 6211, 'captain'],
  ['korvana', 65, 'home'],
  ['yunling', 63, 'pantry'],
  ['craft', 6, 'keepsake'],
  ['children', 6611, 'toys'],
  ['children', 6612, 'toys'],
  ['overseas', 671, 'beauty'],
  ['overseas', 672, 'health'],
  ['flowers', 6, 'fresh'],
  ['orchard', 6, 'fruit'],
];

/** `price` is the current price, including a promotion. */
function item(
  id: number,
  frontCategoryId: number,
  picture: string,
  price: number,
  itemName: string,
  englishName: string,
  { shop = 'korvana', says, offers = [], ...more }: Partial<MallItem> & { says?: [string, string] } = {},
): MallItem {
  // Keeps all matching rows, not just the most specific: a korvana power bank in 6131 matches 61
  // and 613, so it gets yearEnd and electronics. Both sides are compared as text, so shelf 6
  // covers everything that a shop sells in categories starting with 6. The shop has to match as
  // well: the leather duffel in 6114 belongs to craft and gets keepsake, but not luggage.
  const shelf = SHELF_OFFERS.filter(
    ([name, shelf]) => name === shop && `${frontCategoryId}`.startsWith(`${shelf}`),
  );
  // Goods that cost points and hidden items, such as gifts and memberships, don't take part in the
  // offers of their shelf. Offers that their own row names still apply. Without this test, the
  // hidden umbrella 30903 would join yearEnd through its category 6144.
  const isOrdinary = !more.pointPrc && !more.isHidden;
  // `more` is spread last so that a row can replace the defaults for stock, business type and
  // page. The shop, the slogans and the offers were taken out of it in the parameters; otherwise
  // the offers of the row would overwrite the merged list. A `price` or `promotionPrice` among the
  // options would also replace the computed one, so prices belong in the positional parameter and
  // in `originalPrc`.
  return {
    id,
    itemName,
    advertise: says?.[0],
    english: { itemName: englishName, advertise: says?.[1] },
    mainImage: `/pictures/items/${picture}.svg`,
    shop,
    businessType: 'NORMAL',
    price: more.promotion ? (more.originalPrc ?? price) : price,
    promotionPrice: price,
    offers: [...offers, ...(isOrdinary ? shelf.map(([, , offer]) => offer) : [])],
    inStock: 200,
    frontCategoryId,
    backCategoryId: Math.floor(frontCategoryId / 100) + 140,
    page: {},
    ...more,
  };
}

/** Souvenirs that exist for each destination. */
const SOUVENIRS: [shelf: number, picture: string, price: number, name: string, english: string][] = [
  [6233, 'magnets', 29, '冰箱贴', 'magnet'],
  [6223, 'badges', 29, '徽章', 'pin'],
  [6232, 'key-ring', 29, '钥匙扣', 'key ring'],
  [6234, 'tote', 59, '帆布袋', 'tote'],
  [6235, 'mug', 69, '马克杯', 'mug'],
  [6236, 'notebook', 49, '手账本', 'notebook'],
  [6612, 'puzzle', 79, '拼图', 'puzzle'],
  [6513, 'cushion', 89, '抱枕', 'cushion'],
  [6412, 'scarf', 129, '丝巾', 'scarf'],
  [6145, 'bottle', 99, '保温杯', 'flask'],
];

/**
 * The position of a city in this list becomes part of the ids and decides the colours in
 * citySeries. A city inserted in the middle shifts the ids of those after it, while one added at
 * the end leaves them alone.
 */
const CITIES = listCities();

/** Validity of vouchers that expire on a fixed day. */
const SEASON: Partial<ItemFacts> = {
  serviceTimeTypeDict: 'TIME_RANGE',
  serviceValidityStartAt: Date.now() - 90 * DAY,
  serviceValidityExpireAt: Date.now() + 180 * DAY,
};

/**
 * Makes one item for each pair of souvenir and city, first all cities for the magnet, then all for
 * the pin, and so on. Ids start at 31,000, above those written by hand, and each souvenir has a
 * block of 100: the key ring is at position 2, so its sixth city gets 31,000 + 200 + 5 = 31,205.
 * More than 100 cities would run into the next block and repeat ids.
 */
const citySeries = () =>
  SOUVENIRS.flatMap(([shelf, picture, price, name, english], kind) =>
    CITIES.map(({ cityCName, english: { cityCName: city } }, index) => {
      // Object.keys returns plain strings, hence the cast. The order of the entries in COLOURS
      // decides which item gets which colour.
      const colours = Object.keys(COLOURS) as Colour[];
      // Adding the position of the souvenir shifts the colours by one for each kind, so that a
      // city doesn't have the same colour for its magnet and its pin. The remainder wraps around:
      // if there were six colours, city 5 and souvenir 2 would give 7 % 6 = 1, the second colour.
      // The result is a valid position as long as COLOURS has an entry.
      const colour = colours[(index + kind) % colours.length] as Colour;
      // No shop is given, so the series belongs to korvana and gets the offers of its shelves: the
      // flask in 6145 joins yearEnd, but the puzzle in 6612 doesn't get toys, which is for the
      // shop of children's goods. The three souvenirs at 29, which are magnets, pins and key
      // rings, also get the cities offer. A changed price in SOUVENIRS would silently drop it.
      const series = item(
        31_000 + kind * 100 + index,
        shelf,
        picture,
        price,
        `城市系列${name} ${cityCName}`,
        `City series: ${city} ${english}`,
        { offers: price === 29 ? ['cities'] : [] },
      );
      // The colour is applied after item() because viewOf works on the whole path, which item()
      // has just built from the short name. The copy replaces the main picture and keeps the other
      // fields.
      return { ...series, mainImage: viewOf(series.mainImage, colour) };
    }),
  );

// biome-ignore format: a table reads best with a line for each item
export const createItems = (): MallItem[] => [
  // Travel gear
  item(30005, 6111, 'suitcase', 399, '20英寸前开盖登机箱 静音万向轮', '20-inch carry-on, front pocket, silent wheels', { originalPrc: 599, promotion: promotion('STRAIGHT_DOWN') }),
  item(30101, 6112, 'suitcase-large', 699, '28英寸铝框托运箱 航空级防撞', '28-inch hard-shell suitcase, aluminium frame', { originalPrc: 899, memberPrc: 659, says: ['十年质保，轮子终身免费更换', 'Ten-year warranty, free wheels for life'], offers: ['over500'] }),
  item(30102, 6113, 'backpack', 329, '通勤双肩包 防泼水 15.6英寸电脑仓', 'Commuter backpack, water-repellent, fits 15.6″', { says: ['背面拉杆套，一秒挂上行李箱', 'Slides onto your suitcase handle'], offers: ['twoPieces'] }),
  item(30103, 6114, 'duffel', 459, '复古植鞣皮旅行袋 短途48小时', 'Weekender in vegetable-tanned leather', { shop: 'craft', inStock: 6, says: ['一张整皮，越用越亮', 'Cut from one hide, better with age'] }),
  item(30006, 6121, 'pillow', 79, '慢回弹记忆棉U型颈枕 可收纳', 'Memory-foam neck pillow with pouch', { offers: ['twoPieces'], says: ['红眼航班好搭子', 'Your friend on the red-eye'] }),
  item(30007, 6122, 'eye-mask', 69, '真丝眼罩耳塞旅行套装', 'Silk eye mask and ear plugs', { originalPrc: 89 }),
  item(30104, 6123, 'blanket', 139, '机上同款羊毛旅行毯 130×180cm', 'The blanket from our cabins, 130 × 180 cm', { originalPrc: 169, promotion: promotion('SECKILL', { pieces: 0 }), inStock: 48 }),
  item(30105, 6124, 'slippers', 39, '折叠便携拖鞋 附收纳袋', 'Folding slippers with pouch'),
  item(30009, 6131, 'power-bank', 119, '10000mAh 自带线充电宝 3C认证可登机', '10,000 mAh power bank, cleared for flights', { originalPrc: 149, says: ['航空可携带，屏显电量', 'Allowed on board, shows its charge'], offers: ['over99'] }),
  item(30106, 6132, 'adapter', 89, '全球通转换插头 65W快充', 'World travel adapter, 65 W fast charge', { says: ['一个插头走150多个国家', 'One plug for 150 countries'], offers: ['over99'] }),
  item(30107, 6133, 'headphones', 699, '头戴式主动降噪耳机 40小时续航', 'Noise-cancelling headphones, 40 hours', { originalPrc: 899, memberPrc: 679, promotion: promotion('STRAIGHT_DOWN'), offers: ['over500'] }),
  item(30108, 6134, 'luggage-scale', 49, '手提电子行李秤 50kg', 'Digital luggage scale, up to 50 kg', { says: ['出门前称一称，机场不尴尬', 'Weigh at home, smile at the desk'] }),
  item(30109, 6141, 'packing-cubes', 99, '旅行收纳袋六件套 防水压缩', 'Packing cubes, set of six', { offers: ['twoPieces'] }),
  item(30110, 6142, 'toiletry-bag', 79, '干湿分离洗漱包 可悬挂', 'Hanging toiletry bag, wet and dry', { originalPrc: 99 }),
  item(30111, 6143, 'passport-wallet', 129, '头层牛皮护照夹 防RFID', 'Leather passport wallet, RFID-safe', { shop: 'craft', says: ['免费烫印姓名缩写', 'Your initials embossed for free'] }),
  item(30010, 6144, 'umbrella', 75, '晴雨两用折叠伞 仅重190g', 'Folding umbrella, only 190 g', { inStock: 0 }),
  item(30008, 6145, 'bottle', 129, '轻量钛合金保温杯 350ml', 'Titanium flask, 350 ml'),
  item(30112, 6146, 'sunglasses', 359, '飞行员偏光墨镜 机长同款', 'Polarised aviators, as our captains wear', { originalPrc: 459, offers: ['member'] }),

  // Aviation
  item(30004, 6211, 'plane', 199, 'Korvana A320neo 合金飞机模型 1:200', 'Korvana A320neo die-cast model, 1:200', { says: ['机长签名版限量发售', 'Signed by the captain, limited'], inStock: 8, offers: ['member'], page: { videoUrl: '/pictures/videos/wing-morning.mp4' } }),
  item(30201, 6211, 'plane-large', 599, 'Korvana 787-9 仿真客机模型 1:130 灯光版', 'Korvana 787-9 model, 1:130, with cabin lights', { originalPrc: 699, memberPrc: 569, promotion: promotion('PRESELL', { deposit: 100 }), says: ['首批交付编号001–500', 'First batch, numbered 001–500'] }),
  item(30202, 6212, 'brick-plane', 169, '积木拼装客机 526颗粒', 'Brick airliner, 526 pieces', { shop: 'children', originalPrc: 199, promotion: promotion('GROUP_PURCHASING', { people: 3 }) }),
  item(30203, 6213, 'music-box', 149, '云上飞机木质八音盒', 'Wooden music box with plane', { shop: 'craft', originalPrc: 169, promotion: promotion('PRESELL', { startsIn: 90, sellsBefore: true, deposit: 30 }) }),
  item(30204, 6221, 'flight-jacket', 599, 'MA-1 飞行夹克 限定臂章', 'MA-1 flight jacket with our patch', { says: ['机务同款面料', 'The cloth our engineers wear'], offers: ['over500'] }),
  item(30205, 6222, 'watch', 880, '世界时飞行腕表 24时区', 'World-time pilot’s watch', { pointPrc: 8000, inStock: 5 }),
  item(30206, 6223, 'badges', 59, '航徽金属徽章三枚套装', 'Set of three enamel pins', { offers: ['member'], most: 2 }),
  item(30207, 6231, 'luggage-tag', 0, 'Korvana 硅胶行李牌 可写姓名', 'Korvana luggage tag', { pointPrc: 3900 }),
  item(30208, 6232, 'key-ring', 25, '飞行前取下 刺绣钥匙扣', '“Remove before flight” key ring', { offers: ['twoPieces'], least: 3 }),
  item(30209, 6233, 'magnets', 45, '目的地冰箱贴四枚装', 'Destination magnets, set of four'),
  item(30210, 6234, 'tote', 49, '有机棉帆布袋 云端系列', 'Organic cotton tote, Cloud series', { pointPrc: 2000 }),
  item(30211, 6235, 'mug', 79, '舷窗骨瓷马克杯 380ml', 'Window-seat mug, bone china', { says: ['倒入热水，日出浮现', 'Pour in hot tea and the sun rises'], originalPrc: 99 }),
  item(30212, 6236, 'notebook', 58, '飞行日志手账本 送贴纸', 'Flight log notebook with stickers'),

  // Tastes of our destinations
  item(30001, 6311, 'coffee', 59, '云岭小粒咖啡 挂耳礼盒 10g×10包', 'Yunnan drip coffee, 10 bags', { shop: 'yunling', originalPrc: 79, says: ['海拔 1500 米庄园直采', 'From estates at 1,500 m'], offers: ['over99', 'coffee'] }),
  item(30002, 6312, 'tea', 168, '古树普洱熟茶饼 357g', 'Ripe Pu’er from old trees, 357 g', { shop: 'yunling', says: ['客舱同款茶礼', 'The tea we serve on board'] }),
  item(30301, 6312, 'black-tea', 128, '滇红金芽红茶 罐装125g', 'Yunnan golden-bud black tea, 125 g', { shop: 'yunling', originalPrc: 158, promotion: promotion('STRAIGHT_DOWN', { startsIn: 180 }) }),
  item(30003, 6313, 'flower-cake', 49.9, '现烤玫瑰鲜花饼 12枚礼盒装', 'Fresh rose cakes, box of 12', { shop: 'yunling', originalPrc: 65, promotion: promotion('SECKILL'), offers: ['over99'] }),
  item(30302, 6313, 'ham-cake', 59, '云腿小饼 10枚 老字号酥皮', 'Yunnan ham pastries, box of 10', { shop: 'yunling', offers: ['over99'] }),
  item(30303, 6314, 'rice-noodles', 45, '过桥米线家庭装 四人份 含鲜鸡汤包鹌鹑蛋火腿片韭菜酸腌菜 非油炸速食米粉 1.2kg', 'Crossing-the-bridge noodles for four, with chicken broth, quail eggs, ham and pickled greens, 1.2 kg', { shop: 'yunling', says: ['鸡汤慢熬6小时', 'Broth simmered for six hours'] }),
  item(30304, 6314, 'mushrooms', 138, '野生牛肝菌汤料包 150g', 'Wild porcini soup mix, 150 g', { shop: 'yunling', originalPrc: 168, offers: ['over99'] }),
  item(30305, 6315, 'chilli-sauce', 35, '滇味蘸水辣椒酱 两瓶装', 'Yunnan chilli dip, two jars', { shop: 'yunling' }),
  item(30306, 6316, 'walnuts', 88, '漾濞纸皮核桃礼盒 1kg', 'Thin-shelled Yangbi walnuts, 1 kg', { shop: 'yunling', originalPrc: 99, promotion: promotion('GROUP_PURCHASING', { people: 5, startsIn: 60, sellsBefore: true }) }),
  item(30307, 6321, 'coconut', 79, '海南椰青 6枚装 附开口器', 'Young Hainan coconuts, six with opener', { shop: 'yunling', says: ['三亚直飞到家', 'Flown in from Sanya'] }),
  item(30308, 6322, 'hotpot', 39.9, '牛油火锅底料 500g 中辣', 'Chongqing hotpot base, 500 g', { shop: 'yunling', originalPrc: 49.9 }),
  item(30309, 6323, 'pastry-box', 108, '京式点心九宫格礼盒', 'Nine Beijing pastries in a box', { shop: 'yunling', offers: ['over99'] }),
  item(30310, 6324, 'wolfberry', 68, '中宁特级枸杞 500g', 'Grade-A wolfberries, 500 g', { shop: 'yunling' }),
  item(30311, 6331, 'blueberries', 69, '澄江高原蓝莓 125g×6盒', 'Highland blueberries, six boxes', { shop: 'yunling', originalPrc: 79, says: ['现摘现发，全程冷链', 'Picked today, shipped cold'], promotion: promotion('PRESELL', { deliveryDays: 15 }) }),
  item(30313, 6332, 'apples', 9.9, '昭通冰糖心苹果 散装称重', 'Zhaotong apples, sold by weight', { shop: 'orchard', businessType: 'WEIGH', kilos: 0.5, says: ['海拔2000米，昼夜温差出糖心', 'Grown at 2,000 m, sweet to the core'] }),
  item(30314, 6332, 'mango', 29.9, '现切芒果盒 500g 到店自提', 'Fresh-cut mango, 500 g, pick up in store', { shop: 'orchard', most: 5, offers: ['tasting'], says: ['下单后现切，30分钟可取', 'Cut to order, ready in 30 minutes'] }),
  item(30312, 6332, 'mango', 89, '三亚贵妃芒 5斤装', 'Sanya mangoes, 2.5 kg', { shop: 'yunling', inStock: 0 }),

  // Gifts
  item(30401, 6411, 'bracelet', 368, '大理手工足银手镯 30g', 'Hand-forged silver bangle from Dali', { shop: 'craft', says: ['新华村老银匠打制', 'By the silversmiths of Xinhua'] }),
  item(30012, 6412, 'scarf', 139, '手工扎染真丝方巾', 'Hand-dyed silk scarf', { shop: 'craft', isItemDelete: true }),
  item(30402, 6413, 'fan', 98, '双面刺绣真丝团扇', 'Embroidered silk fan', { shop: 'craft', originalPrc: 128 }),
  item(30403, 6414, 'tea-set', 189, '便携旅行茶具 一壶两杯', 'Travel tea set, a pot and two cups', { shop: 'craft' }),
  item(30404, 6421, 'roses', 59, '昆明玫瑰花束 20枝 到达厅自提', 'Twenty Kunming roses, pick up at arrivals', { shop: 'flowers', originalPrc: 79, says: ['落地下单，2小时送达', 'Order on landing, with you in 2 hours'], promotion: promotion('STRAIGHT_DOWN') }),
  item(30405, 6422, 'gift-card', 500, 'Korvana 飞行礼品卡 500元', 'Korvana gift card, ¥500', { businessType: 'ELECTRONIC_GIFT_CARD', says: ['商城通用，三年有效', 'For the mall, valid 3 years'] }),
  item(30406, 6423, 'wine', 238, '梅里高原赤霞珠干红 750ml', 'Cabernet from the Meili highlands', { shop: 'yunling', originalPrc: 298 }),

  // Home
  item(30501, 6511, 'quilt', 899, '双宫茧蚕丝被 春秋款 3斤', 'Mulberry silk quilt, 1.5 kg', { originalPrc: 1199, offers: ['over500'] }),
  item(30502, 6512, 'towel', 99, '长绒棉毛巾三条装 酒店级', 'Long-staple cotton towels, set of three', { offers: ['twoPieces'] }),
  item(30503, 6513, 'cushion', 119, '周城扎染抱枕 45×45cm', 'Tie-dyed cushion from Zhoucheng', { shop: 'craft' }),
  item(30504, 6521, 'candle', 88, '云端薰衣草香薰蜡烛 200g', 'Lavender candle, 200 g', { says: ['头等舱同款香氛', 'The scent of our first class'], offers: ['member'], memberPrc: 79 }),
  item(30505, 6522, 'dripper', 159, '手冲咖啡壶套装 600ml', 'Pour-over coffee set, 600 ml', { originalPrc: 199 }),
  item(30506, 6523, 'vase', 268, '建水紫陶花器 手刻', 'Hand-carved Jianshui clay vase', { shop: 'craft', inStock: 3 }),
  item(30507, 6524, 'night-lamp', 79, '月球触控小夜灯 无线充', 'Touch moon lamp, cordless', { originalPrc: 99, promotion: promotion('SECKILL', { startsIn: 25 }) }),
  item(30508, 6525, 'succulent', 29.9, '多肉盆栽 当日送达', 'Potted succulent, same-day delivery', { shop: 'flowers' }),

  // Children
  item(30011, 6611, 'bear', 59, '小小飞行员 毛绒公仔', 'Little pilot teddy bear', { shop: 'children', says: ['每售出一只捐赠一本童书', 'Each bear gives a book to a school'] }),
  item(30601, 6611, 'elephant', 69, '西双版纳小象 毛绒公仔', 'Baby elephant from Xishuangbanna', { shop: 'children', offers: ['twoPieces'] }),
  item(30602, 6612, 'puzzle', 89, '世界地图木质拼图 100片', 'Wooden world map puzzle, 100 pieces', { shop: 'children' }),
  item(30603, 6613, 'glider', 35, '手抛木质滑翔机 三架装', 'Wooden gliders, set of three', { shop: 'children', originalPrc: 45 }),
  item(30604, 6613, 'kite', 59, '潍坊手绘风筝 附线轮', 'Hand-painted Weifang kite', { shop: 'children', inStock: 0 }),
  item(30605, 6621, 'kids-suitcase', 369, '儿童可骑行登机箱 小长颈鹿', 'Ride-on carry-on, little giraffe', { shop: 'children', originalPrc: 469, promotion: promotion('GROUP_PURCHASING', { people: 2, isForFriends: true }), says: ['18寸可登机，承重50kg', 'Cabin size, carries 50 kg'] }),
  item(30606, 6622, 'kids-bottle', 79, '熊猫儿童吸管杯 防漏', 'Leak-proof panda bottle', { shop: 'children' }),
  item(30607, 6623, 'picture-book', 49, '《小飞机去旅行》精装绘本', '“The Little Plane Sets Off”, hardback', { shop: 'children' }),
  item(30608, 6624, 'crayons', 29, '可水洗画笔 飞行涂色套装', 'Washable crayons with colouring book', { shop: 'children', originalPrc: 39, promotion: promotion('SECKILL', { startsIn: 25, sellsBefore: true }) }),

  // Overseas direct
  item(30701, 6711, 'face-mask', 99, '韩国玻尿酸补水面膜 20片', 'Hyaluronic face masks from Korea, 20', { shop: 'overseas', originalPrc: 139, memberPrc: 94.05, promotion: promotion('SECKILL') }),
  item(30702, 6712, 'sunscreen', 118, '日本水感防晒乳 SPF50+ 90g', 'Watery sunscreen from Japan, SPF 50+', { shop: 'overseas', offers: ['twoPieces'], page: { taxRateBearer: 'SELLER' } }),
  item(30703, 6713, 'perfume', 498, '法国格拉斯玫瑰香水 50ml', 'Rose perfume from Grasse, 50 ml', { shop: 'overseas', originalPrc: 620, offers: ['over500'] }),
  item(30704, 6721, 'honey-overseas', 268, '新西兰麦卢卡蜂蜜 UMF10+ 250g', 'Manuka honey UMF 10+, 250 g', { shop: 'overseas', says: ['保税仓直发，扫码溯源', 'From the bonded warehouse, traceable'] }),
  item(30705, 6722, 'chocolate', 129, '比利时手工巧克力 9颗礼盒', 'Nine Belgian chocolates', { shop: 'overseas', offers: ['snacks'], promotion: promotion('STRAIGHT_DOWN'), originalPrc: 159 }),
  item(30706, 6722, 'cookie-tin', 75, '丹麦黄油曲奇 454g', 'Danish butter cookies, 454 g', { shop: 'overseas', offers: ['snacks'] }),
  item(30707, 6723, 'olive-oil', 109, '西班牙特级初榨橄榄油 750ml', 'Extra virgin olive oil from Spain', { shop: 'overseas', offers: ['over99'] }),
  item(30708, 6724, 'dried-mango', 32, '泰国芒果干 200g×2袋', 'Dried mango from Thailand, two bags', { shop: 'overseas', offers: ['snacks', 'twoPieces'] }),
  item(30709, 6725, 'vitamins', 158, '挪威深海鱼油 120粒', 'Norwegian fish oil, 120 capsules', { shop: 'overseas', inStock: 0 }),
  item(30710, 6731, 'latex-pillow', 299, '泰国天然乳胶枕 护颈波浪款', 'Natural latex pillow from Thailand', { shop: 'overseas', originalPrc: 399, says: ['曼谷工厂直采', 'Straight from the Bangkok factory'] }),

  // Flight products
  item(30801, 6811, 'blind-box', 198, '盲盒飞行家 国内往返 随机日期', 'Mystery flight: domestic round trip, dates drawn', { businessType: 'RANDOM_PRODUCT', originalPrc: 399, says: ['航线你来选，日期抽出来', 'You choose the route, we draw the dates'], offers: ['member'], page: { businessSubType: 'BLIND_BOX_FLYER' } }),
  item(30802, 6811, 'blind-weekend', 398, '周末往返盲盒 周五去周日回', 'Weekend mystery flight: out Friday, back Sunday', { businessType: 'NEW_RANDOM_PRODUCT', originalPrc: 699, promotion: promotion('SECKILL'), page: { businessSubType: 'RX' } }),
  item(30803, 6812, 'fly-pass', 2999, '随心飞 2.0 全年不限次', 'Fly Freely 2.0, a year without limits', { businessType: 'FLY_FREELY', originalPrc: 3999, says: ['覆盖60余条国内航线', 'On more than 60 domestic routes'], page: { businessSubType: 'ES' } }),
  item(30804, 6812, 'student-pass', 1299, '学生次卡 6次单程 寒暑假可用', 'Student pass: six flights, holidays included', { businessType: 'FLY_FREELY', says: ['一年内有效，仅限本人使用', 'Good for a year, for yourself alone'], offers: ['member'] }),
  item(30805, 6830, 'lucky-bag', 99, '出行福袋 国内往返机票一次', 'Lucky bag: one domestic round trip', { businessType: 'LUCKY_BAG', originalPrc: 299, page: { businessSubType: 'LUCKY_BAG' } }),
  item(30806, 6830, 'lucky-bag-gold', 299, '臻享福袋 热门航线往返一次', 'Gold lucky bag: round trip on a popular route', { businessType: 'LUCKY_BAG', originalPrc: 699, inStock: 9, page: { businessSubType: 'LUCKY_BAG' } }),
  item(30807, 6821, 'lounge', 0, '机场贵宾休息室 单次券', 'Airport lounge, one visit', { businessType: 'SERVICE', pointPrc: 3500, says: ['昆明、北京、上海等18城可用', 'In 18 cities, including Kunming and Beijing'], page: { serviceTimeTypeDict: 'CUSTOM', serviceExpireDate: 90 } }),
  item(30808, 6822, 'extra-baggage', 88, '国内航班托运行李额 10公斤', '10 kg of checked baggage, domestic', { businessType: 'SERVICE', originalPrc: 120, page: { serviceTimeTypeDict: 'CUSTOM', serviceExpireDate: 365 } }),
  item(30809, 6823, 'upgrade', 98, '商务舱升舱券 国内通用', 'Business-class upgrade, domestic', { businessType: 'SERVICE', pointPrc: 6000, page: { serviceTimeTypeDict: 'CUSTOM', serviceExpireDate: 180 } }),
  item(30810, 6824, 'seat-front', 39, '优选座位券 前排与安全出口', 'Preferred seat: front or exit row', { businessType: 'SERVICE', page: { ...SEASON, saleType: 'COUPON_EXCHANGE' } }),
  item(30811, 6825, 'meal-voucher', 45, '机上热餐券 七款可选', 'Hot meal on board, seven to choose from', { businessType: 'SERVICE', originalPrc: 58, page: SEASON }),
  item(30812, 6825, 'meal-voucher', 39, '圣诞主题热餐券 2025', 'Christmas meal voucher 2025', { businessType: 'SERVICE', isHidden: true, page: { serviceTimeTypeDict: 'TIME_RANGE', serviceValidityStartAt: Date.UTC(2025, 10, 15), serviceValidityExpireAt: Date.UTC(2026, 0, 1) } }),
  item(30813, 6811, 'blind-box', 299, '许愿机票 从你的城市出发', 'Wish flight from your own city', { businessType: 'RANDOM_PRODUCT', originalPrc: 499, says: ['许下目的地，机票来敲门', 'Name a city, and the ticket comes to you'], page: { businessSubType: '00' } }),

  item(30815, 6811, 'blind-box', 149, '说走就走盲盒 六城任选其一', 'Pack and go: pick one of six cities', { businessType: 'NEW_RANDOM_PRODUCT', originalPrc: 299, says: ['开盒见六城，喜欢哪里去哪里', 'Open it, see six cities, fly to your favourite'], page: { businessSubType: 'BL' } }),
  item(30814, 6812, 'fly-pass', 299, 'Korvana PLUS 会员年卡', 'Korvana PLUS, a year', { businessType: 'PLUS_MEMBER', isHidden: true }),
  item(30817, 6812, 'fly-pass', 199, 'Korvana 付费会员 一年', 'Korvana paid membership, a year', { businessType: 'PAYING_MEMBER', isHidden: true }),
  item(30816, 6812, 'fly-pass', 29.9, 'Korvana PLUS 会员月卡', 'Korvana PLUS, a month', { businessType: 'PLUS_MEMBER', isHidden: true }),

  // Gifts of campaigns, and an item that its shop took back
  item(30901, 6521, 'candle', 29, '云端旅行香薰 30g', 'Travel candle, 30 g', { shop: 'craft', isHidden: true, page: { itemType: 'GIFT' } }),
  item(30902, 6231, 'luggage-tag', 19, '航徽行李牌', 'Luggage tag with our badge', { isHidden: true, page: { itemType: 'GIFT' } }),
  item(30905, 6231, 'luggage-tag', 19, '航徽行李牌', 'Luggage tag with our badge', { shop: 'craft', isHidden: true, page: { itemType: 'GIFT' } }),
  item(30904, 6332, 'mango', 6, '时令水果试吃杯 80g', 'A cup of the season’s fruit, 80 g', { shop: 'orchard', isHidden: true, page: { itemType: 'GIFT' } }),
  item(30903, 6144, 'umbrella', 99, '长柄商务伞', 'Business umbrella', { isFrozen: true, isHidden: true }),

  ...citySeries(),
];

import type { OrderStatus } from '@/services/types/trade/orders';
import { DAY, HOUR } from '@/utils/constants/durations';
import { createItems } from '../mall/items';
import { ordinaryCents } from '../mall/pricing';
import { findVariant } from '../mall/variants';

/** A distributor. */
export interface Seller {
  id: number;
  /** Undefined, like the number, for distributors who left. */
  name?: string;
  mobile?: string;
  avatar?: string;
  /** Gets higher rewards. */
  isSenior?: boolean;
  /** The distributor who invited this one. */
  inviterId?: number;
  joinedAt?: number;
}

interface Buyer {
  id: number;
  nickname?: string;
  username?: string;
  mobile?: string;
}

/** A line of a paid order that came from a recommendation. */
export interface Sale {
  /** Id of the order line. */
  id: number;
  orderId: number;
  orderCode: string;
  sellerId: number;
  buyer: Buyer;
  skuId: number;
  quantity: number;
  /** Number of pieces that weren't returned. */
  kept: number;
  /** Price per piece, in cents. `paid` is the total. */
  unit: number;
  paid: number;
  paidAt: number;
  receivedAt?: number;
  /** Status of the order. */
  status: OrderStatus;
}

/** A sale from the initial data, whose buyer has no account here. */
export type PastSale = Omit<Sale, 'receivedAt' | 'status'>;

/** Returns the current status of a past sale: sent after one day, delivered after four. */
export function updateSale(sale: PastSale, now: number): Sale {
  const receivedAt = sale.paidAt + 4 * DAY;
  const isSent = now > sale.paidAt + DAY;
  if (!sale.kept) return { ...sale, status: 'CLOSED' };
  if (now < receivedAt) return { ...sale, status: isSent ? 'UN_RECEIVED' : 'UN_DELIVERY' };
  return { ...sale, receivedAt, status: 'COMPLETE' };
}

const ZHOU = 66_003;

// biome-ignore format: a table reads best in short lines
const NAMES = [
  '沈知夏', '陆鸣', '顾清越', '许诺', '何以宁', '江晚', '罗小北', '谢云舟', '唐果', '孟凡星', '白露', '秦朗', '温如言',
  '程一诺', '苏木', '叶知秋', '丁当', '韩松', '古丽娜尔·买买提艾力江', '邵雨桐', '夏至', '贺兰', '姚远', '章鱼小姐', '莫言笑',
];
const FACES = [
  'panda',
  'snow-mountain',
  'lake-dawn',
  'window-coffee',
  'seagulls',
  'beach-sunset',
  'kid-window',
];
/** Indexes of the distributors that Zhou invited. */
const RECRUITS = [11, 18, 23];

/** Creates the other distributors. One has no name, and one left. */
export const createColleagues = (): Seller[] => [
  ...NAMES.map(
    (name, index): Seller => ({
      id: 66_200 + index,
      name,
      mobile: `13${(700_104_000 + index * 7_919_113) % 1_000_000_000}`,
      avatar: index % 3 ? `/pictures/posts/${FACES[index % FACES.length]}.webp` : undefined,
      joinedAt: Date.now() - (200 - index) * DAY,
      ...(RECRUITS.includes(index) && { inviterId: ZHOU, joinedAt: Date.now() - 8 * index * DAY }),
    }),
  ),
  { id: 66_240, mobile: '15887120366' },
  { id: 66_241 },
];

// biome-ignore format: a table reads best in short lines
const BUYERS = [
  '小鹿', 'Oliver', '阿雅', '云朵收藏家', '老周去看海', '橙子汽水', 'Mia', '半山听雨', '一碗米线', '靠窗的猫', '带着三只猫环游世界的小鱼和她的旅行日记', 'Kevin',
  '带娃看世界',
];
/** Parts of the other buyers' names, combined so that all are different. */
const PLACES = [
  ...'云上海边山间窗边雨后街角湖畔巷口屋顶远方北岸南国林间月下雪地花市清晨午后夏夜秋日'.matchAll(/../g),
].map(String);
const LIKES = [
  ...'小鹿青禾橙子米线风筝背包咖啡书店信箱旅人单车海鸥松果麦子柚子木棉星星灯塔渡船柠檬小满豆浆汽水面包松鼠竹子石榴茉莉燕子布丁'.matchAll(
    /../g,
  ),
].map(String);

function nameOf(group: number, index: number) {
  if (!group) return BUYERS[index % BUYERS.length];
  const number = (group - 1) * 40 + index;
  const place = number % PLACES.length;
  return `${PLACES[place]}${LIKES[(Math.floor(number / PLACES.length) + place) % LIKES.length]}`;
}

const buyer = (group: number, index: number): Buyer => ({
  id: 67_000 + group * 50 + index,
  username: `korvana_${67_000 + group * 50 + index}`,
  nickname: index ? nameOf(group, index) : undefined,
  mobile: `13${(800_620_000 + group * 5_113_771 + index * 9_340_211) % 1_000_000_000}`,
});

type Entry = [hoursAgo: number, buyer: number, skuId: number, quantity: number, kept?: number];

/** Zhou's sales. Two orders were returned, the second partly. */
// biome-ignore format: a table reads best with a line for each week
const ZHOUS_SALES: Entry[] = [
  [0.6, 3, 3000101, 2], [19, 1, 3000504, 1], [26, 5, 3000601, 1], [31, 2, 3000301, 3], [50, 4, 3011201, 1], [75, 3, 3050202, 1],
  [101, 6, 3010101, 1], [120, 1, 3010901, 2], [146, 7, 3011101, 1, 0], [160, 8, 3000201, 1],
  [200, 2, 3050101, 1], [242, 9, 3010201, 1], [265, 3, 3040101, 1], [301, 4, 3020401, 2, 1],
  [350, 10, 3000801, 2], [388, 1, 3070301, 1], [430, 5, 3030401, 2],
  [520, 11, 3010701, 1], [566, 6, 3010102, 1], [611, 2, 3000101, 4],
  [700, 7, 3011201, 1], [790, 3, 3050102, 1], [905, 12, 3020401, 1], [1010, 1, 3010101, 1], [1190, 4, 3040601, 2],
];

const SOLD_SKUS = [3000101, 3000504, 3011201, 3010901, 3000801, 3030401, 3040301, 3050201, 3010101, 3060201];

/** Creates the sales of another distributor: some sell daily, some rarely. */
function sellFor({ joinedAt = 0 }: Seller, index: number): Entry[] {
  const hours = Array.from({ length: 62 }, (_, day) => day * 24 + 3 + ((index * 5 + day * 11) % 20));
  return hours.flatMap((hoursAgo, day): Entry[] => {
    const dice = (index * 37 + day * 53 + index * day * 7) % 97;
    const isSold = dice < 88 - index * 2.5 && joinedAt < Date.now() - hoursAgo * HOUR;
    return isSold
      ? [[hoursAgo, (dice + day * 3) % 40, SOLD_SKUS[dice % SOLD_SKUS.length] ?? 0, dice % 5 ? 1 : 2]]
      : [];
  });
}

/** Creates the sales of the last two months. */
export function createSales(colleagues: Seller[]): PastSale[] {
  const items = createItems();
  const prices = new Map<number, number>();
  const priceOf = (skuId: number) => {
    const variant = prices.has(skuId) ? undefined : findVariant(items, skuId);
    if (variant) prices.set(skuId, ordinaryCents(variant));
    return prices.get(skuId) ?? 0;
  };
  let last = 680_000;
  const record =
    (sellerId: number, group: number) =>
    ([hoursAgo, who, skuId, quantity, kept = quantity]: Entry): PastSale => {
      const paidAt = Date.now() - hoursAgo * HOUR;
      const orderId = ++last;
      const unit = priceOf(skuId);
      return {
        id: ++last,
        orderId,
        orderCode: `SC${paidAt.toString().slice(2, 10)}${orderId}`,
        sellerId,
        buyer: buyer(group, who),
        skuId,
        quantity,
        kept,
        unit,
        paid: unit * quantity,
        paidAt,
      };
    };
  return [
    ...ZHOUS_SALES.map(record(ZHOU, 0)),
    ...colleagues.flatMap((seller, index) => sellFor(seller, index).map(record(seller.id, index + 1))),
  ];
}

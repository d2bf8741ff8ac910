import type { BusinessType } from '@/services/types/codes';
import type { Coupon, MemberCoupon, MemberCouponStatus } from '@/services/types/coupon';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import type { MallItem } from './items';
import { SHOPS, type ShopName } from './shops';

/** Discount and conditions of a coupon. */
interface CouponOffer {
  id: number;
  name: string;
  english: string;
  /** Unit of `value`: "DISCOUNT" is a rate such as 8.8 for 12 % off, the others are yuan. */
  kind: 'CASH' | 'DISCOUNT' | 'SHIPPING';
  value: number;
  /** Minimum amount and number of pieces. */
  fee?: number;
  quantity?: number;
  /** Only for items of this shop. */
  shop?: ShopName;
  /** For all items, not only for those that offer it. */
  isForAll?: boolean;
  /** Only for these types of flight products. */
  kinds?: BusinessType[];
  /** Variants that it was bought for. */
  skuIds?: number[];
  /** Days until it expires. */
  days: number;
  /** Can't be claimed. Comes with a purchase or by a code. */
  isGiven?: boolean;
}

/** Coupons of the mall. Items refer to them by name. */
// biome-ignore format: a table reads best with a line for each coupon
export const COUPONS = {
  over99: { id: 9001, name: '满99减10', english: '¥10 off ¥99', kind: 'CASH', value: 10, fee: 99, days: 30 },
  over500: { id: 9002, name: '满500减60', english: '¥60 off ¥500', kind: 'CASH', value: 60, fee: 500, days: 30 },
  twelveOff: { id: 9003, name: '全场88折券', english: '12% off everything', kind: 'DISCOUNT', value: 8.8, fee: 200, quantity: 2, isForAll: true, days: 7 },
  freight: { id: 9004, name: '运费抵扣券', english: 'Delivery on us', kind: 'SHIPPING', value: 8, isForAll: true, days: 15 },
  thanks: { id: 9005, name: '回馈券', english: 'Thank-you coupon', kind: 'CASH', value: 15, isForAll: true, days: 60, isGiven: true },
  welcome: { id: 9007, name: '出行礼包满100减30', english: '¥30 off ¥100', kind: 'CASH', value: 30, fee: 100, isForAll: true, days: 90, isGiven: true },
  coffee: { id: 9006, name: '咖啡专享券', english: 'For coffee lovers', kind: 'CASH', value: 12, fee: 100, days: 20 },
  travel: { id: 9101, name: '旗舰店满300减40', english: '¥40 off ¥300 in our store', kind: 'CASH', value: 40, fee: 300, shop: 'korvana', days: 30 },
  local: { id: 9102, name: '云岭风物满58减8', english: '¥8 off ¥58 at Yunling Pantry', kind: 'CASH', value: 8, fee: 58, shop: 'yunling', days: 30 },
  makers: { id: 9103, name: '手艺人95折', english: '5% off at Makers’ Market', kind: 'DISCOUNT', value: 9.5, shop: 'craft', days: 30 },
  mystery: { id: 9201, name: '盲盒每人立减50', english: '¥50 off a mystery flight', kind: 'CASH', value: 50, kinds: ['RANDOM_PRODUCT', 'NEW_RANDOM_PRODUCT'], days: 60 },
  mysteryTaste: { id: 9202, name: '盲盒尝鲜立减20', english: '¥20 off a mystery flight', kind: 'CASH', value: 20, kinds: ['RANDOM_PRODUCT', 'NEW_RANDOM_PRODUCT'], days: 30 },
  pass: { id: 9203, name: '次卡满1000减100', english: '¥100 off a flight pass', kind: 'CASH', value: 100, fee: 1000, kinds: ['FLY_FREELY'], days: 60 },
  mysteryCode: { id: 9301, name: '盲盒飞行家兑换券', english: 'A mystery flight', kind: 'CASH', value: 198, kinds: ['RANDOM_PRODUCT'], skuIds: [3080101], days: 180 },
  passCode: { id: 9302, name: '随心飞兑换券', english: 'A year of Fly Freely', kind: 'CASH', value: 2999, kinds: ['FLY_FREELY'], skuIds: [3080301], days: 180 },
} satisfies Record<string, CouponOffer>;

export type CouponName = keyof typeof COUPONS;
const NAMES = Object.keys(COUPONS) as CouponName[];

export const couponOf = (name: CouponName): CouponOffer => COUPONS[name];
export const findCoupon = (id?: number | string) => NAMES.find(name => COUPONS[name].id === Number(id));

/** Whether everybody can claim it. */
export const isOffered = (name: CouponName) => !couponOf(name).isGiven && !couponOf(name).kinds;

export interface OwnedCoupon {
  id: number;
  name: CouponName;
  /** "FREEZE" while an unpaid order reserves it. */
  status: MemberCouponStatus;
  from: number;
  until: number;
  /** Discount that it gave, in cents. */
  off?: number;
}

export const receive = (id: number, name: CouponName, from = Date.now()): OwnedCoupon => ({
  id,
  name,
  status: 'NOTUSE',
  from,
  until: from + couponOf(name).days * DAY,
});

/** Gift cards and flights are excluded. */
const COVERED = ['NORMAL', 'WEIGH', 'SERVICE'];

/** Whether the coupon applies to an item. */
export function covers(name: CouponName, { shop, offers, pointPrc, businessType }: MallItem) {
  const coupon = couponOf(name);
  if (coupon.kinds) return coupon.kinds.includes(businessType);
  if (pointPrc || !COVERED.includes(businessType)) return false;
  return coupon.shop ? coupon.shop === shop : !!coupon.isForAll || offers.includes(name);
}

/** Coupons that can be claimed on the item page. */
export const couponsWith = (item: MallItem) =>
  NAMES.filter(name => isOffered(name) && item.businessType === 'NORMAL' && covers(name, item));

function describe(name: CouponName): MemberCoupon {
  const {
    name: chinese,
    english,
    kind,
    value,
    fee,
    quantity,
    shop,
    isForAll,
    kinds,
    skuIds = [],
  } = couponOf(name);
  const conditions = [
    ...(fee ? [{ left: 'AMOUNT', right: String(fee) }] : []),
    ...(quantity ? [{ left: 'QUANTITY', right: String(quantity) }] : []),
  ];
  const coupon: Coupon = bilingual(
    {
      couponName: chinese,
      couponTypeDict: kind,
      couponCategory: 'MEMBER_MARKETING',
      businessType: kinds?.[0] ?? 'NORMAL',
      scopeIds: skuIds,
      notes: kinds
        ? '限飞行产品使用，每位乘机人一张'
        : shop
          ? `限${SHOPS[shop].name}商品使用`
          : isForAll
            ? '礼品卡、积分商品与飞行产品除外'
            : '限商品页可领取本券的商品使用',
    },
    {
      couponName: english,
      notes: kinds
        ? 'For flight products, one per passenger'
        : shop
          ? `For goods of ${SHOPS[shop].english.name}`
          : isForAll
            ? 'Not for gift cards, points items and flight products'
            : 'For goods whose page offers this coupon',
    },
  );
  return {
    id: couponOf(name).id,
    coupon,
    discount: {
      discountContents: [
        {
          discount: { fee: { value: { value } } },
          discountToolDict: kind,
          useCondition: conditions.length ? JSON.stringify({ operator: 'AND', conditions }) : undefined,
        },
      ],
    },
  };
}

/** Converts a coupon for users who can claim it. */
export function toOffered(name: CouponName, owned: OwnedCoupon[] = []): MemberCoupon {
  const shown = describe(name);
  const { id, days } = couponOf(name);
  const has = owned.some(each => each.name === name);
  return {
    ...shown,
    promotionCampaignID: campaignIdOf(name),
    ownerLimit: { ownerTotalLimit: 1, ownerRestLimit: has ? 0 : 1 },
    coupon: {
      ...shown.coupon,
      id,
      couponId: id,
      durationTypeDict: 'FIXDAY',
      intervalDays: 0,
      validDays: days,
    },
  };
}

/** Converts a coupon for its owner. */
export function toOwned({ id, name, status, from, until }: OwnedCoupon, now = Date.now()): MemberCoupon {
  const shown = describe(name);
  const couponStatus = status === 'NOTUSE' && until < now ? 'INVALID' : status;
  return {
    ...shown,
    id,
    coupon: {
      ...shown.coupon,
      id,
      couponId: couponOf(name).id,
      couponStatus,
      startTime: from,
      endTime: until,
      couponStartDate: from,
      couponEndDate: until,
    },
  };
}

/** Id of the campaign that offers the coupon. */
export const campaignIdOf = (name: CouponName) => couponOf(name).id + 1000;

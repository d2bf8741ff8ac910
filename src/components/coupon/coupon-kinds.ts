import type { MessageDescriptor } from '@/i18n/intl';
import type { BusinessType, CouponService } from '@/services/types/codes';
import type { Coupon } from '@/services/types/coupon';

/** Flight services, by `productType`. */
const SERVICES: Partial<Record<CouponService, MessageDescriptor>> = {
  PLANE_TICKET: { id: 'flights.coupon.ticket', defaultMessage: '机票券' },
  MEALS: { id: 'flights.coupon.meals', defaultMessage: '餐食' },
  CHECK_BAGGAGE: { id: 'flights.coupon.baggage', defaultMessage: '托运行李' },
  HAND_BAGGAGE: { id: 'flights.coupon.handBaggage', defaultMessage: '手提行李' },
  UPGRADE: { id: 'flights.coupon.upgrade', defaultMessage: '升舱' },
  RETURN_TICKET: { id: 'flights.coupon.refund', defaultMessage: '退票券' },
  GATE_UPGRADE: { id: 'flights.coupon.gateUpgrade', defaultMessage: '登机口升舱券' },
  UPGRADE_CLASS: { id: 'flights.coupon.chanceUpgrade', defaultMessage: '机会升舱券' },
};

/** Types of mall items, by `businessType`. */
const GOODS: Partial<Record<BusinessType, MessageDescriptor>> = {
  NORMAL: { id: 'common.couponItem.goods', defaultMessage: '普通商品' },
  WEIGH: { id: 'common.couponItem.weighed', defaultMessage: '称重商品' },
  ELECTRONIC_GIFT_CARD: { id: 'common.couponItem.voucher', defaultMessage: '虚拟券码' },
  SERVICE: { id: 'common.couponItem.service', defaultMessage: '服务商品' },
  PAYING_MEMBER: { id: 'common.couponItem.membership', defaultMessage: '付费会员' },
  ACTUAL_GIFT_CARD: { id: 'common.couponItem.card', defaultMessage: '实体会员卡' },
  INNOVATION_PRODUCT: { id: 'common.couponItem.innovation', defaultMessage: '创新类产品' },
  COUPON: { id: 'common.couponItem.coupon', defaultMessage: '优惠卷' },
  RANDOM_PRODUCT: { id: 'common.couponItem.random', defaultMessage: '随机类产品' },
  NEW_RANDOM_PRODUCT: { id: 'common.couponItem.newRandom', defaultMessage: '新随机类产品' },
  PLUS_MEMBER: { id: 'common.couponItem.plus', defaultMessage: 'Plus会员' },
  JOINT_MEMBER: { id: 'common.couponItem.joint', defaultMessage: '联名会员' },
  LUCKY_BAG: { id: 'common.couponItem.luckyBag', defaultMessage: '福袋产品' },
  FLY_FREELY: { id: 'common.couponItem.flightPass', defaultMessage: '机票次卡' },
};

/** Returns the label for what a coupon can be used for. */
export const kindOf = ({ productType, businessType }: Pick<Coupon, 'productType' | 'businessType'>) =>
  productType ? SERVICES[productType] : businessType && GOODS[businessType];

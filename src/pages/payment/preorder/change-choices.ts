import type { CouponEntry, PreOrderRender, RenderedOrder } from '@/services/types/trade/checkout';
import { type Choices, couponIdOf, couponIdsOf } from './choices';
import { contractOf } from './rendered';

// The functions of this file return what an action changes in the choices. Points and a coupon of the whole
// mall exclude each other, unless the purchase takes both.

export const noPlatformCoupon = (render: PreOrderRender): Choices => ({
  chosenPlatformCoupon: null,
  noUsePlatformCoupon: true,
  availablePlatformCouponIdList: couponIdsOf(contractOf(render).availablePlatformCouponList ?? []),
});

export const choosePlatformCoupons = (
  render: PreOrderRender,
  chosen: CouponEntry[],
  takesBoth: boolean,
): Choices =>
  chosen.length
    ? {
        ...noPlatformCoupon(render),
        chosenPlatformCoupon: chosen.map(couponIdOf),
        noUsePlatformCoupon: false,
        ...(!takesBoth && { usedPointNum: 0 }),
      }
    : noPlatformCoupon(render);

/** Resets the coupon of the whole mall, because the back end may find another one. */
export function chooseShopCoupon(
  { chosenShopCouponList = [] }: Choices,
  { shop, availableShopCouponList = [] }: RenderedOrder,
  [chosen]: CouponEntry[],
): Choices {
  const others = chosenShopCouponList.filter(each => each.shop?.id !== shop?.id);
  const own = {
    shop: { id: shop?.id },
    noUseShopCoupon: !chosen,
    chosenBenefit: chosen ? couponIdOf(chosen) : null,
    availableShopCouponIdList: couponIdsOf(availableShopCouponList),
  };
  return {
    chosenShopCouponList: [...others, own],
    chosenPlatformCoupon: null,
    noUsePlatformCoupon: false,
  };
}

export const spendPoints = (render: PreOrderRender, points: number, takesBoth: boolean): Choices =>
  points && !takesBoth ? { ...noPlatformCoupon(render), usedPointNum: points } : { usedPointNum: points };

/** Removes the coupon of the whole mall and the points, which exclude each other. */
export const clearPromotions = (render: PreOrderRender): Choices => ({
  ...noPlatformCoupon(render),
  usedPointNum: 0,
});

import { postApiCouponWebCouponMemberReceiveCoupon } from '@/services/coupon';
import { postApiPromotionWebCouponReceiveCampaignCoupon } from '@/services/promotion';
import type { MemberCoupon } from '@/services/types/coupon';
import type { CampaignCouponReceipt } from '@/services/types/promotion';
import type { Id } from '@/services/types/query';

/** Receives a coupon of the coupon centre. */
export const receiveCoupon = ({ coupon, id }: MemberCoupon) =>
  postApiCouponWebCouponMemberReceiveCoupon({ couponId: coupon?.couponId ?? coupon?.id ?? id });

/** Builds the request data to receive a coupon of a campaign. */
export const toReceiveRequest = (
  { coupon, id, promotionCampaignID = 0 }: MemberCoupon,
  userID?: Id,
): CampaignCouponReceipt => ({ couponID: coupon?.id ?? id, promotionCampaignID, userID });

/** Receives a coupon of a campaign, on an item's page or in the cart. */
export const receiveCouponFromItemDetail = (offer: MemberCoupon, userID?: Id) =>
  postApiPromotionWebCouponReceiveCampaignCoupon(toReceiveRequest(offer, userID));

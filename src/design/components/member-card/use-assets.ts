import { useCommonData } from '@/app/shell/common-data/common-data';
import { getCouponStats } from '@/services/member-service';
import type { MemberProfile } from '@/services/types/account';
import { useRecord } from '@/utils/hooks/use-record';

const countCoupons = async (owner: Parameters<typeof getCouponStats>[0]) =>
  (await getCouponStats(owner))?.availableQty ?? 0;

export const pointsOf = (member?: MemberProfile) =>
  member ? String(member.pointAccount?.availableAmt ?? 0) : '-';

/** Returns the member's points and number of available coupons, "-" if unknown. */
export function useAssets() {
  const { user, memberInfo } = useCommonData();
  const owner = user?.id ? ({ ownerId: user.id, ownerType: 'USER' } as const) : undefined;
  const coupons = useRecord(countCoupons, owner, { isOnShow: true, hasToast: true });
  return { points: owner ? pointsOf(memberInfo) : '-', coupons: coupons.answer ?? '-' };
}

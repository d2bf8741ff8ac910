import { useCommonData } from '@/app/shell/common-data/common-data';
import { getCouponStats } from '@/services/member-service';
import { useRecord } from '@/utils/hooks/use-record';

/** How many coupons the user can use, counted anew each time the screen shows. */
export function useCouponCount() {
  const { user } = useCommonData();
  const owner = user?.id ? { ownerId: user.id, ownerType: 'USER' as const } : undefined;
  const { answer } = useRecord(getCouponStats, owner, { isOnShow: true });
  return answer?.availableQty ?? 0;
}

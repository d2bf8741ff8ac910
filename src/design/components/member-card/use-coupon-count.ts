import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useFocus } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { getCouponStats } from '@/services/member-service';

/** How many coupons the user can use, counted anew each time the screen shows. */
export function useCouponCount() {
  const { user } = useCommonData();
  const [count, setCount] = useState(0);
  useFocus(() => {
    if (!user?.id) return;
    getCouponStats({ ownerId: user.id, ownerType: 'USER' })
      .then(answer => setCount(answer?.availableQty ?? 0))
      .catch(ignoreRequestError);
  });
  return count;
}

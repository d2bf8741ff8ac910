import type { IntlShape } from '@/i18n/intl';
import { toPoints } from '@/utils/numbers';
import type { ShareRequest } from './share-request';

/** Formats the commission, or returns undefined if it is unknown. Cash is paid in points, 100 per yuan. */
export function formatReward(
  { disType, disItemPrice }: ShareRequest['options'] = {},
  formatMessage: IntlShape['formatMessage'],
) {
  if (disType === 'COUPON') return formatMessage({ id: 'app.share.coupon', defaultMessage: '优惠券' });
  const points = disType === 'CASH' ? toPoints(disItemPrice ?? 0) : disItemPrice;
  if (!points || !disType) return undefined;
  return formatMessage(
    { id: 'distribution.common.integral', defaultMessage: '{distributionReward}积分' },
    { distributionReward: points },
  );
}

/*
 * Shows when a coupon is valid, as a text chosen by `durationTypeDict`: a ready text from the
 * data, a number of days after receipt, or a range of dates.
 */
import { Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import type { Coupon } from '@/services/types/coupon';
import { FORMAT } from '@/utils/constants/formats';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';

export function CouponValidity({ coupon, isLight }: { coupon: Coupon; isLight?: boolean }) {
  const { formatMessage } = useIntl();
  const { durationTypeDict, validDateDisplay, intervalDays, validDays, startTime, endTime } = coupon;
  // The coupon's own dates win; `startTime` and `endTime` step in only where those are undefined.
  const { couponStartDate = startTime, couponEndDate = endTime } = coupon;
  const at = (time?: number | string) => formatDate(momentOf(time), 'custom', FORMAT.mDate);

  function words() {
    // The order matters: after this and the next check only `FIXDAY` is left, which ignores the
    // dates.
    if (durationTypeDict === 'FIXMONTH') return validDateDisplay;
    if (durationTypeDict !== 'FIXDAY')
      return couponStartDate || couponEndDate
        ? formatMessage(
            { id: 'flights.coupon.validity', defaultMessage: '{start}～{end}' },
            { start: at(couponStartDate), end: at(couponEndDate) },
          )
        : undefined;
    // Only an exact 0 promises immediate validity. With `validDays` 7 the text then says so and
    // adds expiry after 7 days; an undefined interval mentions just the expiry.
    return intervalDays === 0
      ? formatMessage(
          {
            id: 'common.couponItem.validDays.intervalDaysZero',
            defaultMessage: '领取后立即生效，领取{validDays}天后过期',
          },
          { validDays },
        )
      : formatMessage(
          { id: 'common.couponItem.validDays', defaultMessage: '领取{validDays}天后过期' },
          { validDays },
        );
  }
  return (
    <Text numberOfLines={2} style={[styles.validity, isLight && styles.light]}>
      {words()}
    </Text>
  );
}

const styles = createStyle({
  validity: { text: 'tiny', marginTop: 4, paddingHorizontal: 12 },
  light: { color: '$white' },
});

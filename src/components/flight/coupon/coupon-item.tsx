import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { momentOf, now } from '@/platform/china-time';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { DAY } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { CouponTicket } from '../../coupon/coupon-ticket';
import { CouponValue } from '../../coupon/coupon-value';
import { NotesStrip } from '../../coupon/notes-strip';

interface CouponItemProps {
  data: FlightOrderCoupon;
  /** In a refund a coupon for one lowers the fee. */
  isRefund?: boolean;
  /** Stands over the right end of the ticket. */
  children?: ReactNode;
}

const DEAD = ['USE', 'INVALID', 'FREEZE'];

/** A day without an hour lasts to its end. */
const toEnd = (endTime: number | string) => momentOf(endTime) + (String(endTime).length > 10 ? 0 : DAY);
const isExpired = (endTime?: number | string) => !!endTime && toEnd(endTime) <= now();
const timeText = (time?: number | string) => formatDate(time) || time;

/** A coupon for a ticket or its extras, with notes to unfold. */
export const CouponItem = memo(function CouponItem({ data, isRefund, children }: CouponItemProps) {
  const { formatMessage } = useIntl();
  const { id, couponName, couponOwnerStatus = '', productType, discount, startTime, endTime, notes } = data;
  const isRate = discount?.discountMethodDict === 'DISCOUNT';
  return (
    <View>
      <CouponTicket
        kind={{ productType }}
        number={id}
        isMuted={isExpired(endTime) || DEAD.includes(couponOwnerStatus)}
        stub={children}
      >
        <CouponValue
          value={discount?.discountValue?.fee ?? 0}
          isRate={isRate}
          isForRefund={isRate && isRefund && productType === 'RETURN_TICKET'}
          fee={discount?.discountThresholds?.[0]?.thresholdValue ?? 0}
        />
        <Text numberOfLines={2} style={styles.validity}>
          {formatMessage(
            { id: 'flights.coupon.validity', defaultMessage: '{start}～{end}' },
            { start: timeText(startTime), end: timeText(endTime) },
          )}
        </Text>
      </CouponTicket>
      <NotesStrip name={couponName} notes={notes} />
    </View>
  );
});

const styles = createStyle({
  validity: { text: 'tiny', marginTop: 4, paddingHorizontal: 12 },
});

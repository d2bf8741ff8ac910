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
  /** The coupon reduces the fee of a refund. */
  isRefund?: boolean;
  /** Over the right end of the ticket. */
  children?: ReactNode;
}

const UNUSABLE = ['USE', 'INVALID', 'FREEZE'];

/** An end without a time means the end of that day. */
const endOf = (endTime: number | string) => momentOf(endTime) + (String(endTime).length > 10 ? 0 : DAY);
const isExpired = (endTime?: number | string) => !!endTime && endOf(endTime) <= now();
const timeText = (time?: number | string) => formatDate(time) || time;

/** Coupon for a ticket or its extras, with expandable notes. */
export const CouponItem = memo(function CouponItem({ data, isRefund, children }: CouponItemProps) {
  const { formatMessage } = useIntl();
  const { id, couponName, couponOwnerStatus = '', productType, discount, startTime, endTime, notes } = data;
  const isRate = discount?.discountMethodDict === 'DISCOUNT';
  return (
    <View>
      <CouponTicket
        kind={{ productType }}
        number={id}
        isMuted={isExpired(endTime) || UNUSABLE.includes(couponOwnerStatus)}
        stub={children}
      >
        <CouponValue
          value={discount?.discountValue?.fee ?? 0}
          isRate={isRate}
          isForRefund={isRate && isRefund && productType === 'RETURN_TICKET'}
          fee={discount?.discountThresholds?.[0]?.thresholdValue ?? 0}
        />
        {startTime || endTime ? (
          <Text numberOfLines={2} style={styles.validity}>
            {formatMessage(
              { id: 'flights.coupon.validity', defaultMessage: '{start}～{end}' },
              { start: timeText(startTime), end: timeText(endTime) },
            )}
          </Text>
        ) : null}
      </CouponTicket>
      <NotesStrip name={couponName} notes={notes} />
    </View>
  );
});

const styles = createStyle({
  validity: { text: 'tiny', marginTop: 4, paddingHorizontal: 12 },
});

import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import { memo, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { CouponStrip, CouponTicket } from '@/components/coupon/coupon-ticket';
import { CouponValue } from '@/components/coupon/coupon-value';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createStyle } from '@/utils/theme';

interface CouponItemProps {
  data: FlightOrderCoupon;
  /** In a refund a coupon for one lowers the fee. */
  isRefund?: boolean;
  /** Stands over the right end of the ticket. */
  children?: ReactNode;
}

const DEAD = ['USE', 'INVALID', 'FREEZE'];

const DAY = /^\d{4}-\d\d-\d\d$/;
/** Milliseconds. A day without an hour lasts to its end. */
const toEnd = (endTime: string) =>
  Number(endTime) || addDays(parseISO(endTime), DAY.test(endTime) ? 1 : 0).getTime();
const isExpired = (endTime?: string) => !!endTime && toEnd(endTime) <= Date.now();

/** A coupon for a ticket or its extras, with notes to unfold. */
export const CouponItem = memo(function CouponItem({ data, isRefund, children }: CouponItemProps) {
  const { formatMessage } = useIntl();
  const [isUnfolded, setIsUnfolded] = useState(false);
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
          value={Number(discount?.discountValue?.fee ?? 0)}
          isRate={isRate}
          isForRefund={isRate && isRefund && productType === 'RETURN_TICKET'}
          fee={Number(discount?.discountThresholds?.[0]?.thresholdValue ?? 0)}
        />
        <Text numberOfLines={2} style={styles.validity}>
          {formatMessage(
            { id: 'flights.coupon.validity', defaultMessage: '{start}～{end}' },
            { start: startTime, end: endTime },
          )}
        </Text>
      </CouponTicket>
      <CouponStrip
        name={couponName}
        end={
          <IconButton
            icon={isUnfolded ? 'icon-up' : 'icon-down'}
            label={
              isUnfolded
                ? formatMessage({ id: 'flights.coupon.fold', defaultMessage: '收起说明' })
                : formatMessage({ id: 'flights.coupon.unfold', defaultMessage: '展开说明' })
            }
            size={12}
            onPress={() => setIsUnfolded(!isUnfolded)}
            style={styles.arrow}
            iconStyle={styles.arrowIcon}
          />
        }
      >
        {isUnfolded && notes ? (
          <Text numberOfLines={20} style={styles.notes}>
            {notes}
          </Text>
        ) : null}
      </CouponStrip>
    </View>
  );
});

const styles = createStyle({
  validity: { text: 'tiny', marginTop: 4, paddingHorizontal: 12 },
  notes: { text: 'note', marginBottom: 4 },
  // Reaches the card's edge.
  arrow: { width: 44, height: 24, marginRight: -12 },
  arrowIcon: { color: '$couponText' },
});

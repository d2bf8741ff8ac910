import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import { memo, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { useIntl } from '@/i18n/intl';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import type { CodeTable } from '@/utils/constants/code-table';
import { createStyle } from '@/utils/theme';
import { LeftItem } from './left-item';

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
  const { id, couponName, couponOwnerStatus = '', productType, startTime, endTime, notes } = data;
  const isMuted = isExpired(endTime) || DEAD.includes(couponOwnerStatus);
  const kinds: CodeTable = {
    PLANE_TICKET: formatMessage({ id: 'flights.coupon.ticket', defaultMessage: '机票券' }),
    MEALS: formatMessage({ id: 'flights.coupon.meals', defaultMessage: '餐食' }),
    CHECK_BAGGAGE: formatMessage({ id: 'flights.coupon.baggage', defaultMessage: '托运行李' }),
    HAND_BAGGAGE: formatMessage({ id: 'flights.coupon.handBaggage', defaultMessage: '手提行李' }),
    UPGRADE: formatMessage({ id: 'flights.coupon.upgrade', defaultMessage: '升舱' }),
    RETURN_TICKET: formatMessage({ id: 'flights.coupon.refund', defaultMessage: '退票券' }),
    GATE_UPGRADE: formatMessage({ id: 'flights.coupon.gateUpgrade', defaultMessage: '登机口升舱券' }),
    UPGRADE_CLASS: formatMessage({ id: 'flights.coupon.chanceUpgrade', defaultMessage: '机会升舱券' }),
  };
  return (
    <View>
      <CommonImageBackground
        source={require('@/images/coupon/normal.png')}
        contentFit="fill"
        style={styles.ticket}
      >
        <View style={styles.head}>
          {productType ? (
            <Text style={[styles.tag, isMuted && styles.mutedTag]}>{kinds[productType]}</Text>
          ) : null}
          <Text numberOfLines={1} style={[styles.number, isMuted && styles.mutedNumber]}>
            {id}
          </Text>
        </View>
        <View style={styles.content}>
          <View style={styles.words}>
            <LeftItem data={data} isRefund={isRefund} />
            <Text numberOfLines={2} style={styles.validity}>
              {formatMessage(
                { id: 'flights.coupon.validity', defaultMessage: '{start}～{end}' },
                { start: startTime, end: endTime },
              )}
            </Text>
          </View>
          <View style={styles.end}>{children}</View>
        </View>
      </CommonImageBackground>
      <View style={styles.strip}>
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.name}>
            {couponName}
          </Text>
          {isUnfolded && notes ? (
            <Text numberOfLines={20} style={styles.notes}>
              {notes}
            </Text>
          ) : null}
        </View>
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
      </View>
    </View>
  );
});

const styles = createStyle({
  ticket: { minHeight: 104, paddingBottom: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 20 },
  tag: {
    paddingHorizontal: 8,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    color: '#B8560B',
    fontSize: 11,
    lineHeight: 20,
    backgroundColor: '#FFE2BD',
    overflow: 'hidden',
  },
  mutedTag: { color: '$white', backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  number: { marginLeft: 'auto', paddingRight: 10, color: '#C98A4B', fontSize: 10, lineHeight: 14 },
  mutedNumber: { color: '$colorTextNote' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  validity: { marginTop: 4, paddingHorizontal: 12, color: '$colorBtnText', fontSize: 11, lineHeight: 16 },
  // As wide as the picture's stub.
  end: { alignItems: 'center', justifyContent: 'center', width: '19%' },
  strip: {
    flexDirection: 'row',
    paddingLeft: 12,
    paddingVertical: 4,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '#FFEBD1',
  },
  name: { text: 'small', lineHeight: 24 },
  notes: { text: 'note', marginBottom: 4 },
  arrow: { width: 44, height: 24 },
  arrowIcon: { color: '#B8560B' },
});

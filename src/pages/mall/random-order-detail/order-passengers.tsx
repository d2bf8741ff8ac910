/*
 * Renders a block for each selected passenger of an order: the identity line, the phone number
 * and, if a coupon id is known, a link to the coupon's page. Certificate and phone numbers are
 * masked here, before they reach the child components. The coupon id comes from the passenger, or
 * else from one id shared by the whole order.
 */
import { Text, View } from 'react-native';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { PassengerLine } from '@/components/travellers/passenger-line';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder } from '@/services/types/trade/orders';
import { hideCertificate, hidePhone } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { PassengerMobile } from '../passenger-mobile';

/** Lists the passengers with the coupons used for them. */
export function OrderPassengers({ order }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  const { selectedPassengers: passengers = [], activityList } = order;
  // Fallback for passengers without their own couponId: the first benefit of the second activity.
  // A gap anywhere in this chain gives undefined, and then those passengers get no coupon link.
  const shared = activityList?.[1]?.benefitInfoList?.[0]?.discountId;
  if (!passengers.length) return null;
  return (
    <Section title={formatMessage({ id: 'flights.passengers.title', defaultMessage: '乘机人' })}>
      {passengers.map((person, index) => {
        const { certificateNo, certificateType, mobile } = person;
        const id = person.couponId || shared;
        // A copy, so that the order keeps the full certificate number. A null from hideCertificate
        // becomes undefined.
        const shown = {
          ...person,
          certificateNo: hideCertificate(certificateNo, certificateType) ?? undefined,
        };
        return (
          <View key={person.passengerInfo?.passengerId ?? index} style={styles.person}>
            <PassengerLine isOrdered tags="none" passenger={shown} />
            <View style={styles.line}>
              <PassengerMobile mobile={hidePhone(mobile)} />
              {id ? (
                <PressArea
                  hitSlop={12}
                  onPress={() => NavigationService.push('CouponDetail', { id })}
                  style={styles.coupon}
                >
                  <Text style={styles.link}>
                    {formatMessage({ id: 'orders.detail.coupon', defaultMessage: '用券详情' })}
                  </Text>
                </PressArea>
              ) : null}
            </View>
          </View>
        );
      })}
      <DashedLine style={styles.end} />
    </Section>
  );
}

/**
 * The auto left margin of coupon takes up the free width of the row, which pushes the link to the
 * right.
 */
const styles = createStyle({
  person: { gap: 4 },
  end: { marginHorizontal: -12, marginBottom: -12 },
  line: { flexDirection: 'row', gap: 12 },
  coupon: { marginLeft: 'auto' },
  link: { text: 'link', size: 'small' },
});

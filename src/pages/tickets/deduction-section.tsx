/*
 * Lists what coupons and points took off the price of an order, and renders nothing if there was
 * no such discount. The deductions come from the payments, while the breakdown by passenger comes
 * from the tickets and journeys. As that breakdown covers the whole order and not one payment, it
 * is attached to a single row, the first one for points.
 */
import { Text, View } from 'react-native';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';
import type { FlightOrder } from '@/services/types/flight/orders';
import { ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { createStyle, themes } from '@/utils/theme';
import { routeOf } from './fare-lines';
import { journeysOf } from './journeys';
import { deductedYuan, deductionsOf, getPointUses, type PointUse } from './order-amounts';

/** The discounts by coupons and points, including those on extras bought later. */
export function DeductionSection({ order }: { order: FlightOrder }) {
  const { formatMessage, getCurrency } = useIntl();
  const { orderPayInfos = [], passengers = [] } = order;
  // One payment can contribute several deductions or none, and flatMap joins them into one list in
  // the order of the payments.
  const deductions = orderPayInfos.flatMap(deductionsOf);
  // Leaves before an empty section is drawn. The hook has to stay above this line, because React
  // needs the same hooks on each render.
  if (!deductions.length) return null;

  // Minus and currency form one sign, such as －¥, which FormatFee gets in place of its own.
  const minus = formatMessage(
    { id: 'tickets.deductions.minus', defaultMessage: '－{sign}' },
    { sign: getCurrency() },
  );
  // With a coupon, points and points again, this is 1, so the breakdown follows the second row and
  // isn't repeated after the third. Without points it is -1, which no index equals.
  const firstPoints = deductions.findIndex(({ payType }) => payType === 'point');
  return (
    <Section>
      {deductions.map((deduction, index) => (
        <View key={index} style={styles.deduction}>
          <View style={styles.line}>
            <Text style={styles.name}>
              {deduction.payType === 'point'
                ? formatMessage(
                    { id: 'tickets.deductions.points', defaultMessage: '积分抵扣（共抵扣{points}）' },
                    { points: deduction.payPrice },
                  )
                : formatMessage({ id: 'tickets.deductions.coupon', defaultMessage: '优惠券' })}
            </Text>
            <FormatFee fee={deductedYuan(deduction)} sign={minus} padFloat={false} style={styles.value} />
          </View>
          {index === firstPoints
            ? getPointUses(passengers, journeysOf(order)).map(({ passengerInfo, uses }) => (
                <View key={passengerInfo.passengerId} style={styles.passenger}>
                  <Text style={styles.passengerName}>{passengerNameOf(passengerInfo)}</Text>
                  {uses.map((use, place) => (
                    <View key={place} style={styles.line}>
                      <UseText {...use} />
                      <FormatFee
                        fee={use.value}
                        sign={minus}
                        size={12}
                        padFloat={false}
                        color={themes.$lightGray}
                        style={styles.value}
                      />
                    </View>
                  ))}
                </View>
              ))
            : null}
        </View>
      ))}
    </Section>
  );
}

/**
 * A use without a productType is the ticket itself. A use without a journey leaves the flight
 * blank, and a type that the map doesn't know leaves the product blank.
 */
function UseText({ journey, productType, point }: PointUse) {
  const { formatMessage } = useIntl();
  return (
    <Text style={styles.use}>
      {formatMessage(
        { id: 'tickets.deductions.use', defaultMessage: '{flight} {product}（抵扣{point}）' },
        {
          flight: journey ? routeOf(journey) : '',
          product: productType
            ? ORDER_ANCL_PRODUCT_MAP[productType]?.()
            : formatMessage({ id: 'tickets.fare.price', defaultMessage: '机票' }),
          point,
        },
      )}
    </Text>
  );
}

const styles = createStyle({
  deduction: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  name: { text: 'body', flexShrink: 1 },
  value: { flexShrink: 0 },
  passenger: { gap: 4 },
  passengerName: { text: 'small', color: '$primaryColor' },
  use: { text: 'hint', flexShrink: 1 },
});

import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { translate } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { AnclOrder, AnclOrderLine, AnclProductStatus } from '@/services/types/flight/orders';
import {
  ANCL_TYPE,
  ORDER_ANCL_PRODUCT_MAP,
  ORDER_ANCL_PRODUCT_STATUS_MAP,
} from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';
import { isUpgrade, OrderAnclActions } from './order-ancl-actions';
import { FlightLines, OrderCard, OrderPrice, toMoment } from './order-card';

interface OrderAnclItemProps {
  order: AnclOrder;
  /** Loads the list anew. */
  refreshData: () => void;
}

const TIME_TO_PAY = 30 * 60_000;

/** An order of extras in a list. */
export function OrderAnclItem({ order, refreshData }: OrderAnclItemProps) {
  const { orderNo, anclOrderId, orderSalePrice, createTime, anclProducts = [] } = order;
  const [first] = anclProducts;
  const status = statusOf(anclProducts);
  const bookedAt = toMoment(createTime);
  const { flightNo, orgCityName, dstCityName, departureTime, arrivalTime } = first?.journey ?? {};

  return (
    <OrderCard
      tag={
        isUpgrade(first?.productType)
          ? translate('tickets.extra.upgrade', '升舱')
          : ORDER_ANCL_PRODUCT_MAP[first?.productType ?? '']?.()
      }
      number={translate('tickets.order.number', '订单号：{number}', { number: anclOrderId })}
      status={status}
      statusText={status && ORDER_ANCL_PRODUCT_STATUS_MAP[status]?.()}
      payBefore={bookedAt && bookedAt + TIME_TO_PAY}
      onTimeUp={refreshData}
      onPress={() =>
        NavigationService.navigate('OrderAnclDetail', { orderNo, anclOrderId, from: 'orderList' })
      }
      buttons={
        <OrderAnclActions order={order} orderStatus={first?.anclProductStatus} refresh={refreshData} />
      }
    >
      {anclProducts.map(line => (
        <View key={line.anclProductNo} style={styles.line}>
          <Text style={styles.name}>{nameOf(line)}</Text>
          <FormatFee fee={line.salePrice ?? 0} size={14} color="#222222" />
          <Text style={styles.count}>x{quantityOf(line)}</Text>
        </View>
      ))}
      {flightNo ? (
        <FlightLines
          isMinor
          flightNo={flightNo}
          from={orgCityName}
          to={dstCityName}
          departTime={departureTime}
          arrivalTime={arrivalTime}
        />
      ) : null}
      <OrderPrice price={orderSalePrice} />
    </OrderCard>
  );
}

/** An order of which a part was given back says so. */
function statusOf(lines: AnclOrderLine[]): AnclProductStatus | undefined {
  const states = lines.map(({ anclProductStatus }) => anclProductStatus);
  return states.includes('TICKETED') && states.includes('REFUND') ? 'PARTCHANGED' : states[0];
}

const nameOf = ({ productType = '', productName }: AnclOrderLine) =>
  isUpgrade(productType) ? `${ORDER_ANCL_PRODUCT_MAP[productType]?.()}-${productName}` : productName;

/** Baggage that is sold by weight is counted in kilograms. */
function quantityOf({ productType, productCount = 0, productSpecification = '{}' }: AnclOrderLine) {
  if (productType !== ANCL_TYPE.XL) return productCount;
  try {
    const { bagUnit, totalWeight = 1 } = JSON.parse(productSpecification) ?? {};
    return bagUnit === 'KG' ? `${productCount * totalWeight}KG` : productCount;
  } catch {
    return productCount;
  }
}

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  name: { flex: 1, color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
  count: { color: '$lightGray', fontSize: 12 },
});

import { Text, View } from 'react-native';
import { translate } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { AnclOrder, AnclOrderLine } from '@/services/types/flight/orders';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { specificationOf } from '../extras/baggage-offer';
import { FormatFee } from '../price/format-fee';
import { isUpgrade, nameOfExtra, payBeforeOf, statusOfExtras } from './extras-order';
import { OrderAnclActions } from './order-ancl-actions';
import { FlightLines, OrderCard, OrderPrice } from './order-card';
import { EXTRA_STATES } from './ticket-states';

interface OrderAnclItemProps {
  order: AnclOrder;
  refreshData: () => void;
}

/** Card of an order of extras in a list. */
export function OrderAnclItem({ order, refreshData }: OrderAnclItemProps) {
  const { orderNo, anclOrderId, orderSalePrice, createTime, anclProducts = [] } = order;
  const [first] = anclProducts;
  const status = statusOfExtras(anclProducts.map(({ anclProductStatus }) => anclProductStatus));
  const { flightNo, orgCityName, dstCityName, departureTime, arrivalTime } = first?.journey ?? {};

  return (
    <OrderCard
      tag={
        isUpgrade(first?.productType)
          ? translate('tickets.extra.upgrade', '升舱')
          : ORDER_ANCL_PRODUCT_MAP[first?.productType ?? '']?.()
      }
      number={translate('tickets.order.number', '订单号：{number}', { number: anclOrderId })}
      state={EXTRA_STATES[status ?? '']}
      payBefore={status === 'BOOKED' ? payBeforeOf(createTime) : undefined}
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
          <Text style={styles.name}>{nameOfExtra(line)}</Text>
          <FormatFee fee={line.salePrice ?? 0} bold />
          <Text style={styles.count}>x{quantityOf(line)}</Text>
        </View>
      ))}
      {flightNo ? (
        <FlightLines
          isSecondary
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

/** Returns the quantity, in kilograms for baggage that is sold by weight. */
function quantityOf({ productType, productCount = 0, productSpecification }: AnclOrderLine) {
  const { bagUnit, totalWeight = 1 } = specificationOf({ productSpecification });
  return productType === ANCL_TYPE.XL && bagUnit === 'KG'
    ? `${getPrecision(productCount * totalWeight)}KG`
    : productCount;
}

const styles = createStyle({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  name: { text: 'title', flex: 1 },
  count: { text: 'hint' },
});

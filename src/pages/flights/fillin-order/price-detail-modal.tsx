/*
 * Breaks the price of a booking down into a sheet: one group per flight, one for insurance and one
 * for the other services. The flight groups multiply each leg's fares by the number of passengers
 * per fare type, counted once for all legs. The extras are flattened into one list and then split
 * by product type, insurance by product and the services as one sum per type. Insurance and
 * services disappear when they cost nothing. The component keeps no state: visibility and the
 * footer come from the caller.
 */
import type { ReactNode } from 'react';
import { sumExtras } from '@/components/extras/chosen-extras';
import type { FillinOrder } from '@/components/flight/booking-records';
import { Fact } from '@/components/page/section';
import { type IntlShape, useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import type { ExtraType } from '@/services/types/codes';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import type { FlightBrand, PassengerFareType, TicketType } from '@/services/types/flight/search';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { PriceGroup, PriceSheet } from '../price-sheet';
import {
  countPassengers,
  extrasOf,
  FARE_TYPES,
  getFareTotal,
  type PassengerCounts,
  type PricedLeg,
  pricesOf,
} from './booking-price';

interface PriceDetailModalProps {
  visible: boolean;
  onClose: () => void;
  legs: PricedLeg[];
  order: FillinOrder;
  ticketType?: TicketType;
  /** The bar with the total and the button. */
  footer: ReactNode;
}

/** The parts of a booking's price. */
export function PriceDetailModal({
  visible,
  onClose,
  legs,
  order,
  ticketType,
  footer,
}: PriceDetailModalProps) {
  const { formatMessage } = useIntl();
  const sign = formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' });
  // A missing passenger list counts as empty, which leaves the flight groups without passenger
  // rows.
  const counts = countPassengers(order.passengers ?? [], ticketType);
  const extras = extrasOf(order);
  const ofType = (type: ExtraType) => extras.filter(({ productType }) => productType === type);
  // The order of this list is the order on screen. Each type is replaced by its sum, and types
  // without cost drop out: meals for 60, no baggage and a delivery for 30 give two rows and a
  // group sum of 90.
  const services = [
    { type: ANCL_TYPE.CS, name: formatMessage({ id: 'flights.price.meals', defaultMessage: '餐食' }) },
    {
      type: ANCL_TYPE.XL,
      name: formatMessage({ id: 'flights.price.baggage', defaultMessage: '额外托运行李' }),
    },
    {
      type: ANCL_TYPE.XLJS,
      name: formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' }),
    },
    {
      type: ANCL_TYPE.XCDJS,
      name: formatMessage({ id: 'flights.price.itinerary', defaultMessage: '纸质行程单寄送' }),
    },
  ]
    .map(({ type, name }) => ({ name, sum: sumExtras(ofType(type)) }))
    .filter(({ sum }) => sum > 0);
  // Kept as a list and not just summed, because the sheet shows one row per insurance product.
  const insurances = ofType(ANCL_TYPE.BX);
  const insuranceSum = sumExtras(insurances);

  return (
    <PriceSheet
      visible={visible}
      title={formatMessage({ id: 'flights.price.title', defaultMessage: '金额明细' })}
      onClose={onClose}
      footer={footer}
    >
      {legs.map((leg, index) => (
        <BrandItem key={`${leg.journey.flightNo}-${index}`} leg={leg} counts={counts} />
      ))}
      {insuranceSum > 0 ? (
        <PriceGroup
          title={formatMessage({ id: 'flights.price.insurance', defaultMessage: '保险' })}
          sum={yuan(insuranceSum)}
        >
          {groupByProduct(insurances).map(({ productCode, productName = '', salePrice, count }) => (
            <Fact isSmall key={productCode} label={productName}>{`${sign}${salePrice} x ${count}`}</Fact>
          ))}
        </PriceGroup>
      ) : null}
      {services.length > 0 ? (
        <PriceGroup
          title={formatMessage({ id: 'flights.price.services', defaultMessage: '附加服务' })}
          sum={yuan(services.reduce((total, { sum }) => total + sum, 0))}
        >
          {services.map(({ name, sum }) => (
            <Fact isSmall key={name} label={name}>{`${sign}${sum}`}</Fact>
          ))}
        </PriceGroup>
      ) : null}
    </PriceSheet>
  );
}

/**
 * Merges the extras that share a product code and adds up their counts, so the same insurance
 * chosen with counts 1 and 2 becomes one row with count 3. The other fields, including the unit
 * price, come from the first extra of the group, because the merged entry is spread last. A
 * missing count adds 0, and extras without a code share one group. The Map keeps the order in
 * which the products first appear.
 */
function groupByProduct(extras: ChosenExtra[]): ChosenExtra[] {
  const groups = new Map<string | undefined, ChosenExtra>();
  for (const extra of extras) {
    const merged = groups.get(extra.productCode);
    groups.set(extra.productCode, { ...extra, ...merged, count: (merged?.count ?? 0) + (extra.count ?? 0) });
  }
  return [...groups.values()];
}

/**
 * The meal has to be a sub-product of a 'DB' package. A meal directly among the package products
 * does not count.
 */
const hasMeal = ({ packageProducts = [] }: FlightBrand) =>
  packageProducts.some(
    ({ productType, subProducts = [] }) =>
      productType === 'DB' && subProducts.some(({ productType: type }) => type === ANCL_TYPE.CS),
  );

/** The passenger type, with a note if the fare includes a meal. */
function fareLabel(type: PassengerFareType, withMeal: boolean, { formatMessage }: IntlShape) {
  const name = passengerTypes[type]?.() ?? '';
  // Returned before the meal check, so this fare type never carries the meal note.
  if (type === 'GMJC')
    return formatMessage({ id: 'flights.price.disabledService', defaultMessage: '军警残机票' });
  // Infants get no meal note even if the fare includes a meal.
  return withMeal && type !== 'INF'
    ? formatMessage({ id: 'flights.price.withMeal', defaultMessage: '{name}(含餐食)' }, { name })
    : name;
}

/** A flight, with its price per passenger type. */
function BrandItem({ leg: { journey, fare }, counts }: { leg: PricedLeg; counts: PassengerCounts }) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const sign = formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' });
  const prices = pricesOf(fare);
  // A type needs both a passenger in the party and a price in the fare to get a row. FARE_TYPES
  // sets the order of the rows.
  const present = FARE_TYPES.filter(type => counts[type] > 0 && prices.has(type));
  // Latin words need a space between them.
  const gap = intl.locale === 'zh-CN' ? '' : ' ';
  const place = ({ cityName = '', airportName = '' }) => cityName + gap + airportName;
  // Lists one surcharge per passenger type and skips types that do not pay it. Amounts are per
  // person and not multiplied: a tax of 50 for two passengers of a type reads "￥50 x2" followed by
  // the name of the type.
  const shares = (part: 'yq' | 'tax') =>
    present
      .filter(type => (prices.get(type)?.[part] ?? 0) > 0)
      .map(type => `${sign}${prices.get(type)?.[part]} x${counts[type]}${gap}${passengerTypes[type]?.()}`)
      .join(' ');
  // Without a payer the text is empty and its row is left out, whereas the row for the other
  // surcharge appears whenever there is a fare.
  const fund = shares('tax');
  // An undefined total leaves the group with its route but without a sum.
  const total = getFareTotal(fare, counts);
  return (
    <PriceGroup
      title={`${place(journey.orgAirport)} - ${place(journey.dstAirport)}`}
      sum={total === undefined ? undefined : yuan(total)}
    >
      {fare
        ? present.map(type => (
            <Fact
              isSmall
              key={type}
              label={fareLabel(type, hasMeal(fare), intl)}
            >{`${sign}${prices.get(type)?.price} x${counts[type]}`}</Fact>
          ))
        : null}
      {fare ? (
        <Fact
          isSmall
          label={
            fare.isInter
              ? formatMessage({ id: 'flights.price.taxes', defaultMessage: '税费' })
              : formatMessage({ id: 'flights.price.fuel', defaultMessage: '燃油附加费' })
          }
        >
          {shares('yq')}
        </Fact>
      ) : null}
      {fund ? (
        <Fact isSmall label={formatMessage({ id: 'flights.price.fund', defaultMessage: '民航基金' })}>
          {fund}
        </Fact>
      ) : null}
    </PriceGroup>
  );
}

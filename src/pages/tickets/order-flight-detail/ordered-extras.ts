/*
 * Flattens the extras of an order into one list and answers questions about single entries: price,
 * gift, refund, voucher and quantity. Extras found on tickets gain the passenger's name and the
 * departure time of their flight, and the refund rule later depends on that time. The helpers are
 * pure apart from the default clock of `isReturnable`.
 */
import { differenceInHours } from 'date-fns/differenceInHours';
import { specificationOf } from '@/components/extras/baggage-offer';
import { passengerNameOf } from '@/components/flight/passenger-name';
import { REFUND_HOURS } from '@/components/ticket-order/extras-order';
import { chinaDay, momentOf, now } from '@/platform/china-time';
import type { FlightOrder, OrderAnclProduct } from '@/services/types/flight/orders';
import { dayText } from '@/utils/date-texts';
import { getPrecision } from '@/utils/numbers';
import { journeysOf } from '../journeys';

/** An extra with its passenger and flight. Extras of the whole order have neither. */
export interface OrderedExtra extends OrderAnclProduct {
  name?: string;
  departTime?: string;
  /** Undefined if the order has only one flight. */
  flight?: string;
}

export function getOrderedExtras(order: FlightOrder): OrderedExtra[] {
  const { passengers = [], orderAnclProducts = [] } = order;
  const journeys = journeysOf(order);
  const ofTickets = passengers.flatMap(({ passengerInfo, tickets = [] }) =>
    tickets.flatMap(({ flightNo, orderAnclProducts: extras = [] }) => {
      // Matched by flight number and undefined if no journey has it. The extra's own fields are
      // spread last below, so they win over the added ones.
      const departTime = journeys.find(journey => journey.flightNo === flightNo)?.departTime;
      return extras.map(extra => ({
        name: passengerNameOf(passengerInfo),
        departTime,
        flight: journeys.length > 1 ? `${flightNo} ${dayText(departTime)}` : undefined,
        ...extra,
      }));
    }),
  );
  return [...ofTickets, ...orderAnclProducts];
}

/**
 * A missing price or count makes the result 0, which `isGift` reads as free.
 */
export const priceOf = ({ salePrice = 0, count = 0 }: OrderAnclProduct) => salePrice * count;

/**
 * Being free makes only these types a gift. A free meal isn't one, so `isReturnable` has to turn
 * it down by its own price check.
 */
const GIFTS = ['XL', 'MP', 'XXS'];
export const isGift = (extra: OrderAnclProduct) =>
  GIFTS.includes(extra.productType ?? '') && priceOf(extra) === 0;

/** Whether an extra can be refunded on its own. */
export function isReturnable(extra: OrderedExtra, moment = now()): boolean {
  const { status, productType = '', insuranceType, salePrice, departTime } = extra;
  if (status !== 'TICKETED' || isGift(extra)) return false;
  if (productType === 'BX' && insuranceType === 'REFUND') return false;
  if (productType === 'CS' && salePrice === 0) return false;
  const departure = momentOf(departTime);
  // Without a readable departure time no deadline applies, which lets delivery for the whole order
  // be refunded.
  if (Number.isNaN(departure)) return true;
  // This insurance goes by calendar days in China, not by hours: it must be returned before the
  // day of departure begins.
  if (productType === 'BX' && insuranceType === 'ZHX') return chinaDay(departure) > chinaDay(moment);
  // `differenceInHours` drops the fraction, so 12 hours 59 minutes counts as 12 and misses a limit
  // of 13. A type without a limit is compared with negative infinity and passes even after
  // departure.
  return differenceInHours(departure, moment) >= (REFUND_HOURS[productType] ?? Number.NEGATIVE_INFINITY);
}

/**
 * A status outside this list, including a missing one, leaves the voucher available.
 */
const OVER: unknown[] = ['REFUND', 'CANCELLED', 'VOID'];
/** Lounges require a code. */
export const hasVoucher = ({ productType, status }: OrderAnclProduct) =>
  productType === 'XXS' && !OVER.includes(status);

/** Formats the quantity as "x2", or as "40KG" for baggage sold by weight. */
export function quantityOf({ productType, count = 0, productSpecification }: OrderAnclProduct): string {
  const { bagUnit, totalWeight = 0 } = specificationOf({ productSpecification });
  // The weight is per piece: 20 KG with a count of 2 gives "40KG". A weight of 0 or another unit
  // gives "x2".
  return productType === 'XL' && bagUnit === 'KG' && totalWeight > 0
    ? `${getPrecision(totalWeight * count)}KG`
    : `x${count}`;
}

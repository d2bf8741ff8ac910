import { PRODUCT_CLASS } from '../flights/product-seats';
import { charge, type TicketOrder, ticketsOf } from './records';

interface Product {
  /** Number of the product's order. */
  code: string;
  /** Type, such as "LUCKY_BAG" or "FLY_FREELY". */
  productCode?: string;
  /** Booking class. */
  cabin?: string;
  /** Additional price of a seat. */
  fare?: number;
  /** Total that was shown to the buyer. */
  shownTotal?: number;
}

/** Pays the flights with a flight product. Only taxes are left to pay. */
export function payWithProduct(
  order: TicketOrder,
  { code, productCode, cabin = PRODUCT_CLASS, fare = 0, shownTotal }: Product,
): TicketOrder {
  for (const ticket of ticketsOf(order)) {
    ticket.cabinCode = cabin;
    if (ticket.salePrice) ticket.salePrice.price = fare;
  }
  order.orderPayInfos = [];
  charge(order, { itemId: order.itemId }, shownTotal);
  Object.assign(order.itemInfo, {
    orderType: 'BLIND_BOX',
    orderSourceOrderNo: code,
    sourceProductCode: productCode,
    // Only tickets from bags can be changed.
    opChangeType: productCode === 'LUCKY_BAG' ? 1 : undefined,
  });
  order.orderInfo.orderType = 'BLIND_BOX';
  return order;
}

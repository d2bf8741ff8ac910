import { OWN_CLASS } from '../flights/product-seats';
import { charge, type TicketOrder, ticketsOf } from './records';

interface Product {
  /** The order of the product. */
  code: string;
  /** What it is, such as "LUCKY_BAG" or "FLY_FREELY". */
  productCode?: string;
  /** The booking class of its seats. */
  cabin?: string;
  /** What a seat costs beside it. */
  fare?: number;
  /** The sum that the buyer was told. */
  told?: number;
}

/** A product was exchanged for the flights. Taxes are left to pay. */
export function payWithProduct(
  order: TicketOrder,
  { code, productCode, cabin = OWN_CLASS, fare = 0, told }: Product,
): TicketOrder {
  for (const ticket of ticketsOf(order)) {
    ticket.cabinCode = cabin;
    if (ticket.salePrice) ticket.salePrice.price = fare;
  }
  order.orderPayInfos = [];
  charge(order, { itemId: order.itemId }, told);
  Object.assign(order.itemInfo, {
    orderType: 'BLIND_BOX',
    orderSourceOrderNo: code,
    sourceProductCode: productCode,
    // Tickets from a bag can be changed, and the app says so.
    opChangeType: productCode === 'LUCKY_BAG' ? 1 : undefined,
  });
  order.orderInfo.orderType = 'BLIND_BOX';
  return order;
}

export interface IdTypeDictEntry {
  /** Value for `idType`, such as "NI". */
  dictValue: string;
  dictLabel: string;
}

/** Issued, voided, in progress, failed. */
export type InvoiceStatus = '0' | '1' | '2' | '3';

/** Type of the buyer on a document. */
export const BuyerType = { business: 0, government: 1, person: 2, other: 3 } as const;
export type BuyerKind = keyof typeof BuyerType;

export interface BuyerInfo {
  buyerType: (typeof BuyerType)[BuyerKind];
  buyerName?: string;
  /** Tax number. */
  buyerId?: string;
}

/** Electronic itinerary of a ticket, which serves as its invoice. */
export interface InvoiceInfo extends BuyerInfo {
  ticketNo: string;
  invoiceNo: string;
  passengerName: string;
  passengerIdno: string;
  /** Displayed and sent back unchanged. */
  totalPrice: number | string;
  status: InvoiceStatus;
  receiveEmail: string;
  /** Whether it can be resent, and voided or reissued. Null if that isn't applicable. */
  canReSend?: boolean | null;
  canRedPush?: boolean | null;
}

/** A ticket without a document yet. */
export interface PendingTicket {
  orderNo: string;
  flightNo: string;
  depAirportInfo: { airportName: string };
  arrAirportInfo: { airportName: string };
  createTime: string;
  passengerName: string;
  ticketNo: string;
  price: number;
  /** Number and type of the passenger's ID document. */
  docId: string;
  docType: string;
}

export interface TicketHolder {
  ticketNo: string;
  passengerIdno: string;
  idType: string;
}

/** Ticket data on a document. */
export interface TicketInfoVO {
  ticketNo: string;
  passengerName: string;
  passengerIdNo: string;
  fare?: number;
  tax?: number;
  flights?: {
    orgAirportName: string;
    dstAirportName: string;
    flightNo: string;
    cabinClass: string;
    departureDate: string;
    departureTime: string;
  }[];
}

interface Delivery {
  email: string;
}

interface DocumentNumber {
  ticketNo: string;
  invoiceNo: string;
}

export interface IssueRequest extends TicketHolder {
  totalPrice?: number;
  passengerName: string;
  buyerInfo: BuyerInfo;
  distribute: Delivery;
}

export interface ResendRequest extends DocumentNumber {
  distribute: Delivery;
}

export type VoidRequest = DocumentNumber;

export interface ReissueRequest extends DocumentNumber {
  totalPrice: number | string;
  newDistribute: Delivery;
  newBuyerInfo: BuyerInfo;
}

export interface IdTypeDictEntry {
  /** As `idType` names it: "NI". */
  dictValue: string;
  dictLabel: string;
}

/** Issued, voided, being issued, failed. */
export type InvoiceStatus = '0' | '1' | '2' | '3';

/** Whom a document is made out to. The personal title is 2, not 0. */
export const BuyerType = { business: 0, government: 1, person: 2, other: 3 } as const;
export type BuyerKind = keyof typeof BuyerType;

export interface BuyerInfo {
  buyerType: (typeof BuyerType)[BuyerKind];
  buyerName?: string;
  /** The taxpayer's number. */
  buyerId?: string;
}

/** The electronic itinerary of one ticket, with which its price is claimed back. */
export interface InvoiceInfo extends BuyerInfo {
  ticketNo: string;
  invoiceNo: string;
  passengerName: string;
  passengerIdno: string;
  /** Shown and sent back as it came. */
  totalPrice: number | string;
  status: InvoiceStatus;
  receiveEmail: string;
  /** Whether it can be sent again, and whether voided or reissued. Missing where that is no question at all. */
  canReSend?: boolean | null;
  canRedPush?: boolean | null;
}

/** A ticket that waits for its document. */
export interface PendingTicket {
  orderNo: string;
  flightNo: string;
  depAirportInfo: { airportName: string };
  arrAirportInfo: { airportName: string };
  createTime: string;
  passengerName: string;
  ticketNo: string;
  price: number;
  /** Number and type of the passenger's certificate. */
  docId: string;
  docType: string;
}

export interface TicketHolder {
  ticketNo: string;
  passengerIdno: string;
  idType: string;
}

/** What a document says of its ticket. */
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

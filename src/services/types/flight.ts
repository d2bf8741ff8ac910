/** The flight back end's answer. Nothing found is a success without `resultData`. */
export interface FlightReply<Data = unknown> {
  /** 200 on success. */
  resultCode: number;
  resultData?: Data;
  pageInfo?: { totalCount?: number };
  /** Can be shown to the user. */
  msg?: string;
  error?: unknown;
}

export interface FlightCity {
  cityCode: string;
  cityCName?: string;
  cityPinyin?: string;
  /** The first letters of the romanised name. */
  cityJianpin?: string;
  countryCode?: string;
  countryCName?: string;
}

export interface Airport {
  airportCode: string;
  airportName?: string;
  airportNameShort?: string;
  cityCode?: string;
  cityName?: string;
  cityPinyin?: string;
  cityJianpin?: string;
  countryCode?: string;
  countryName?: string;
}

export interface AreaQuery {
  countryCode?: string;
  shipFlag?: boolean;
  hotFlag?: boolean;
}

/** Dates are "yyyy-MM-dd". */
export interface PriceCalendarQuery {
  startDate: string;
  endDate: string;
  tripType: 'OW';
  org: FlightCity;
  dst: FlightCity;
  /** "I" for a flight from or to another country. */
  flyType?: 'I';
  ticketType?: string;
  promoCodes?: string[];
}

export interface PriceCalendarDay {
  depDate: string;
  minPrice?: number;
}

/** Names one flight of a search answer. */
export interface FlightKey {
  shoppingKey?: string;
  flightInfoKey?: string;
}

export interface FlightDetailQuery extends FlightKey {
  /** The return flight. */
  back?: boolean;
  ticketType?: string;
  blindBox?: boolean;
  promoCodes?: string[];
  cabin?: string;
}

export interface CabinPriceQuery extends FlightKey {
  flightNo?: string;
  onlyPrice?: boolean;
  cabinClass?: string;
  goPricePointUUID?: string;
  /** The fields from here on belong to a reschedule. */
  change?: boolean;
  orderNo?: string;
  passengerIds?: (number | string)[];
  flightId?: number | string;
  passive?: boolean;
}

export interface SeatMapQuery extends FlightKey {
  flightNo?: string;
  cabinClass?: string;
  pricePointUUID?: string;
}

export interface FareCheck {
  shoppingKey?: string;
  goPriceInfo: unknown;
  backPriceInfo?: unknown;
}

/** Who may buy a fare. */
export interface SaleRule {
  saleAgeRuleList?: unknown[];
  saleUserRule?: unknown;
}

export interface BookedOrder {
  orderNo?: string;
  itemId?: number | string;
  totalPrice?: number;
  /** Until when the order has to be paid. */
  payValidityTime?: number | string;
}

export interface OrderNumber {
  orderNo: string;
}

export interface FlightOrder {
  orderInfo?: { orderNo?: string };
  orderPayInfos?: TktOrderPayInfo[];
}

export interface TktOrderPayInfo {
  payOrderNo?: string;
  /** "0" is pending, "1" paid. */
  payStatus?: string;
  payTime?: number | string;
  payPrice?: number;
  payDetails?: { payType?: string }[];
}

export interface PointOffer {
  availableAmt?: number;
  usePointAmt?: number;
  pointDiscountAmt?: number;
}

export interface PayWays {
  channelList?: { paychannel?: string; payway?: string }[];
}

export interface OrderPayment {
  orderId: string;
  payway: string;
  payChannel: string;
  amount: number;
  /** The amount without the discount. */
  cash: number;
  couponIds?: (number | string)[];
  point?: number;
  pointPassword?: string;
}

export interface RefundQuery {
  orderNo: string;
  ticketRefundInfos: unknown[];
  /** The airline is the reason. */
  passive?: boolean;
  refundAnclProducts?: unknown[];
}

export interface RefundApplication extends RefundQuery {
  refundCouponInfo?: unknown;
  refundReason?: string;
  /** Addresses of the pictures that prove the reason. */
  refundAnnexs?: string[];
  refundRemark?: string;
  refundTotalMoney?: number;
  contacts?: { name?: string; mobile?: string };
}

/** A ticket of the traveller, found by its number or by a document. */
export interface TripTicket {
  ticketNo: string;
  passengerName?: string;
  passengerType?: string;
  pnrCode?: string;
  fare?: number;
  tax?: number;
  status?: string;
  buyMeal?: boolean;
  mealMessage?: string;
  buyLuggage?: boolean;
  luggageMessage?: string;
  flights?: TripFlight[];
}

export interface TripFlight {
  flightNo?: string;
  /** "OPEN", "OPEN FOR USE", "CHECKED IN" and others. */
  segmentStatus?: string;
  orgAirport?: { airportName?: string; cityName?: string };
  dstAirport?: { airportName?: string; cityName?: string };
  departDate?: string;
  flightTime?: string;
  planeType?: string;
  cabinCode?: string;
  baggagePiece?: number | string;
  baggageWeight?: number | string;
  ckiCounter?: string;
  boardingGate?: string;
  carousel?: string;
}

export interface TripQuery {
  passengerName?: string;
  flightNo?: string;
  ticketNo?: string;
  /** In place of the ticket's number, with the type "NI": an identity card. */
  docID?: string;
  docType?: 'NI';
}

/** An extra on offer: a meal, baggage or an upgrade. */
export interface AnclProduct {
  productCode?: string;
  productName?: string;
  title?: string;
  productType?: string;
  salePrice?: number | string;
  saleUnit?: string;
  /** The most that one passenger may take. */
  saleQuantity?: number;
  productImg?: string;
  productDescH5Title?: string;
  productDescH5Content?: string;
  /** A JSON text that measures baggage. */
  productSpecification?: string;
  promotionCode?: string;
  /** Rights of the member that unlock it. */
  userIdentities?: string[];
  cabinCode?: string;
  /** The flight that it is offered for. */
  flightNo?: string;
  flyDate?: string;
}

/** Extras for a ticket, for flights that are being booked, or for an order. */
export type AnclQuery =
  | { tripTicket: TripTicket; productType?: string }
  | { flightInfos: unknown[] }
  | { orderNo: string; flightIds: (number | string)[]; productType?: string };

export interface AnclOffer {
  flightProducts?: { flightNo?: string; anclProducts?: AnclProduct[] }[];
  orderProducts?: AnclProduct[];
}

export interface AnclBooking {
  passengers?: unknown[];
  orderNo?: string;
  itemId?: number | string;
  totalPrice: number;
  [extra: string]: unknown;
}

export interface BookedAncl {
  orderNo?: string;
  anclOrderId?: number | string;
  flightIds?: (number | string)[];
}

export interface CheckInQuery {
  name: string;
  /** "TN" is a ticket, "NI" an identity card. */
  idType: 'TN' | 'NI';
  idNo: string;
  flightNo?: string;
}

export interface CheckInTicket {
  ticketNo?: string;
  seatNo?: string;
  status?: string;
  canCki?: boolean;
  /** Why there is no check-in. */
  msg?: string;
  ticketPrice?: number;
  flyDate?: string;
  flightInfo?: TripFlight & {
    airlineCode?: string;
    departTime?: string;
    arrivalDate?: string;
    arrivalTime?: string;
  };
}

/** The upgrade's seat map. Ticket number and date are digits only. */
export interface UpgradeSeatMapQuery {
  flightNo: string;
  tktNumber: string;
  deptAptCode: string;
  arvAptCode: string;
  flightDate: string;
  cabinCode: string;
}

export type FlightStatusQuery = { flyDate: string } & (
  | { flightNo: string }
  | { depApt: string; arrApt: string }
);

export interface OperationLog {
  bizId?: string;
  bizCode?: string;
  bizName?: string;
  operatorName?: string;
  request?: string;
  [field: string]: unknown;
}

interface ServicedJourney {
  flightId?: number | string;
  flightNo?: string;
  departTime?: string;
  orgAirport?: { cityName?: string };
  dstAirport?: { cityName?: string };
}

/** A booked order, or a ticket in the same form, that extras can be bought for. */
export interface ServicedOrder {
  passengers?: {
    passengerInfo?: {
      passengerId?: number | string;
      fullname?: string;
      surname?: string;
      givenName?: string;
      type?: string;
    };
    tickets?: { flightNo?: string; status?: string }[];
  }[];
  goJourneys?: ServicedJourney[];
  backJourneys?: ServicedJourney[];
  /** Fields that the booking of extras carries on. */
  extra?: { pnrNo?: string; ticketNo?: string };
}

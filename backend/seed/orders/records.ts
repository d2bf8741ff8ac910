import type { InvoiceTitle, SavedAddress } from '@/services/types/basic';
import type { ApplyType } from '@/services/types/trade/after-sales';
import type { OrderLineCoupon, TradeOrder } from '@/services/types/trade/orders';
import type { OwnedCoupon } from '../mall/coupons';
import type { UnitPrice } from '../mall/pricing';
import type { ShopName } from '../mall/shops';
import { sum } from '../money';
import type { PaidAmounts } from '../paid-amounts';
import type { FlightProduct } from './flight-products';
import type { OwnedCard } from './gift-cards';
import type { Delivery } from './purchase';

/** Orders that were placed and are paid together, one per shop. */
export interface Contract {
  id: number;
  code: string;
  buyerId: number;
  orderedAt: number;
  tradeType?: string;
  isPickedUp: boolean;
  address?: SavedAddress;
  pickupPhone?: string;
  /** Gets an SMS when the balance of a pre-sale is due. */
  presaleMobile?: string;
  /** One bill, or two for deposit and balance. */
  bills: Bill[];
  orders: MallOrder[];
  /** Ids of the used coupons. */
  coupons: number[];
  cards: { id: number; cents: number }[];
  rewards: Reward[];
  /** Refunds so far. */
  returns: Return[];
  /** Id of the group purchase. */
  groupId?: number;
  /** Time when it was closed without payment. */
  closedAt?: number;
}

/** Reward of a campaign. The buyer keeps it as long as the remaining items still qualify. */
export interface Reward {
  skuIds: number[];
  /** Required amount in yuan and number of pieces. */
  fee?: number;
  quantity?: number;
  /** Number of coupons, added after the payment. */
  count: number;
  coupons: OwnedCoupon[];
  /** Variant ids of the gifts. */
  gifts: number[];
  /** Add-ons with their discount per piece, in cents. */
  addOns: { skuId: number; saved: number }[];
}

/** Price and refund of something that was returned. */
export interface Return {
  paid: PaidAmounts;
  refund: PaidAmounts;
}

/** A payment in cents that is due in a certain period. */
export interface Bill {
  payUniqueKey: number;
  paymentOrderId: number;
  cents: number;
  from: number;
  until: number;
  /** Amounts shown to the buyer. */
  shown?: PaidAmounts;
  /** Confirmed by the buyer. */
  isStarted: boolean;
  paidAt?: number;
  channel?: string;
  serialNo?: string;
}

export interface MallOrder {
  id: number;
  code: string;
  contract: Contract;
  shop: ShopName;
  lines: OrderedLine[];
  amounts: Amounts;
  parcels: Parcel[];
  note?: string;
  /** Time slot for pick-up or delivery. */
  slot?: string;
  invoice?: InvoiceTitle;
  /** Extra days for confirming the delivery. */
  postponed: number;
  /** Time of a cancellation after the payment. `refund` is what was returned. */
  cancelledAt?: number;
  refund?: PaidAmounts;
  /** Return cases, newest first. */
  cases: ReverseCase[];
  /** Delivers the replacement of an exchange. */
  isReplacement?: boolean;
  /** The buyer wrote a review. */
  isReviewed?: boolean;
  /** Only for flight products. */
  flight?: FlightProduct;
  /** Additional fields of single orders. */
  more?: Partial<TradeOrder>;
}

export interface OrderedLine {
  id: number;
  skuId: number;
  quantity: number;
  unit: UnitPrice;
  /** Total after discounts. */
  paid: PaidAmounts;
  source: 'NORMAL' | 'GIFT' | 'EXCHANGE';
  /** The distributor who recommended it. */
  distributorId?: number;
  /** Delivered weight, for items sold by weight. */
  deliveredQty?: number;
  /** Part of the previous line. */
  isPart?: boolean;
  /** Out of stock. */
  isMissing?: boolean;
  /** Codes of services and gift cards. */
  codes?: OrderLineCoupon[];
}

export interface Parcel {
  id: number;
  lines: OrderedLine[];
  signedAt?: number;
}

/** In cents. */
export interface Amounts extends Delivery {
  goods: number;
  tax: number;
  points: number;
  shopOff: number;
  shopCouponOff: number;
  platformOff: number;
  platformCouponOff: number;
  pointOff: number;
  cardOff: number;
  /** Amount to pay in money. */
  due: number;
}

/** A refund, return, exchange or cancellation. The seller's part is simulated by time. */
export interface ReverseCase {
  id: number;
  code: string;
  type: ApplyType;
  order: MallOrder;
  lines: ReversedLine[];
  reason?: string;
  remark?: string;
  pictures: string[];
  /** Refunded delivery fee. */
  freight: PaidAmounts;
  /** In cents. */
  fee: number;
  appliedAt: number;
  pace: number;
  /** Rejection after the review ("AUDIT") or the inspection ("QC"). */
  refusal?: { at: 'AUDIT' | 'QC'; chinese: string; english: string };
  withdrawnAt?: number;
  parcel?: ReturnParcel;
  replacement?: MallOrder;
  /** Refund and stock changes were applied. */
  isSettled?: boolean;
  /** Final refund. */
  refund?: PaidAmounts;
  /** Ids of the released coupons. */
  coupons: number[];
}

export interface ReversedLine {
  line: OrderedLine;
  quantity: number;
  /** Price of this quantity. */
  paid: PaidAmounts;
  /** Variant wanted in exchange. */
  wantedId?: number;
  /** Codes that are blocked during the case, with their gift cards. */
  codes?: OrderLineCoupon[];
  cards?: OwnedCard[];
}

export interface ReturnParcel {
  id: number;
  mode: 'SELF_DELIVERY' | 'SF_PICK_UP';
  bookedAt: number;
  leavesAt: number;
  carrier: { name: string };
  number: string;
  /** Time of the courier's pick-up. */
  bookTime?: string;
  address?: SavedAddress;
}

export const isPaid = ({ bills }: Contract) => bills.every(({ paidAt }) => paidAt);

/** Returns the next unpaid bill, if any. */
export const openBill = ({ bills, closedAt }: Contract) =>
  closedAt ? undefined : bills.find(({ paidAt }) => !paidAt);

/** Returns the latest bill that the buyer confirmed. */
export const currentBill = ({ bills }: Contract) => bills.findLast(({ isStarted }) => isStarted);

export const presaleOf = ({ lines: [first] }: MallOrder) =>
  first?.unit.promotion?.playType === 'PRESELL' ? first.unit.promotion : undefined;

const isKept = ({ contract, cancelledAt }: MallOrder) => !contract.closedAt && !cancelledAt;

/** Returns how many pieces of an item the user bought. */
export const boughtOf = (orders: MallOrder[], itemId: number) =>
  sum(
    orders
      .filter(isKept)
      .flatMap(({ lines }) => lines)
      .filter(({ skuId }) => Math.floor(skuId / 100) === itemId)
      .map(({ quantity }) => quantity),
  );

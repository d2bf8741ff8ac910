import type { InvoiceTitle, SavedAddress } from '@/services/types/basic';
import type { ApplyType } from '@/services/types/trade/after-sales';
import type { OrderLineCoupon, TradeOrder } from '@/services/types/trade/orders';
import type { OwnedCoupon } from '../mall/coupons';
import type { UnitPrice } from '../mall/pricing';
import type { ShopName } from '../mall/shops';
import type { Means } from '../means';
import { sum } from '../money';
import type { FlightProduct } from './flight-products';
import type { OwnedCard } from './gift-cards';
import type { Delivery } from './purchase';

/** What was bought at once, and is paid at once: an order for each shop. */
export interface Contract {
  id: number;
  code: string;
  buyerId: number;
  orderedAt: number;
  tradeType?: string;
  isPickedUp: boolean;
  address?: SavedAddress;
  pickupPhone?: string;
  /** Is told when the balance of a pre-sale can be paid. */
  presaleMobile?: string;
  /** One, or that of the deposit and that of the balance. */
  bills: Bill[];
  orders: MallOrder[];
  /** What was used, by id. */
  coupons: number[];
  cards: { id: number; cents: number }[];
  rewards: Reward[];
  /** What has come back so far. */
  returns: Return[];
  /** The buying group that it opened or joined. */
  groupId?: number;
  /** When it ended without the money. */
  closedAt?: number;
}

/** What a campaign gives for a purchase. It is the buyer's as long as so much of these goods is kept. */
export interface Reward {
  skuIds: number[];
  /** In yuan, and in pieces. */
  fee?: number;
  quantity?: number;
  /** How many coupons. They come once it is paid. */
  count: number;
  coupons: OwnedCoupon[];
  /** What came for nothing, by variant. */
  gifts: number[];
  /** Add-ons, with the cents that each piece was cheaper. */
  addOns: { skuId: number; saved: number }[];
}

/** What was paid for something that its buyer has given back, and what came back for it. */
export interface Return {
  paid: Means;
  refund: Means;
}

/** Something to pay, in cents, between two times. */
export interface Bill {
  payUniqueKey: number;
  paymentOrderId: number;
  cents: number;
  from: number;
  until: number;
  /** What the buyer was told that it takes. */
  shown?: Means;
  /** The buyer has confirmed it. */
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
  /** When it is picked up or brought. */
  slot?: string;
  invoice?: InvoiceTitle;
  /** Days by which the buyer has put off the confirmation. */
  postponed: number;
  /** When it ended after the payment, and what came back then. */
  cancelledAt?: number;
  refund?: Means;
  /** What the buyer wanted back, or otherwise. The newest comes first. */
  cases: ReverseCase[];
  /** It brings other goods for those that came back. */
  isReplacement?: boolean;
  /** Its buyer has said how it was. */
  isReviewed?: boolean;
  /** Of a box, a bag or a pass. */
  flight?: FlightProduct;
  /** What only few orders have. */
  more?: Partial<TradeOrder>;
}

export interface OrderedLine {
  id: number;
  skuId: number;
  quantity: number;
  unit: UnitPrice;
  /** For all pieces, after all discounts. */
  paid: Means;
  source: 'NORMAL' | 'GIFT' | 'EXCHANGE';
  /** Who has recommended it, and earns something with it. */
  distributorId?: number;
  /** Of weighed goods. */
  deliveredQty?: number;
  /** It belongs to the line before it. */
  isPart?: boolean;
  /** The seller had none left. */
  isMissing?: boolean;
  /** Of services and gift cards. */
  codes?: OrderLineCoupon[];
}

/** Goods that travel together. */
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
  /** What is left for money. */
  due: number;
}

/** Something that a buyer gives back, exchanges or calls off. The clock plays the seller. */
export interface ReverseCase {
  id: number;
  code: string;
  type: ApplyType;
  order: MallOrder;
  lines: ReversedLine[];
  reason?: string;
  remark?: string;
  pictures: string[];
  /** What was paid for the delivery, if that comes back. */
  freight: Means;
  /** In cents. */
  fee: number;
  appliedAt: number;
  pace: number;
  /** To the application, or to what came back. */
  refusal?: { at: 'AUDIT' | 'QC'; chinese: string; english: string };
  withdrawnAt?: number;
  parcel?: ReturnParcel;
  replacement?: MallOrder;
  /** What it means for money, points and goods is done. */
  isSettled?: boolean;
  /** What comes back for it, once that is final. */
  refund?: Means;
  /** Coupons that came back with it. */
  coupons: number[];
}

export interface ReversedLine {
  line: OrderedLine;
  quantity: number;
  /** For so much of it. */
  paid: Means;
  /** The variant that comes in exchange. */
  wantedId?: number;
  /** Codes that are good for nothing meanwhile, with the gift cards behind them. */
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
  /** Of a courier who comes to the door. */
  bookTime?: string;
  address?: SavedAddress;
}

export const isPaid = ({ bills }: Contract) => bills.every(({ paidAt }) => paidAt);

/** The bill that is to be paid now or later, if any. */
export const openBill = ({ bills, closedAt }: Contract) =>
  closedAt ? undefined : bills.find(({ paidAt }) => !paidAt);

/** The one that the buyer deals with: the balance counts from its confirmation on. */
export const currentBill = ({ bills }: Contract) => bills.findLast(({ isStarted }) => isStarted);

export const presaleOf = ({ lines: [first] }: MallOrder) =>
  first?.unit.promotion?.playType === 'PRESELL' ? first.unit.promotion : undefined;

const isKept = ({ contract, cancelledAt }: MallOrder) => !contract.closedAt && !cancelledAt;

/** How many of an item somebody has bought. */
export const boughtOf = (orders: MallOrder[], itemId: number) =>
  sum(
    orders
      .filter(isKept)
      .flatMap(({ lines }) => lines)
      .filter(({ skuId }) => Math.floor(skuId / 100) === itemId)
      .map(({ quantity }) => quantity),
  );

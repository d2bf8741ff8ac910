import type { TradeOrder } from '@/services/types/trade/orders';
import { createCards, type OwnedCard } from './gift-cards';
import type { Preview } from './previews';
import type { MallOrder } from './records';
import { createFormerOrders, createOrders } from './samples';

/** A refund in money, in cents. */
export interface MoneyBack {
  orderId: number;
  caseId?: number;
  cents: number;
}

export interface OrdersWorld {
  giftCards: OwnedCard[];
  refunds: MoneyBack[];
  /** Codes sold by partners. Each pays for one year of the paid membership. */
  partnerCodes: string[];
}

export interface OrderAccount {
  /** Newest first. */
  mallOrders: MallOrder[];
  /** Orders of the previous sales system. */
  formerOrders: TradeOrder[];
  /** Previewed purchases that weren't ordered. */
  previews: Preview[];
}

export const orders = {
  world: (): OrdersWorld => ({
    giftCards: createCards(),
    refunds: [],
    partnerCodes: ['JD2026PLUS01', 'JD2026PLUS02'],
  }),
  newUser: (): OrderAccount => ({ mallOrders: [], formerOrders: [], previews: [] }),
  lin: () => ({ mallOrders: createOrders(), formerOrders: createFormerOrders() }),
};

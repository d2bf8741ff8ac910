import type { TradeOrder } from '@/services/types/trade/orders';
import { createCards, type OwnedCard } from './gift-cards';
import type { Preview } from './previews';
import type { MallOrder } from './records';
import { createFormerOrders, createOrders } from './samples';

/** Money that went back the way it had come, in cents. */
export interface MoneyBack {
  orderId: number;
  caseId?: number;
  cents: number;
}

export interface OrdersWorld {
  giftCards: OwnedCard[];
  refunds: MoneyBack[];
  /** Codes that partners have sold. Each pays for a year of the paid membership. */
  partnerCodes: string[];
}

export interface OrderAccount {
  /** The newest comes first. */
  mallOrders: MallOrder[];
  /** As the sales system before this one left them. */
  formerOrders: TradeOrder[];
  /** What the buyer was shown and hasn't ordered. */
  previews: Preview[];
}

export const orders = {
  world: (): OrdersWorld => ({
    giftCards: createCards(),
    refunds: [],
    partnerCodes: ['JD2026PLUS01', 'JD2026PLUS02'],
  }),
  newcomer: (): OrderAccount => ({ mallOrders: [], formerOrders: [], previews: [] }),
  lin: () => ({ mallOrders: createOrders(), formerOrders: createFormerOrders() }),
};

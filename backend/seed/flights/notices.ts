/*
 * Holds the fixed texts and passenger limits that the flight search serves next to its fares. The
 * two rule lists are serialised whole, one per language, and joined by bilingual into a single
 * notice, so a reader has to parse content before it can look up a promotion code. SALE_RULES is a
 * plain lookup by brand code and doesn't depend on the notices.
 */
import type { PromoRule, SaleRule } from '@/services/types/flight/search';
import { bilingual } from '../../bilingual';

/** Requirements of restricted offers, with links to meet them. */
const RULES: PromoRule[] = [
  {
    promoCode: 'ZXRZHYJ',
    desc: '认证会员专享价每位会员每年可购买一次，完成会员认证后次日起可预订。',
    url: '/certification/create',
    button: '去认证',
  },
  {
    promoCode: 'PL01,PLN01',
    desc: '该价格仅限PLUS会员本人购买，开通PLUS月卡即可享受。',
    button: '开通月卡',
  },
  {
    promoCode: 'PL12,PLN12,PL13,PLN13',
    desc: '该价格仅限PLUS年卡会员本人购买，开通PLUS年卡即可享受机票折扣与优惠券。',
    button: '开通年卡',
  },
];

/**
 * Must stay in step with RULES, entry by entry. Each list becomes one JSON string, so a code, url
 * or entry left out here isn't filled in from the other list. A promoCode can name several codes
 * joined by commas.
 */
const ENGLISH_RULES: PromoRule[] = [
  {
    promoCode: 'ZXRZHYJ',
    desc: 'Verified members can buy this price once a year, from the day after their identity check.',
    url: '/certification/create',
    button: 'Verify',
  },
  {
    promoCode: 'PL01,PLN01',
    desc: 'This price is for PLUS members who book for themselves. You get it with a monthly card.',
    button: 'Get the monthly card',
  },
  {
    promoCode: 'PL12,PLN12,PL13,PLN13',
    desc: 'This price is for holders of a yearly PLUS card who book for themselves. The card gives you flight discounts and coupons.',
    button: 'Get the yearly card',
  },
];

/** Notices of the flight search by name. Their content is a JSON string. */
export const NOTICES: Record<string, { content?: string }[]> = {
  不可预订反馈: [bilingual({ content: JSON.stringify(RULES) }, { content: JSON.stringify(ENGLISH_RULES) })],
};

/** Passenger restrictions of fares, by brand code. */
export const SALE_RULES: Record<string, SaleRule> = {
  KVV: { saleUserRule: { peopleLimit: 'Y', minPeople: 1, maxPeople: 1, isIncludeSelf: 'Y' } },
  // One or two adults or seniors, without infants.
  KVUHT: {
    saleUserRule: { peopleLimit: 'Y', minPeople: 1, maxPeople: 2, isIncludeSelf: 'N' },
    saleAgeRuleList: [
      { agePeopleRule: 'INCLUDE', minAge: 18, maxAge: 59, minPeople: 1, maxPeople: 2 },
      { ageRule: 'OR', agePeopleRule: 'INCLUDE', minAge: 60, maxAge: 120, minPeople: 1, maxPeople: 2 },
      { ageRule: 'AND', agePeopleRule: 'ALL', minAge: 2, maxAge: 120 },
    ],
  },
};

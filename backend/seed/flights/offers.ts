/*
 * Turns the flat list of a flight's fares into one offer for each promotion code. toOffers finds
 * the codes and splits the fares, toOffer adds the names in both languages, and the caller's
 * canBook decides what is open to the user.
 */
import type { FareJourney, FlightBrand } from '@/services/types/flight/search';
import { bilingual } from '../../bilingual';

interface OfferText {
  name: string;
  tags?: string[];
  english: { name: string; tags?: string[] };
}

const MEMBER_PRICE: OfferText = { name: '会员折扣价', english: { name: 'Member price' } };

const OFFERS: Record<string, OfferText> = {
  '': { name: '普通价格', english: { name: 'Regular price' } },
  PL12: MEMBER_PRICE,
  PLN12: MEMBER_PRICE,
  PL13: { name: '优惠券价', english: { name: 'With coupon' } },
  PL01: { name: '月卡会员价', english: { name: 'Monthly card' } },
  ZXRZHYJ: {
    name: '认证会员专享',
    tags: ['认证会员专享', '仅限本人'],
    english: { name: 'Verified members', tags: ['Verified members', 'For yourself only'] },
  },
  UHT: {
    name: '机酒特惠',
    tags: ['含一晚酒店', '双人入住'],
    english: { name: 'Flight and hotel', tags: ['One night in a hotel', 'For two'] },
  },
};

function toOffer(promoCode: string, brands: FlightBrand[], canBook: boolean): FareJourney {
  // A code without an entry in OFFERS is shown as a member price.
  const { name, tags, english } = OFFERS[promoCode] ?? MEMBER_PRICE;
  return bilingual<FareJourney>(
    { promoCode, promoName: name, canBook, cabinTagList: tags, brands },
    { promoName: english.name, cabinTagList: english.tags },
  );
}

/**
 * Groups the fares of a flight by promotion. Offers for PLUS members are adjacent. Offers that the user can't book
 * are included, with a note on how to qualify.
 */
export function toOffers(brands: FlightBrand[], canBook: (promoCode: string) => boolean): FareJourney[] {
  // Fares without a code share the key '', the regular price. The Set keeps the order of first
  // appearance.
  const codes = [...new Set(brands.map(({ promoCode = '' }) => promoCode))];
  const offers = codes.map(code =>
    toOffer(
      code,
      brands.filter(({ promoCode = '' }) => promoCode === code),
      canBook(code),
    ),
  );
  const plus = offers.filter(({ promoCode }) => promoCode?.startsWith('PL'));
  if (plus.length < 2) return offers;
  // The wrapper copies the first PLUS offer and lists it again inside: '', PL12, PL13 become PL12
  // [PL12, PL13], ''.
  return [{ ...plus[0], journeys: plus }, ...offers.filter(offer => !plus.includes(offer))];
}

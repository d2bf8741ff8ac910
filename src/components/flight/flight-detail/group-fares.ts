import type { MessageDescriptor } from '@/i18n/intl';
import type { FlightBrand } from '@/services/types/flight/search';
import { PLUS_PROMO_CODES_PL01, PLUS_PROMO_CODES_PL12, PLUS_PROMO_CODES_PL13 } from '@/utils/constants/fares';

interface FareGroup {
  heading: MessageDescriptor;
  /** Renders immediately, the other groups after a delay. */
  isFirst?: boolean;
  /** Not only for PLUS members. */
  isForEveryone?: boolean;
  fares: FlightBrand[];
}

const PLUS_GROUPS: { codes: readonly string[]; heading: MessageDescriptor; isFirst?: boolean }[] = [
  {
    codes: PLUS_PROMO_CODES_PL12,
    heading: { id: 'flights.detail.plusDiscount', defaultMessage: 'PLUS会员折扣专享' },
    isFirst: true,
  },
  {
    codes: PLUS_PROMO_CODES_PL13,
    heading: { id: 'flights.detail.plusCoupon', defaultMessage: 'PLUS会员优惠券专享' },
  },
  {
    codes: PLUS_PROMO_CODES_PL01,
    heading: { id: 'flights.detail.plusOnly', defaultMessage: 'PLUS会员专享' },
  },
];

const codeOf = ({ promoCode = '' }: FlightBrand) => promoCode.toUpperCase();

/** Groups fares by their promotion. Leaves out empty groups. */
export function groupFares(fares: FlightBrand[]): FareGroup[] {
  const plus = PLUS_GROUPS.map(({ codes, ...group }) => ({
    ...group,
    fares: fares.filter(fare => codes.includes(codeOf(fare))),
  }));
  const forMembers = new Set(plus.flatMap(group => group.fares));
  const ordinary = {
    heading: { id: 'flights.detail.forOthers', defaultMessage: '为他人购票' } as const,
    isForEveryone: true,
    fares: fares.filter(fare => !forMembers.has(fare)),
  };
  return [...plus, ordinary].filter(group => group.fares.length > 0);
}

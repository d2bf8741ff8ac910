import { type IntlShape, translate } from '@/i18n/intl';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { FlightBrand } from '@/services/types/flight/search';
import { sumYuan } from '@/utils/numbers';
import type { RefundRuleSection } from './service-desc';

type Fare = Partial<FlightBrand>;

/** Pictures for `FlightBrand.rights`, by index. */
export const RIGHTS_PICTURES = [
  require('@/images/seat/beibao.png'),
  require('@/images/seat/shoutixl.png'),
  require('@/images/seat/tuoyunxl.png'),
  require('@/images/seat/xuazuo.png'),
  require('@/images/seat/jifen.png'),
  require('@/images/flight-detail/canshi.png'),
];

/** Whether a meal is free because of the campaign. */
export const isFreeMeal = ({ productType, promotionCode }: AnclProduct) =>
  productType === 'CS' && promotionCode === 'D12';

export const hasFreeMeal = ({ anclProducts = [] }: Fare) => anclProducts.some(isFreeMeal);

const HOTEL_MARK = /UHT|UNHT|DQHT|DQNHT/;
export const isWithHotel = ({ pricePointUUID = '' }: Fare) => HOTEL_MARK.test(pricePointUUID);

interface PricedFare {
  isInter?: boolean;
  price?: number;
  priceIncludeTax?: number;
  salePrices?: { price?: number | string; yq?: number | string; tax?: number | string }[];
}

/** Price to show for a fare. Only international prices include taxes. */
export const offeredPrice = ({ isInter, price, priceIncludeTax }: PricedFare) =>
  isInter ? (priceIncludeTax ?? price) : price;

/** Price to show for a selected fare, as the order charges it for an adult. */
export function shownPrice(fare: PricedFare) {
  const adult = fare.salePrices?.[0];
  if (adult?.price === undefined) return offeredPrice(fare);
  return fare.isInter ? sumYuan(adult.price, adult.yq, adult.tax) : Number(adult.price);
}

export const cheapestOf = <Priced extends Pick<FlightBrand, 'price'>>(fares: Priced[]) =>
  fares.reduce<Priced | undefined>(
    (best, fare) => (best && best.price <= fare.price ? best : fare),
    undefined,
  );

/** Identifies a fare, also after a change of its price. Seat products share one `pricePointUUID`. */
export const fareKeyOf = ({ pricePointUUID, seatProductCode = '' }: Fare) =>
  `${pricePointUUID} ${seatProductCode}`;

export const isSameFare = (one: Fare, other: Fare) => fareKeyOf(one) === fareKeyOf(other);

export const seatsLeft = ({ remaindNum }: Fare, { formatMessage }: IntlShape) =>
  remaindNum === 'A' || Number(remaindNum) === 10
    ? formatMessage({ id: 'flights.fare.plenty', defaultMessage: '座位充足' })
    : formatMessage({ id: 'flights.fare.left', defaultMessage: '剩{count}张' }, { count: remaindNum });

/**
 * Returns the refund and change rules per passenger type. With `isComplete` they include the section for soldiers and
 * police officers even if it is empty.
 */
export function refundRulesOf(fare: Omit<Fare, 'meal'>, { isComplete = false } = {}): RefundRuleSection[] {
  const fees = fare.refundOrChangeTicketRule ?? {};
  const sections = [
    {
      title: translate('flights.fare.rules.adult', '成人票改退签规则'),
      desc: fare.refundRuleText,
      tab: fees.adtRefundOrChangeTicketFeeList ?? [],
    },
    {
      title: translate('flights.fare.rules.child', '儿童票改退签规则'),
      desc: fare.chdRefundRuleText,
      tab: fees.chdRefundOrChangeTicketFeeList ?? [],
    },
    {
      title: translate('flights.fare.rules.infant', '婴儿票改退签规则'),
      desc: fare.infRefundRuleText,
      tab: fees.infRefundOrChangeTicketFeeList ?? [],
    },
  ];
  if (!isComplete && !fare.gmjcRefundRuleText && !fees.gmjcRefundOrChangeTicketFeeList) return sections;
  return [
    ...sections,
    {
      title: translate('flights.fare.rules.disabled', '军警残票改退签规则'),
      desc: fare.gmjcRefundRuleText,
      tab: fees.gmjcRefundOrChangeTicketFeeList ?? [],
    },
  ];
}

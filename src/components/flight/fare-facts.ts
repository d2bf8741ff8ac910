import { type IntlShape, translate } from '@/i18n/intl';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import type { FlightBrand } from '@/services/types/flight/search';
import { sumYuan } from '@/utils/numbers';
import type { RefundRuleSection } from './service-desc';

type Fare = Partial<FlightBrand>;

/** The pictures of a fare's rights, by their places in `rights`. */
export const RIGHTS_PICTURES = [
  require('@/images/seat/beibao.png'),
  require('@/images/seat/shoutixl.png'),
  require('@/images/seat/tuoyunxl.png'),
  require('@/images/seat/xuazuo.png'),
  require('@/images/seat/jifen.png'),
  require('@/images/flight-detail/canshi.png'),
];

/** A meal that the campaign gives away. */
export const isFreeMeal = ({ productType, promotionCode }: AnclProduct) =>
  productType === 'CS' && promotionCode === 'D12';

/** Whether the campaign of free meals holds for a fare. */
export const hasFreeMeal = ({ anclProducts = [] }: Fare) => anclProducts.some(isFreeMeal);

const HOTEL_MARK = /UHT|UNHT|DQHT|DQNHT/;
export const isWithHotel = ({ pricePointUUID = '' }: Fare) => HOTEL_MARK.test(pricePointUUID);

interface AdultPrice {
  price?: number | string;
  yq?: number | string;
  tax?: number | string;
}

interface PricedFare {
  isInter?: boolean;
  price?: number;
  priceIncludeTax?: number;
  /** Of an order's ticket. */
  salePrice?: AdultPrice;
  salePrices?: AdultPrice[];
}

/** What a fare on offer costs: without taxes, but on international flights with them. */
export const offeredPrice = ({ isInter, price, priceIncludeTax }: PricedFare) =>
  isInter ? (priceIncludeTax ?? price) : price;

/** The same of a fare that was chosen, as the order charges it. */
export function shownPrice(fare: PricedFare) {
  const { isInter, salePrice, salePrices } = fare;
  const adult = [salePrices?.[0], salePrice].find(each => each?.price !== undefined);
  if (!adult) return offeredPrice(fare);
  return isInter ? sumYuan(adult.price, adult.yq, adult.tax) : Number(adult.price);
}

export const cheapestOf = <Priced extends Pick<FlightBrand, 'price'>>(fares: Priced[]) =>
  fares.reduce<Priced | undefined>(
    (best, fare) => (best && best.price <= fare.price ? best : fare),
    undefined,
  );

/** Whether two answers name the same thing to buy, though maybe at another price. Seats are sold under one fare. */
export const isSameFare = (one: Fare, other: Fare) =>
  one.pricePointUUID === other.pricePointUUID && one.seatProductCode === other.seatProductCode;

export const seatsLeft = ({ remaindNum }: Fare, { formatMessage }: IntlShape) =>
  remaindNum === 'A' || Number(remaindNum) === 10
    ? formatMessage({ id: 'flights.fare.plenty', defaultMessage: '座位充足' })
    : formatMessage({ id: 'flights.fare.left', defaultMessage: '剩{count}张' }, { count: remaindNum });

/**
 * What the service rules say about refunds and changes, for each kind of passenger. With `isComplete` the rules for
 * soldiers and police stand there also where they are empty.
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

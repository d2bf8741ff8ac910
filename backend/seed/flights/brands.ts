/*
 * Turns a fare of a departure into the offer that the app shows, with prices per passenger type,
 * taxes, fees for refunds and changes, baggage, meals and extras, in Chinese and English.
 * `toBrand` does most of this: it combines the fare with its family from `FAMILIES` and calls the
 * helpers for prices and fees. `toTiers` builds on it for fares that are sold by seat and adds a
 * list of benefits. Amounts are in yuan, and fees are rounded to multiples of five.
 */
import type {
  FlightBrand,
  PackageProduct,
  PassengerFarePrice,
  RefundFeeItem,
} from '@/services/types/flight/search';
import type { SeatPriceTier } from '@/services/types/flight/seats';
import { bilingual } from '../../bilingual';
import { MEALS } from './extras';
import { type BookingClass, FAMILIES, type Fare, fullFare, pointsFor, SEAT_TIERS } from './fares';
import type { Departure } from './network';

/**
 * One end outside `CN` is enough, and Hong Kong and Macao have their own country codes, so flights
 * there are international too.
 */
export const isInternational = ({ from, to }: Departure) =>
  from.countryCode !== 'CN' || to.countryCode !== 'CN';

/** Fuel surcharge and airport fee for an adult. International flights have one sum for all taxes. */
function taxesOf(departure: Departure) {
  const { kilometres } = departure;
  // For example, 2,500 km give 280 + 200 = 480, all of it in `yq`. `tax` stays 0 so that sums of
  // both fields work for all flights.
  if (isInternational(departure)) return { yq: 280 + Math.round(kilometres * 0.08), tax: 0 };
  // Exactly 800 km still has the lower surcharge.
  return { yq: kilometres > 800 ? 40 : 20, tax: 50 };
}

/** Price for an adult, including taxes. */
export function withTaxes(departure: Departure, { price }: Pick<Fare, 'price'>) {
  const { yq, tax } = taxesOf(departure);
  return price + yq + tax;
}

/**
 * Can round up, for example 333 to 335, so callers limit the result to the price.
 */
const roundToFives = (price: number) => Math.round(price / 5) * 5;

export function passengerPrices(departure: Departure, { price }: Fare): PassengerFarePrice[] {
  // The basis for the discounts of children and infants, which depend on the full fare and not on
  // the fare sold.
  const { yq, tax } = taxesOf(departure);
  // Other cabins can cost more than the full economy fare.
  const full = Math.max(price, fullFare(departure));
  // Nobody pays more than the adult's price. With a full fare of 1500 and a price of 400, half
  // would be 750, so a child pays 400, while an infant pays 150. Halving an odd surcharge gives a
  // fraction of 0.5.
  return [
    { psgType: 'ADT', price, yq, tax },
    { psgType: 'CHD', price: Math.min(price, roundToFives(full * 0.5)), yq: yq / 2, tax: 0 },
    { psgType: 'INF', price: Math.min(price, roundToFives(full * 0.1)), yq: 0, tax: 0 },
    // Disabled soldiers and police officers have a special fare, which is already half price. They get no discount on
    // other fares.
    { psgType: 'GMJC', price, yq: yq / 2, tax },
  ];
}

/** Periods before departure: the hours at which they end and the factor for the basic fee. */
const WINDOWS = [
  ['起飞前7天（含）之前', '7 days or more before take-off', 7 * 24, 0.5],
  ['起飞前7天至48小时', '7 days to 48 hours before', 48, 1],
  ['起飞前48小时至4小时', '48 to 4 hours before', 4, 1.4],
  ['起飞前4小时内及起飞后', 'Later, and after take-off', Number.NEGATIVE_INFINITY, 2],
] as const;

/**
 * Connects the fees to `feeSpan`: both must use the same index of `WINDOWS`, from W1 for the
 * earliest period to W4 for the last.
 */
const spanAt = (index: number) => `W${index + 1}`;
/** Returns the `timeType` of the fees that apply at this time. */
export const feeSpan = (hoursLeft: number) => spanAt(WINDOWS.findIndex(([, , end]) => hoursLeft >= end));

/**
 * A fee never exceeds the price. At a price of 400, a rate of 0.3 × 1.4 gives 168, rounded to 170,
 * while 0.8 × 2 would give 640 and is cut to 400.
 */
const fee = (price: number, rate: number) => Math.min(price, roundToFives(price * rate));

function feesOf(price: number, { refund, change }: { refund: number; change: number }): RefundFeeItem[] {
  // Returns three entries for each period. The skipped element is the period's end, which only
  // `feeSpan` needs.
  return WINDOWS.flatMap(([description, english, , times], index) => {
    const entry = (type: number, cashFee: number, feeDesc: string, englishFee: string) =>
      bilingual<RefundFeeItem>(
        { type, timeType: spanAt(index), description, cashFee, feeDesc },
        { description: english, feeDesc: englishFee },
      );
    // Type 0 is a refund, 1 a change and 2 a transfer to another airline. The 0 for the last
    // doesn't mean that it's free: its text says that it's not allowed.
    return [
      entry(0, fee(price, refund * times), '免费', 'Free'),
      entry(1, fee(price, change * times), '免费', 'Free'),
      entry(2, 0, '不得签转', 'Not allowed'),
    ];
  });
}

/** Benefits of promotions. */
const PLUS = bilingual(
  { memberName: 'PLUS会员', shortDec: ['优选座位', '优先登机'] },
  { memberName: 'PLUS member', shortDec: ['Preferred seats', 'Priority boarding'] },
);

const REGIONAL = bilingual(
  { memberName: '区域航线', shortDec: ['每年两次往返', '仅限本人'] },
  { memberName: 'Regional', shortDec: ['Two round trips a year', 'For yourself only'] },
);

const isPlusCode = (promoCode: string) => promoCode.startsWith('PL');

/** Seat category that is sold together with a meal. */
const WITH_MEAL = 'EC1CS';

/** In the order of the icons: backpack, cabin bag, checked bag, seat, points, meal. */
function rightsOf({ bookingClass, seatSaleRule }: Fare, points = 0) {
  const { kilos } = FAMILIES[bookingClass];
  // Fares without a seat rule include the choice of a seat, because the negation turns undefined
  // into true.
  const picksSeat = !seatSaleRule?.startsWith('EC1');
  const hasMeal = kilos > 0 || seatSaleRule === WITH_MEAL;
  // Both lists need the same six positions, so a missing benefit is an empty string and isn't left
  // out.
  return {
    chinese: [
      '随身背包1件',
      '手提行李8公斤',
      kilos ? `托运行李${kilos}公斤` : '',
      picksSeat ? '免费选座' : '',
      `积分${points}`,
      hasMeal ? '机上餐食' : '无餐食',
    ],
    english: [
      'Backpack',
      'Cabin bag, 8 kg',
      kilos ? `Checked bag, ${kilos} kg` : '',
      picksSeat ? 'Choice of seat' : '',
      `${points} points`,
      hasMeal ? 'Meal on board' : 'No meal',
    ],
  };
}

/**
 * The spread copies the meal, so the entry in `MEALS` keeps its own quantity and promotion code.
 */
const FREE_MEALS = MEALS.slice(0, 1).map(meal => ({ ...meal, saleQuantity: 1, promotionCode: 'D12' }));

/**
 * Has no label yet. `toBrand` adds it in both languages.
 */
const PACKAGE: PackageProduct = {
  productType: 'DB',
  h5Id: 11506,
  productImg: '/pictures/items/suitcase.svg',
  subProducts: [{ productType: 'MP' }],
};
const MEAL = bilingual<PackageProduct>(
  {
    productType: 'DB',
    productImg: '/pictures/items/meal-chicken.svg',
    cabinTag: '含餐食',
    subProducts: [{ productType: 'CS' }],
  },
  { cabinTag: 'Meal included' },
);
const HOTEL = bilingual<PackageProduct>(
  { productType: 'MP', cabinTag: '一晚酒店（双人入住）' },
  { cabinTag: 'One night in a hotel, for two' },
);

const CERTIFIED = bilingual({ brandName: '认证会员特惠' }, { brandName: 'Verified members' });

export function brandOf(bookingClass: BookingClass) {
  const { name, english } = FAMILIES[bookingClass];
  return bilingual({ brandName: name }, { brandName: english });
}

/** Converts a fare to the app's format. */
export function toBrand(departure: Departure, fare: Fare): FlightBrand {
  const { features } = departure;
  const { bookingClass, promoCode, price, left } = fare;
  const family = FAMILIES[bookingClass];
  const { cabin, kilos, refund, change } = family;
  const fees = feesOf(price, family);
  const isInter = isInternational(departure);
  // Points depend on the price without taxes.
  const point = pointsFor(price, cabin);
  const isWithMeal = fare.seatSaleRule === WITH_MEAL;
  // A meal comes with checked baggage, with the seat category or with the flight itself. Any one
  // of these is enough.
  const hasMeal = kilos > 0 || isWithMeal || features.includes('freeMeal');
  // The threshold applies to the basic rate, before the factors in `WINDOWS`. The English text
  // below repeats the condition, so change both together.
  const rule = `客票退改按实际付款金额计算手续费，${refund > 0.5 ? '特价客票请谨慎购买。' : '多次变更累计收取。'}`;
  const englishRule = `Fees are a percentage of what you paid. ${refund > 0.5 ? 'This is a special fare, so please choose with care.' : 'Each change is charged separately.'}`;
  const isForDisabled = fare.ticketType === 'POLICE';
  // Some fields follow an order or a limit. `brandCode` checks certified members first, then
  // `UHT`, then the booking class. `discount` is in tenths of the full fare, so 600 of 1500 is
  // "4.0", and is absent at full price or above. `remaindNum` is "A" from ten seats. The hints use
  // 0.5 because that's the lowest factor in `WINDOWS`; if that changes, they must too.
  return bilingual<FlightBrand>(
    {
      pricePointUUID: `${departure.key}.${fare.id}`,
      promoCode,
      brandCode: `KV${fare.certified ? 'V' : promoCode === 'UHT' ? promoCode : bookingClass}`,
      brandInfo: fare.certified ? CERTIFIED : brandOf(bookingClass),
      cabinCode: bookingClass,
      cabinClass: cabin,
      price,
      priceIncludeTax: withTaxes(departure, fare),
      oriPrice: Math.max(price, fullFare(departure)),
      discount: price < fullFare(departure) ? ((price / fullFare(departure)) * 10).toFixed(1) : undefined,
      salePrice: { price },
      salePrices: passengerPrices(departure, fare),
      remaindNum: left >= 10 ? 'A' : String(left),
      point,
      privilege: isPlusCode(promoCode) ? PLUS : fare.ticketType === 'QYZK' ? REGIONAL : undefined,
      refundChangePrivilege: bilingual(
        {
          refundHint: fee(price, refund * 0.5),
          changeHint: fee(price, change * 0.5),
          basicDesc: `退票¥${fee(price, refund * 0.5)}起`,
        },
        { basicDesc: `Refund fee from ¥${fee(price, refund * 0.5)}` },
      ),
      refundRuleText: rule,
      chdRefundRuleText: rule,
      infRefundRuleText: '婴儿客票免收退票手续费。',
      gmjcRefundRuleText: isForDisabled ? '军警残客票的退票和变更请联系在线客服办理。' : undefined,
      refundOrChangeTicketRule: {
        adtRefundOrChangeTicketFeeList: fees,
        chdRefundOrChangeTicketFeeList: fees,
        infRefundOrChangeTicketFeeList: [],
        gmjcRefundOrChangeTicketFeeList: isForDisabled ? fees : undefined,
      },
      meal: hasMeal
        ? bilingual({ basicDesc: isInter ? '正餐' : '免费餐食' }, { basicDesc: 'Meal included' })
        : undefined,
      handBaggage: bilingual(
        {
          quantity: 1,
          shortDesc: '手提行李8公斤',
          detailDesc: '每位旅客可免费携带1件手提行李，不超过8公斤。',
        },
        {
          shortDesc: 'Cabin bag, 8 kg',
          detailDesc: 'Each passenger can take one cabin bag of up to 8 kg for free.',
        },
      ),
      checkedBaggage: bilingual(
        {
          quantity: kilos ? 1 : 0,
          shortDesc: kilos ? `托运行李${kilos}公斤` : '无免费托运行李',
          detailDesc: kilos ? `每位旅客可免费托运${kilos}公斤行李。` : '本产品不含免费托运行李额。',
        },
        {
          shortDesc: kilos ? `Checked bag, ${kilos} kg` : 'No checked bag',
          detailDesc: kilos
            ? `${kilos} kg of checked baggage are free.`
            : 'This fare includes no checked baggage.',
        },
      ),
      anclProducts: features.includes('freeMeal') ? FREE_MEALS : [],
      packageProducts: [
        ...(features.includes('packages')
          ? [bilingual({ ...PACKAGE, cabinTag: '行李礼包' }, { cabinTag: 'Baggage package' })]
          : []),
        ...(promoCode === 'UHT' ? [HOTEL] : []),
        ...(isWithMeal ? [MEAL] : []),
      ],
      userLevel: fare.certified ? 'LEVEL:1' : '',
      isInter,
      joinPrice: false,
      seatProductCode: fare.seatSaleRule,
    },
    {
      refundRuleText: englishRule,
      chdRefundRuleText: englishRule,
      infRefundRuleText: 'There’s no refund fee for infants.',
      gmjcRefundRuleText: isForDisabled
        ? 'To refund or change a ticket for disabled service members, please contact us online.'
        : undefined,
    },
  );
}

/** Converts the fares of a flight with seat prices. */
export function toTiers(departure: Departure, fares: Fare[]): SeatPriceTier[] {
  // The result follows the order of `SEAT_TIERS`, not that of the fares. A tier without a fare is
  // left out, so the list can be empty.
  return SEAT_TIERS.flatMap(({ seatSaleRule, title, english }) => {
    const fare = fares.find(each => each.seatSaleRule === seatSaleRule);
    if (!fare) return [];
    const brand = toBrand(departure, fare);
    // Passes the points on so that the text shows the same number as the brand.
    const rights = rightsOf(fare, brand.point);
    return bilingual<SeatPriceTier>(
      { ...brand, seatSaleRule, cabinClassTitle: title, rights: rights.chinese },
      { cabinClassTitle: english, rights: rights.english },
    );
  });
}

/*
 * Builds the catalogue of extras that can be bought with a flight, as fixed data. Small helpers
 * turn a few values, such as a weight or a price, into complete product records, so that related
 * texts and codes can't drift apart. The exported lists are created once when the module loads and
 * are then shared by whoever imports them. Chinese texts are at the top level of a record and
 * their translations under `english`. Baggage can also be filtered by the kind of flight, which
 * depends on one particular product code.
 */
import type { AnclProduct } from '@/services/types/flight/ancillaries';

/**
 * `english` repeats only the fields whose text differs. Prices, codes and pictures exist once, at
 * the top level, and so can't differ between the languages.
 */
type Extra = AnclProduct & { english: Partial<AnclProduct> };

/**
 * The weight ends up in the code, both names and the specification: `baggage(20, 160)` gives
 * "XL20" with a `totalWeight` of 20. Variants that spread the result have to replace
 * `productCode`, or the free 10 kg would share "XL10" with the paid ones. They also have to spread
 * `english` again, because a spread is shallow and a new `english` object would drop the other
 * translations.
 */
const baggage = (totalWeight: number, salePrice: number): Extra => ({
  productCode: `XL${totalWeight}`,
  productType: 'XL',
  productName: `${totalWeight}公斤行李额`,
  salePrice,
  saleUnit: '件',
  productImg: '/pictures/items/extra-baggage.svg',
  productDescH5Title: '行李托运说明',
  productDescH5Content:
    '<p>单件行李不超过32公斤，三边之和不超过158厘米。</p><p>起飞前两小时停止购买，起飞前四小时停止单独退订。</p>',
  productSpecification: JSON.stringify({ bagUnit: 'PC', totalCount: 1, totalWeight }),
  english: {
    productName: `${totalWeight} kg of baggage`,
    saleUnit: 'piece',
    productDescH5Title: 'Checked baggage',
    productDescH5Content:
      '<p>Each piece can weigh up to 32 kg and measure up to 158 cm (length, width and height together).</p><p>On sale until 2 hours before departure, fully refundable until 4 hours before.</p>',
  },
});

/**
 * One title fills `productName`, `title` and the start of the description, in each language.
 * `code` and `picture` are only the variable parts of longer strings: '03' and 'beef' become
 * "CS03" and "/pictures/items/meal-beef.svg".
 */
const meal = (code: string, picture: string, title: string, english: string, salePrice: number): Extra => ({
  productCode: `CS${code}`,
  productType: 'CS',
  productName: title,
  title,
  salePrice,
  saleQuantity: 2,
  productImg: `/pictures/items/meal-${picture}.svg`,
  productDescH5Title: '餐食详情',
  productDescH5Content: `<p>${title}，配时令水果与饮品，起飞后40分钟内热食送到座位。</p><p>如有食物过敏，请在登机时告知乘务员。</p>`,
  english: {
    productName: english,
    title: english,
    productDescH5Title: 'About this meal',
    productDescH5Content: `<p>${english}, with fruit and a drink, served hot within 40 minutes of take-off.</p><p>Please tell the crew about any food allergies.</p>`,
  },
});

/** Extras for a ticket. */
export const BAGGAGE: Extra[] = [
  baggage(5, 50),
  baggage(10, 88),
  baggage(20, 160),
  {
    ...baggage(10, 0),
    productCode: 'XLHY10',
    productName: '会员免费10公斤行李额',
    userIdentities: ['BAGGAGE'],
    english: { ...baggage(10, 0).english, productName: '10 kg of free baggage for members' },
  },
  {
    ...baggage(1, 45),
    productCode: 'XLKG',
    productName: '国际逾重行李额',
    saleQuantity: 20,
    productSpecification: JSON.stringify({ bagUnit: 'KG' }),
    english: { ...baggage(1, 45).english, productName: 'Baggage by weight' },
  },
];

/** International flights sell baggage by kilogram, others by piece. */
export const baggageOf = (isAbroad: boolean) =>
  BAGGAGE.filter(({ productCode }) => (productCode === 'XLKG') === isAbroad);
/**
 * The numbers are strings to keep their leading zero, as a plain 1 would give "CS1". A new meal
 * needs a number of its own, since nothing else tells the product codes apart.
 */
export const MEALS = [
  meal('01', 'chicken', '菌菇鸡肉饭', 'Chicken with mushrooms and rice', 45),
  meal('02', 'noodles', '过桥米线', 'Yunnan rice noodles', 45),
  meal('03', 'beef', '番茄牛腩饭', 'Beef with tomato and rice', 48),
  meal('04', 'vegetables', '时蔬素食餐', 'Vegetables of the season', 38),
  meal('05', 'children', '儿童餐', 'Children’s meal', 38),
  meal('06', 'wonton', '鲜虾云吞面', 'Noodles with prawn dumplings', 48),
  meal('07', 'kung-pao', '宫保鸡丁饭', 'Kung pao chicken and rice', 45),
];

/**
 * The brief is used twice, as `productBrief` and as the first paragraph of the terms. The full
 * stop is only added in that paragraph, so briefs are passed without one, while `terms` brings its
 * own. The code '01' gives both "BX01" and the supplier's "KVBX01".
 */
const insurance = (
  code: string,
  insuranceType: string,
  salePrice: number,
  [productName, productBrief, terms]: [name: string, brief: string, terms: string],
  english: [name: string, brief: string, terms: string],
): Extra => ({
  productCode: `BX${code}`,
  productType: 'BX',
  productName,
  productBrief,
  insuranceType,
  supplierProductNo: `KVBX${code}`,
  salePrice,
  productDescH5Title: '保险条款',
  productDescH5Content: `<p>${productBrief}。</p><p>${terms}</p>`,
  english: {
    productName: english[0],
    productBrief: english[1],
    productDescH5Title: 'Terms of insurance',
    productDescH5Content: `<p>${english[1]}.</p><p>${english[2]}</p>`,
  },
});

/** Extras for a whole order. */
export const ORDER_EXTRAS: Extra[] = [
  insurance(
    '01',
    'ZHX',
    30,
    [
      '航空综合险',
      '意外保障200万元，延误4小时赔付300元',
      '保险自航班起飞起生效，最晚可在起飞前一天全额退保。',
    ],
    [
      'Travel cover',
      'Up to ¥2,000,000 for accidents, ¥300 for a 4-hour delay',
      'Your cover starts when the flight takes off. You can get a full refund until the day before.',
    ],
  ),
  insurance(
    '02',
    'REFUND',
    25,
    [
      '退票无忧险',
      '自愿退票手续费最高赔付80%',
      '退票后由保险公司直接赔付，保费不退。免收手续费或使用退票券抵扣的，保费全额退还。',
    ],
    [
      'Refund cover',
      'Covers up to 80% of the refund fee',
      'The insurer pays you after the refund and keeps the price of the cover. If there’s no fee, or a coupon pays it, you get that price back.',
    ],
  ),
  {
    productCode: 'XLJS01',
    productType: 'XLJS',
    productName: '行李到家',
    salePrice: 58.8,
    productDescH5Title: '行李到家服务说明',
    productDescH5Content: '<p>落地后行李直接送到家，市区6小时内送达。每件不超过32公斤。</p>',
    english: {
      productName: 'Baggage to your door',
      productDescH5Title: 'Baggage to your door',
      productDescH5Content:
        '<p>We bring your baggage to your door, within 6 hours of landing in the city. Up to 32 kg per piece.</p>',
    },
  },
  {
    productCode: 'XCDJS01',
    productType: 'XCDJS',
    productName: '行程单邮寄',
    salePrice: 20,
    english: { productName: 'Receipt by post' },
  },
];

/** Creates an upgrade. Business class has the code "J" here. */
const upgrade = (
  productType: 'JHSC' | 'DJKSC',
  cabinCode: 'W' | 'J',
  salePrice: number,
  [name, english]: [name: string, english: string],
): Extra => {
  // Both languages choose their description by this flag, so they promise the same: "JHSC" is
  // confirmed 4 hours before departure or refunded, "DJKSC" takes effect on payment and can't be
  // refunded alone.
  const isStandbyUpgrade = productType === 'JHSC';
  // The code joins type and cabin, as in "DJKSC-W", because each cabin is sold in both types and
  // neither part would be unique.
  return {
    productCode: `${productType}-${cabinCode}`,
    productType,
    productName: name,
    cabinCode,
    salePrice,
    saleQuantity: 1,
    productDescH5Title: '升舱说明',
    productDescH5Content: isStandbyUpgrade
      ? '<p>起飞前4小时按余座情况确认。未能升舱的，全额退款。</p>'
      : '<p>支付成功后座位即时生效，请以新的登机牌为准。升舱不可单独退款。</p>',
    english: {
      productName: english,
      productDescH5Title: 'About this upgrade',
      productDescH5Content: isStandbyUpgrade
        ? '<p>We confirm your upgrade 4 hours before departure if there’s a seat left. If not, you get a full refund.</p>'
        : '<p>The seat is yours as soon as you pay. Please use your new boarding pass. You can’t get a refund for the upgrade alone.</p>',
    },
  };
};

/**
 * Waiting for a free seat costs less than an immediate upgrade: 180 instead of 260 for "W", 480
 * instead of 680 for "J". The fare families call business class "C", so these cabin codes can't be
 * compared with theirs directly.
 */
export const UPGRADES: Extra[] = [
  upgrade('JHSC', 'W', 180, ['超级经济舱', 'Premium economy']),
  upgrade('JHSC', 'J', 480, ['公务舱', 'Business']),
  upgrade('DJKSC', 'W', 260, ['超级经济舱', 'Premium economy']),
  upgrade('DJKSC', 'J', 680, ['公务舱', 'Business']),
];

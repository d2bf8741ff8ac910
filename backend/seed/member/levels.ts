/*
 * Defines the membership levels with the experience they need, and the benefits that come with
 * them. levelFor turns experience into a level, and benefitsOf uses the weight of that level as an
 * index into a list of benefit groups. The group at index 0 is empty and stands for no level;
 * weight 2 takes the groups 0 to 2, which gives points, birthday, baggage and seats. Weights must
 * therefore stay consecutive from 1, and a new level needs a group of its own.
 */
import type { Benefit, Level } from '@/services/types/member';
import { bilingual } from '../../bilingual';

const TEMPLATE = { id: 126001 };

type Pair = [chinese: string, english: string];

/**
 * The weight also makes the id: weight 3 gives 116003. The experience is the lowest value that
 * reaches the level.
 */
const level = (
  weight: number,
  experience: number,
  [levelName, englishName]: Pair,
  [levelDesc, englishDesc]: Pair,
) =>
  bilingual<Level>(
    {
      id: 116000 + weight,
      levelName,
      levelDesc,
      weight,
      levelTemplate: TEMPLATE,
      upCondition: { left: { code: 'SUM_EXPERIENCE' }, right: { value: experience } },
    },
    { levelName: englishName, levelDesc: englishDesc },
  );

/**
 * Takes the number as formatted text, apart from the threshold given to level. When one of them
 * changes, the other has to change with it.
 */
const describeRenewal = (experience: string): Pair => [
  `有效期两年，期内成长值满 ${experience} 即可保级。`,
  `Valid for two years. ${experience} growth value within that time keeps the level.`,
];

/** From low to high. */
export const LEVELS = [
  level(
    1,
    0,
    ['普卡会员', 'Classic'],
    [
      '注册即成为普卡会员，乘坐 Korvana 航班即可累积成长值与积分。',
      'Yours from the day you join. You earn growth value and points on every Korvana flight.',
    ],
  ),
  level(2, 6000, ['银卡会员', 'Silver'], describeRenewal('6,000')),
  level(3, 20000, ['金卡会员', 'Gold'], describeRenewal('20,000')),
  level(4, 50000, ['白金卡会员', 'Platinum'], describeRenewal('50,000')),
];

/**
 * Searches from the end, so LEVELS must stay sorted from low to high. With 19,999 the result is
 * Silver, with 20,000 it is Gold. A level without a condition counts as starting at 0, and a
 * negative value finds no level.
 */
export const levelFor = (experience: number) =>
  LEVELS.findLast(({ upCondition }) => experience >= (upCondition?.right?.value ?? 0));

/**
 * One name gives both the code and the picture: "lounge" becomes the code LOUNGE and the file
 * lounge.svg. Benefits with the same icon therefore share a code.
 */
const benefit = (icon: string, [name, englishName]: Pair, [benefitDesc, englishDesc]: Pair) =>
  bilingual<Benefit & { benefitCode: string }>(
    {
      benefitCode: icon.toUpperCase(),
      benefitName: name,
      benefitDisplayName: name,
      benefitIcon: `/pictures/icons/${icon}.svg`,
      benefitDesc,
    },
    { benefitName: englishName, benefitDisplayName: englishName, benefitDesc: englishDesc },
  );

// biome-ignore-start format: a table reads best with a line for each right
const POINTS = benefit(
  'points',
  ['积分累积', 'Points'],
  [
    '乘坐 Korvana 航班即可累积积分，100 积分可抵 1 元。',
    'Earn points on Korvana flights. 100 points are worth ¥1.',
  ],
);
const BIRTHDAY = benefit(
  'birthday',
  ['生日礼遇', 'Birthday'],
  ['生日当月双倍积分。', 'Double points in your birthday month.'],
);
const BAGGAGE = benefit(
  'baggage',
  ['额外行李', 'Baggage'],
  [
    '国内航班额外免费托运一件 10 公斤行李，在“行李购买”中添加。',
    'One extra 10 kg bag for free on domestic flights. Add it under “Baggage”.',
  ],
);
const SEAT = benefit(
  'seat',
  ['优选座位', 'Seats'],
  ['值机时免费选择前排与安全出口座位。', 'Choose front and exit rows for free when you check in.'],
);
const LOUNGE = benefit(
  'lounge',
  ['贵宾休息室', 'Lounge'],
  [
    '乘机当日可携一位同伴使用昆明、北京、上海等地休息室。',
    'Relax in our lounges in Kunming, Beijing, Shanghai and more on the day you fly, with one guest.',
  ],
);
const BOARDING = benefit(
  'boarding',
  ['优先登机', 'Priority'],
  ['专属值机柜台与登机通道，行李优先交付。', 'Priority check-in, boarding and baggage delivery.'],
);
const PRICE = benefit(
  'points',
  ['会员专享价', 'Prices'],
  ['在商城购物享会员价，运费全免。', 'Member prices and free delivery in the mall.'],
);
// biome-ignore-end format: a table reads best with a line for each right

/** Returns the benefits of a level, including those of lower levels. */
export const benefitsOf = (level?: Level) =>
  [[], [POINTS, BIRTHDAY], [BAGGAGE, SEAT], [BOARDING], [LOUNGE]].slice(0, (level?.weight ?? 0) + 1).flat();

/**
 * Baggage and lounge are also level benefits, so a paying member can have the same benefit from
 * two sources.
 */
export const PAID_BENEFITS = [PRICE, BAGGAGE, LOUNGE];

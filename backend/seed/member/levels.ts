import type { Benefit, Level } from '@/services/types/member';

const TEMPLATE = { id: 126001 };

const level = (weight: number, levelName: string, experience: number, levelDesc: string): Level => ({
  id: 116000 + weight,
  levelName,
  levelDesc,
  weight,
  levelTemplate: TEMPLATE,
  upCondition: { left: { name: '成长值', code: 'SUM_EXPERIENCE' }, right: { value: experience } },
});

/** From the lowest to the highest. */
export const LEVELS = [
  level(1, '普卡会员', 0, '注册即成为普卡会员，乘坐 Korvana 航班即可累积成长值与积分。'),
  level(2, '银卡会员', 6000, '有效期两年，期内成长值满 6,000 即可保级。'),
  level(3, '金卡会员', 20000, '有效期两年，期内成长值满 20,000 即可保级。'),
  level(4, '白金卡会员', 50000, '有效期两年，期内成长值满 50,000 即可保级。'),
];

export const levelFor = (experience: number) =>
  LEVELS.findLast(({ upCondition }) => experience >= (upCondition?.right?.value ?? 0));

const benefit = (
  benefitName: string,
  icon: string,
  benefitDesc: string,
): Benefit & { benefitCode: string } => ({
  benefitCode: icon.toUpperCase(),
  benefitName,
  benefitDisplayName: benefitName,
  benefitIcon: `/pictures/icons/${icon}.svg`,
  benefitDesc,
});

const POINTS = benefit('积分累积', 'points', '购票与商城消费均可累积积分，100 积分可抵 1 元。');
const BIRTHDAY = benefit('生日礼遇', 'birthday', '生日当月领取机票立减券一张，并享双倍积分。');
const BAGGAGE = benefit('额外行李', 'baggage', '国内航班额外免费托运一件 10 公斤行李。');
const SEAT = benefit('优选座位', 'seat', '免费选择前排与安全出口座位。');
const LOUNGE = benefit('贵宾休息室', 'lounge', '乘机当日可携一位同伴使用昆明、北京、上海等地休息室。');
const BOARDING = benefit('优先登机', 'boarding', '专属值机柜台与登机通道，行李优先交付。');

/** What a level offers: each adds to the one below it. */
export const benefitsOf = (level?: Level) =>
  [[], [POINTS, BIRTHDAY], [BAGGAGE, SEAT], [BOARDING], [LOUNGE]].slice(0, (level?.weight ?? 0) + 1).flat();

export const PAID_BENEFITS = [
  benefit('会员专享价', 'points', '每月三次以 PLUS 价购买国内机票。'),
  BAGGAGE,
  LOUNGE,
];

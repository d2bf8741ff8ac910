const DAY = 24 * 3600_000;

type PlayType = 'STRAIGHT_DOWN' | 'SECKILL' | 'GROUP_PURCHASING' | 'PRESELL';

/** A campaign that runs now. A group purchase names how many buy together. */
export const promotion = (playType: PlayType, playTags?: number) => ({
  playType,
  playTags,
  campaignStartAt: Date.now() - 2 * DAY,
  campaignEndAt: Date.now() + 12 * DAY,
});

/** What a card says below its price. */
export const OFFERS = {
  over99: { playType: 'COUPON', playTags: '满99减10', english: '¥10 off ¥99' },
  over500: { playType: 'COUPON', playTags: '满500减60', english: '¥60 off ¥500' },
  twoPieces: { playType: 'DISCOUNT', playTags: '2件9折', english: '10% off two' },
  member: { playType: 'DISCOUNT', playTags: '会员日95折', english: 'Member day 5% off' },
  points: { playType: 'POINTS', playTags: '积分抵现', english: 'Pay with points' },
};

export type Offer = keyof typeof OFFERS;

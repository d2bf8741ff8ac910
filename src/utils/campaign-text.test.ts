/*
 * Checks the campaign sentences for thresholds by amount and by pieces, before and after they are
 * reached, and for campaigns without a threshold. One item counts as selected throughout.
 */
import type { CampaignDetails, MatchedCampaign } from '@/services/types/trade/campaigns';
import { campaignText } from './campaign-text';

const say = (
  key: string,
  satisfied: boolean,
  details: CampaignDetails,
  more: Partial<MatchedCampaign> = {},
) => campaignText({ id: 1, satisfied, display: { key, details }, ...more }, 1);

// Some rows cover edge cases. A count of 2.5 is cut to 2, a `needFee` of 0 adds no next step, and
// a percent campaign with `nextDiscount` but no ratio doesn't either. The key `fixed.price` has no
// texts, so the result is empty.
test.each<[string, boolean, CampaignDetails, string]>([
  ['deduction', false, { fee: 100, nextDiscount: 10 }, '满100.00元，减10.00元'],
  ['deduction', false, { fee: 100, nextDiscount: 10, useMode: 'CYCLE' }, '每满100.00元，减10.00元'],
  [
    'deduction',
    true,
    { fee: 100, discount: 10, needFee: 50, nextDiscount: 30 },
    '满100.00元，已减10.00元。再加购50.00元，减30.00元',
  ],
  ['deduction', true, { fee: 100, discount: 10 }, '满100.00元，已减10.00元'],
  ['deduction', false, { discount: 10 }, '无门槛，已减10.00元'],
  ['percent.discount', false, { quantity: 2, nextDiscountRatio: 9 }, '满2件，享9折'],
  [
    'percent.discount',
    true,
    { quantity: 2, discount: 12.5, needQuantity: 2, nextDiscountRatio: 8.5 },
    '满2件，已减12.50元。再加购2件，享8.5折',
  ],
  [
    'percent.discount',
    true,
    { quantity: 2, discount: 5, needQuantity: 1, nextDiscount: 8 },
    '满2件，已减5.00元',
  ],
  ['emit.exchange', true, { fee: 1499, discount: 1, needFee: 0 }, '满1,499.00元，可享1件换购，已选1件'],
  ['emit.exchange', true, { discount: 2.5 }, '无门槛，可享2件换购，已选1件'],
  [
    'compose.fixed.price',
    true,
    { quantity: 3, discount: 149, needQuantity: 3, nextDiscount: 298 },
    '满3件，已享149.00元组合价，再加购3件，可享298.00元组合价',
  ],
  ['full.rebate', false, { fee: 300, nextDiscount: 2 }, '满300.00元，返2张优惠券'],
  ['fixed.price', true, { quantity: 2 }, ''],
])('describes %s, satisfied: %s, %j', (key, satisfied, details, text) => {
  expect(say(key, satisfied, details)).toBe(text);
});

test('only counts gifts that the buyer chooses', () => {
  // The details are the same for both send types, so only `giftSendType` can cause the difference
  // in the text.
  const gifts = (giftSendType: 'ALL' | 'USER_CHOICE') =>
    say('emit.free.gift', true, { quantity: 2, discount: 1 }, { giftSendType });
  expect(gifts('USER_CHOICE')).toBe('满2件，可享1件赠品，已选1件');
  expect(gifts('ALL')).toBe('满2件，可享1件赠品');
});

// biome-ignore-all format: a table reads best with a line for each text
import { type MessageId, translate } from '@/i18n/intl';
import { formatPrice } from '@/i18n/price';
import type { CampaignDisplay, MatchedCampaign } from '@/services/types/trade/campaigns';
import type { CodeTable } from './constants/code-table';
import { ACTIVITY_KEY_TYPE, GIFT_SEND_TYPE } from './constants/promotions';
import { percentOff } from './numbers';

/**
 * The names in braces must match the keys that `valuesOf` returns, because those values fill the
 * text.
 */
type Text = readonly [id: MessageId, chinese: string];
/** One text for a minimum amount, and one for a minimum number of pieces. */
interface ThresholdTexts {
  /**
   * Left out by kinds that only count pieces. `campaignText` then uses `quantity`, even if the
   * details contain an amount.
   */
  fee?: Text;
  quantity: Text;
}

/**
 * The texts of one kind of campaign. `campaignText` tries `free` first, then `unmet` or `cycle`,
 * and at last `met`, with `more` behind it if a next step is known.
 */
interface Kind {
  /** The threshold isn't reached yet. */
  unmet: ThresholdTexts;
  /**
   * Replaces `unmet` when the use mode is CYCLE. A kind without it keeps its `unmet` text in that
   * mode.
   */
  cycle?: ThresholdTexts;
  /** The threshold is reached. */
  met: ThresholdTexts;
  /** There is no threshold. */
  free?: Text;
  /** Appended to `met`: what is missing for the next step. */
  more: ThresholdTexts;
  /** The discount is an amount of money, not a number of pieces. */
  isAmount?: boolean;
}

/**
 * A kind can change its unit once the threshold is reached. The percent texts promise a ratio, as
 * in "满2件，享9折", but then state the money saved, as in "满2件，已减12.50元".
 */
const KINDS: CodeTable<Kind> = {
  [ACTIVITY_KEY_TYPE.deduction]: {
    isAmount: true,
    unmet: {
      fee: ['common.activityText.deductionFeeNotSatisfied', '满{fee}元，减{discount}元'],
      quantity: ['common.activityText.deductionQuantityNotSatisfied', '满{quantity}件，减{discount}元'],
    },
    cycle: {
      fee: ['common.activityText.deductionPerFeeNotSatisfied', '每满{fee}元，减{discount}元'],
      quantity: ['common.activityText.deductionPerQuantityNotSatisfied', '每满{quantity}件，减{discount}元'],
    },
    met: {
      fee: ['common.activityText.deductionFeeSatisfied', '满{fee}元，已减{discount}元'],
      quantity: ['common.activityText.deductionQuantitySatisfied', '满{quantity}件，已减{discount}元'],
    },
    free: ['common.activityText.deductionAnySatisfied', '无门槛，已减{discount}元'],
    more: {
      fee: ['common.activityText.deductionMoreFee', '。再加购{needFee}元，减{nextDiscount}元'],
      quantity: ['common.activityText.deductionMoreQuantity', '。再加购{needQuantity}件，减{nextDiscount}元'],
    },
  },
  [ACTIVITY_KEY_TYPE.percent]: {
    isAmount: true,
    unmet: {
      fee: ['common.activityText.percentFeeNotSatisfied', '满{fee}元，享{nextDiscountRatio}折'],
      quantity: ['common.activityText.percentQuantityNotSatisfied', '满{quantity}件，享{nextDiscountRatio}折'],
    },
    met: {
      fee: ['common.activityText.percentFeeSatisfied', '满{fee}元，已减{discount}元'],
      quantity: ['common.activityText.percentQuantitySatisfied', '满{quantity}件，已减{discount}元'],
    },
    free: ['common.activityText.deductionAnySatisfied', '无门槛，已减{discount}元'],
    more: {
      fee: ['common.activityText.percentMoreFee', '。再加购{needFee}元，享{nextDiscountRatio}折'],
      quantity: ['common.activityText.percentMoreQuantity', '。再加购{needQuantity}件，享{nextDiscountRatio}折'],
    },
  },
  [ACTIVITY_KEY_TYPE.exchange]: {
    unmet: {
      fee: ['common.activityText.exchangeFeeNotSatisfied', '满{fee}元，享{limit}件换购'],
      quantity: ['common.activityText.exchangeQtyNotSatisfied', '满{quantity}件，享{limit}件换购'],
    },
    cycle: {
      fee: ['common.activityText.exchangePerFeeNotSatisfied', '每满{fee}元，享{limit}件换购'],
      quantity: ['common.activityText.exchangePerQtyNotSatisfied', '每满{quantity}件，享{limit}件换购'],
    },
    met: {
      fee: ['common.activityText.exchangeFeeSatisfied', '满{fee}元，可享{limit}件换购，已选{selected}件'],
      quantity: ['common.activityText.exchangeQtySatisfied', '满{quantity}件，可享{limit}件换购，已选{selected}件'],
    },
    free: ['common.activityText.anyExchangeQtySatisfied', '无门槛，可享{limit}件换购，已选{selected}件'],
    more: {
      fee: ['common.activityText.exchangeMoreFee', '。再加购{needFee}元，可享{nextDiscount}件换购'],
      quantity: ['common.activityText.exchangeMoreQuantity', '。再加购{needQuantity}件，可享{nextDiscount}件换购'],
    },
  },
  [ACTIVITY_KEY_TYPE.freeGift]: {
    unmet: {
      fee: ['common.activityText.freeGiftFeeNotSatisfied', '满{fee}元，享{limit}件赠品'],
      quantity: ['common.activityText.freeGiftQtyNotSatisfied', '满{quantity}件，享{limit}件赠品'],
    },
    met: {
      fee: ['common.activityText.freeGiftFeeSatisfied', '满{fee}元，可享{limit}件赠品'],
      quantity: ['common.activityText.freeGiftQtySatisfied', '满{quantity}件，可享{limit}件赠品'],
    },
    free: ['common.activityText.anyGiftQtySatisfied', '无门槛，可享{limit}件赠品'],
    more: {
      fee: ['common.activityText.freeGiftMoreFee', '。再加购{needFee}元，可享{nextDiscount}件赠品'],
      quantity: ['common.activityText.freeGiftMoreQuantity', '。再加购{needQuantity}件，可享{nextDiscount}件赠品'],
    },
  },
  [ACTIVITY_KEY_TYPE.fullRebate]: {
    unmet: {
      fee: ['common.activityText.fullRebateFeeNotSatisfied', '满{fee}元，返{limit}张优惠券'],
      quantity: ['common.activityText.fullRebateQuantityNotSatisfied', '满{quantity}件，返{limit}张优惠券'],
    },
    met: {
      fee: ['common.activityText.fullRebateFeeSatisfied', '满{fee}元，可返{limit}张优惠券'],
      quantity: ['common.activityText.fullRebateQuantitySatisfied', '满{quantity}件，可返{limit}张优惠券'],
    },
    free: ['common.activityText.anyFullRebateSatisfied', '无门槛，可返{limit}张优惠券'],
    more: {
      fee: ['common.activityText.fullRebateMoreFee', '。再加购{needFee}元，可返{nextDiscount}张优惠券'],
      quantity: ['common.activityText.fullRebateMoreQuantity', '。再加购{needQuantity}件，可返{nextDiscount}张优惠券'],
    },
  },
  [ACTIVITY_KEY_TYPE.composeFixedPrice]: {
    isAmount: true,
    unmet: { quantity: ['common.activityText.composeFixedPriceNotSatisfied', '满{quantity}件，享{discount}元组合价'] },
    met: { quantity: ['common.activityText.composeSatisfied', '满{quantity}件，已享{discount}元组合价'] },
    more: { quantity: ['common.activityText.composeFixedPriceExchangeMoreQuantity', '，再加购{needQuantity}件，可享{nextDiscount}元组合价'] },
  },
};

/**
 * A missing amount counts as 0, so it can be formatted even when the chosen text doesn't use it.
 */
const amount = (yuan = 0) => formatPrice({ price: yuan });
/**
 * Cuts the fraction instead of rounding, so 2.9 pieces are shown as 2.
 */
const pieces = (count = 0) => Math.trunc(count);

/**
 * Prepares the values for all texts at once, so a text can name any of them without a change in
 * `campaignText`.
 */
function valuesOf({ key, details = {} }: CampaignDisplay, isMet: boolean, selected: number) {
  const { fee, quantity, discount, needFee, needQuantity, nextDiscount, nextDiscountRatio = 0 } = details;
  // Before the threshold is reached, a deduction has its amount in `nextDiscount`: a fee of 100
  // and a `nextDiscount` of 10 give "减10.00元". Without a threshold the deduction already applies,
  // so `discount` is shown instead.
  const isPromised = key === ACTIVITY_KEY_TYPE.deduction && !isMet && !!(fee || needFee || quantity);
  // `limit` is the number of pieces at the current stage: `nextDiscount` before the threshold is
  // reached, `discount` after it. `nextDiscount` follows the unit of the kind, so 30 becomes 30.00
  // for a deduction but stays 30 for gifts.
  return {
    quantity,
    selected,
    nextDiscountRatio,
    fee: amount(fee),
    discount: amount(isPromised ? nextDiscount : discount),
    limit: pieces(isMet ? discount : nextDiscount),
    needFee: amount(needFee),
    needQuantity: pieces(needQuantity),
    nextDiscount: KINDS[key ?? '']?.isAmount ? amount(nextDiscount) : pieces(nextDiscount),
    percent: percentOff(nextDiscountRatio),
  };
}

/**
 * Describes what a campaign gives and what is missing for the next step: "满100.00元，已减10.00元。再加购50.00元，减30.00元".
 * `selected` is the number of gifts or add-on items that the user has chosen.
 */
export function campaignText({ display = {}, satisfied: isMet = false, giftSendType }: MatchedCampaign, selected = 0) {
  const { key = '', details = {} } = display;
  const kind = KINDS[key];
  if (!kind) return '';
  // The decisions below need these raw numbers. In `values` an amount of 0 is already formatted
  // text, which would count as true.
  const { fee, quantity, needFee, needQuantity, nextDiscount, nextDiscountRatio, useMode } = details;
  const values = valuesOf(display, isMet, selected);
  // An amount wins over a number of pieces when the details have both. `needFee` alone is enough
  // to choose it.
  const by = kind.met.fee && (fee || needFee) ? 'fee' : 'quantity';
  const format = (text?: Text) => (text ? translate(...text, values) : '');
  // All parts of the sentence go through the same `by`, so they can't mix money and pieces.
  const pick = (texts: ThresholdTexts) => format(texts[by]);

  // `by` is also 'quantity' when the details have no threshold at all, so the quantity itself must
  // be checked. With only `needFee`, `by` is 'fee' and the campaign isn't free.
  const isFree = by === 'quantity' && !quantity;
  // A discount without a threshold always applies, even if the back end doesn't mark it as satisfied.
  if (isFree && kind.free && (isMet || kind.isAmount)) return format(kind.free) + chosen();
  // From here on the threshold is reached, which the `met` and `more` texts rely on.
  if (!isMet) return pick((useMode === 'CYCLE' && kind.cycle) || kind.unmet);

  // A function declaration is hoisted, so the return for free campaigns above can already call it.
  function chosen() {
    // The exchange texts contain `{selected}` themselves, so only gifts need this addition.
    const isChosen = key === ACTIVITY_KEY_TYPE.freeGift && giftSendType === GIFT_SEND_TYPE.customerChoose;
    return isChosen ? format(['common.activityText.freeGiftChooses', '，已选{selected}件']) : '';
  }
  // Cut in the same way as the number on display, so a missing 0.5 pieces counts as 0 and adds no
  // next step.
  const isMissing = by === 'fee' ? needFee : pieces(needQuantity);
  const next = key === ACTIVITY_KEY_TYPE.percent ? nextDiscountRatio : nextDiscount;
  // A deduction only needs a defined next value, so 0 is accepted. The other kinds also treat 0 as
  // unknown.
  const isKnown = key === ACTIVITY_KEY_TYPE.deduction ? next !== undefined : !!next;
  // The `more` texts bring their own punctuation, so the parts are joined without a separator. For
  // 3 pieces at 149 and 3 more for 298, "满3件，已享149.00元组合价" is followed by "，再加购3件，可享298.00元组合价".
  return pick(kind.met) + chosen() + (isMissing && isKnown ? pick(kind.more) : '');
}

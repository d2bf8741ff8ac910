// biome-ignore-all format: a table reads best with a line for each text
import { type MessageId, translate } from '@/i18n/intl';
import { formatPrice } from '@/i18n/price';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { CodeTable } from '@/utils/constants/code-table';
import { ACTIVITY_KEY_TYPE } from '@/utils/constants/promotions';
import { percentOff } from '@/utils/numbers';

/**
 * Id and Chinese text stay together as a pair, so that they can be spread as the first two
 * arguments of `translate`.
 */
type Text = readonly [id: MessageId, chinese: string];
interface Texts {
  /** The benefit is an amount of money, not a number of items. */
  isAmount?: boolean;
  /** Text for a campaign without a threshold. */
  free?: Text;
  /** Texts below and above the threshold, which is an amount or a number of items. */
  unmet: { fee?: Text; quantity?: Text };
  /**
   * Uses the same two keys as `unmet`, so that one value can pick the text in either group.
   */
  met: { fee?: Text; quantity?: Text };
}

/**
 * Keyed by campaign type. A text may be left out: percent has none for a missing number of items,
 * and exchange has none without a threshold. No tip is shown in such a case. Deduction and percent
 * share two message ids, so the Chinese texts of these ids must stay the same in both entries.
 */
const TIPS: CodeTable<Texts> = {
  [ACTIVITY_KEY_TYPE.deduction]: {
    isAmount: true,
    free: ['member.search.deductionAnySatisfied', '无门槛，已减{discount}元'],
    unmet: {
      fee: ['member.search.noSatisfiedDeductionFee', '再加购{fee}元，减{discount}元'],
      quantity: ['member.search.noSatisfiedDeductionQuantity', '再加购{quantity}件，减{discount}元'],
    },
    met: {
      fee: ['member.search.satisfiedFee', '满{fee}元，已减{discount}元'],
      quantity: ['member.search.satisfiedDeductionQuantity', '满{quantity}件，已减{discount}元'],
    },
  },
  [ACTIVITY_KEY_TYPE.percent]: {
    isAmount: true,
    free: ['member.search.deductionAnySatisfied', '无门槛，已减{discount}元'],
    unmet: { fee: ['member.search.noSatisfiedPercentFee', '再加购{fee}元，享{rate}折'] },
    met: {
      fee: ['member.search.satisfiedFee', '满{fee}元，已减{discount}元'],
      quantity: ['member.search.satisfiedPercentQuantity', '满{quantity}件，享{rate}折'],
    },
  },
  [ACTIVITY_KEY_TYPE.exchange]: {
    unmet: {
      fee: ['member.search.noSatisfiedExchangeFee', '再加购{fee}元，享{discount}件换购'],
      quantity: ['member.search.noSatisfiedExchangeQuantity', '再加购{quantity}件，享{discount}件换购'],
    },
    met: {
      fee: ['member.search.satisfiedExchangeFee', '满{fee}元，享{discount}件换购'],
      quantity: ['member.search.satisfiedExchangeQuantity', '满{quantity}件，享{discount}件换购'],
    },
  },
  [ACTIVITY_KEY_TYPE.freeGift]: {
    free: ['member.search.anyGiftQtySatisfied', '无门槛，可享{discount}件赠品'],
    unmet: {
      fee: ['member.search.noSatisfiedFreeGiftFee', '再加购{fee}元，享{discount}件赠品'],
      quantity: ['member.search.noSatisfiedFreeGiftQuantity', '再加购{quantity}件，享{discount}件赠品'],
    },
    met: {
      fee: ['member.search.satisfiedFreeGiftFee', '已满{fee}元，享{discount}件赠品'],
      quantity: ['member.search.satisfiedFreeGiftQuantity', '已满{quantity}件，享{discount}件赠品'],
    },
  },
  [ACTIVITY_KEY_TYPE.fullRebate]: {
    unmet: {
      fee: ['member.search.noSatisfiedFullRebateFee', '再加购{fee}元，返{discount}张优惠券'],
      quantity: ['member.search.noSatisfiedFullRebateQuantity', '再加购{quantity}件，返{discount}张优惠券'],
    },
    met: {
      fee: ['member.search.satisfiedFullRebateFee', '已满{fee}元，返{discount}张优惠券'],
      quantity: ['member.search.satisfiedFullRebateQuantity', '已满{quantity}件，返{discount}张优惠券'],
    },
  },
  [ACTIVITY_KEY_TYPE.composeFixedPrice]: {
    isAmount: true,
    unmet: {
      fee: ['member.search.noSatisfiedFixedPriceFee', '再加购{fee}元，享{discount}元组合价'],
      quantity: ['member.search.noSatisfiedFixedPriceQuantity', '再加购{quantity}件，享{discount}元组合价'],
    },
    met: {
      fee: ['member.search.satisfiedFixedPriceFee', '已满{fee}元，享{discount}元组合价'],
      quantity: ['member.search.satisfiedFixedPriceQuantity', '已满{quantity}件，享{discount}元组合价'],
    },
  },
};

/**
 * An undefined amount is formatted as 0, so callers can pass optional fields directly.
 */
const amount = (yuan = 0) => formatPrice({ price: yuan });

/** Returns what is missing for the next benefit, or the current benefit. Undefined for an unknown campaign type. */
export function getActivityText({ satisfied: isMet = false, display = {} }: MatchedCampaign) {
  const { key = '', details = {} } = display;
  const tips = TIPS[key];
  // A type without an entry in the table ends here, before its texts are read.
  if (!tips) return undefined;
  // Cuts off a fraction, so 2.7 becomes 2 and 0.5 counts as nothing missing. `isFree` depends on
  // the cut value.
  const missing = Math.trunc(details.needQuantity ?? 0);
  // Free means that no threshold is given in either unit, reached or missing. A percent campaign
  // with just { discount: 3 } is free even if `satisfied` is false, and gives 无门槛，已减3.00元.
  const isFree = !details.fee && !details.needFee && !details.quantity && !missing;
  // Money wins over a number of items. With needFee 20 and needQuantity 2, the text asks for
  // 20.00元 more and leaves out the items.
  const by = details.fee || details.needFee ? 'fee' : 'quantity';
  // Either lookup can give undefined, which the `text &&` below hands on to the caller.
  const text = isFree ? tips.free : tips[isMet ? 'met' : 'unmet'][by];
  // A free campaign already applies, so it reads the current discount although `isMet` may be
  // false.
  const gives = isMet || isFree ? details.discount : details.nextDiscount;
  // Free campaigns need no case of their own here, because none of the `free` texts contains
  // {rate}.
  const rate = (isMet ? details.discountRatio : details.nextDiscountRatio) ?? 0;
  return (
    text &&
    translate(...text, {
      fee: amount(isMet ? details.fee : details.needFee),
      quantity: isMet ? details.quantity : missing,
      discount: tips.isAmount ? amount(gives) : Math.trunc(gives ?? 0),
      rate,
      percent: percentOff(rate),
    })
  );
}

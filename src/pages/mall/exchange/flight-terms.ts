/*
 * Builds the texts with the conditions of a seat from an airline code and an optional product
 * rule, falling back on fixed conditions per airline if there is no rule.
 */
import { translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';

/**
 * Also decides which airlines are known: `termsOf` returns an empty list for a code without an
 * entry.
 */
const NAMES: Partial<Record<string, string>> = { QZ: 'Korvana', DQ: 'Dastrel', SV: 'Selvane' };

const operatedBy = (carrier: string, cabins: string) =>
  translate('exchange.terms.carrier', '{carrier}实际承运；{cabins}舱；', { carrier, cabins });
const withMeal = () => translate('exchange.terms.meal', '含正餐或小食');
const withoutMeal = () => translate('exchange.terms.noMeal', '不含餐');

/**
 * Any unit but `WEIGHT` counts as pieces, and a missing amount shows as 0. With `WEIGHT` and 20
 * the checked part says 20KG; with no unit and 2 it says 2 pieces.
 */
function baggageOf(rule: ProductRule) {
  const { checkedLuggageIncluded, checkedLuggage = 0, checkedLuggageUnit } = rule;
  const { handLuggageIncluded, handLuggage = 0 } = rule;
  const checked = !checkedLuggageIncluded
    ? translate('exchange.terms.noChecked', '不含免费托运行李；')
    : checkedLuggageUnit === 'WEIGHT'
      ? translate('exchange.terms.kilos', '含免费托运行李{count}KG；', { count: checkedLuggage })
      : translate('exchange.terms.pieces', '含免费托运行李{count}件；', { count: checkedLuggage });
  const hand = handLuggageIncluded
    ? translate('exchange.terms.hand', '含手提行李{count}件', { count: handLuggage })
    : translate('exchange.terms.noHand', '不含手提行李');
  return checked + hand;
}

/** Returns the airline and cabin, the meal and the baggage of a seat. Empty for unknown airlines. */
export function termsOf(carrier = '', rule?: ProductRule): string[] {
  const name = NAMES[carrier];
  if (!name) return [];
  if (rule) {
    return [
      operatedBy(name, rule.cabins?.join() ?? ''),
      rule.mealIncluded ? withMeal() : withoutMeal(),
      baggageOf(rule),
    ];
  }
  // Without a rule, `QZ` gets cabin U with hand baggage only, and the other known airlines get
  // cabin G with a meal and 20KG.
  return carrier === 'QZ'
    ? [
        operatedBy(name, 'U'),
        withoutMeal(),
        translate('exchange.terms.handOnly', '不含免费托运行李，含一件手提行李'),
      ]
    : [
        operatedBy(name, 'G'),
        withMeal(),
        translate('exchange.terms.twenty', '含20KG免费托运行李；含一件手提行李'),
      ];
}

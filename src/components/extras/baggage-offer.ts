import type { AnclProduct, BaggageSpecification, ChosenExtra } from '@/services/types/flight/ancillaries';
import { readJson } from '@/utils/read-json';

/** What baggage measures. What can't be read says nothing. */
export const specificationOf = ({ productSpecification }: AnclProduct): BaggageSpecification =>
  typeof productSpecification === 'object' ? productSpecification : readJson(productSpecification);

/** Sold by the kilogram, not by the piece. */
export const isSoldByWeight = (product: AnclProduct) => specificationOf(product).bagUnit === 'KG';

/** The cheapest of what somebody may buy. `rights` are the member's, and count for the member alone. */
export const findBaggage = (products: AnclProduct[], rights: string[]) =>
  products
    .filter(
      ({ userIdentities }) => !userIdentities?.length || userIdentities.some(code => rights.includes(code)),
    )
    .reduce<AnclProduct | undefined>(
      (best, product) => (best && Number(best.salePrice) <= Number(product.salePrice) ? best : product),
      undefined,
    );

/**
 * Baggage that was chosen before something cheaper was known is replaced by this, where as much of it can be had in the
 * same unit.
 */
export function atBestPrice(bag: ChosenExtra, products: AnclProduct[], rights: string[]): ChosenExtra {
  const best = findBaggage(products, rights);
  if (!best || Number(best.salePrice) >= Number(bag.salePrice)) return bag;
  const { productCode, productName, salePrice, saleQuantity } = best;
  const isEnough = !saleQuantity || (bag.count ?? 0) <= saleQuantity;
  return isEnough && isSoldByWeight(best) === !!bag.isWeight
    ? { ...bag, productCode, productName, salePrice }
    : bag;
}

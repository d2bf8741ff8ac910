import type { AnclProduct, BaggageSpecification, ChosenExtra } from '@/services/types/flight/ancillaries';
import { readJson } from '@/utils/read-json';

/** Returns the size and weight of baggage. Ignores an invalid specification. */
export const specificationOf = ({ productSpecification }: AnclProduct): BaggageSpecification =>
  typeof productSpecification === 'object' ? productSpecification : readJson(productSpecification);

/** Whether baggage is sold by the kilogram instead of by the piece. */
export const isSoldByWeight = (product: AnclProduct) => specificationOf(product).bagUnit === 'KG';

/** Returns the cheapest product that a passenger may buy. `rights` are benefit codes: pass them only for the member. */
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
 * Replaces selected baggage by a cheaper product, if that is available in the same unit and quantity. Cheaper products
 * may only become known after the selection.
 */
export function withBestPrice(bag: ChosenExtra, products: AnclProduct[], rights: string[]): ChosenExtra {
  const best = findBaggage(products, rights);
  if (!best || Number(best.salePrice) >= Number(bag.salePrice)) return bag;
  const { productCode, productName, salePrice, saleQuantity } = best;
  const isEnough = !saleQuantity || (bag.count ?? 0) <= saleQuantity;
  return isEnough && isSoldByWeight(best) === !!bag.isWeight
    ? { ...bag, productCode, productName, salePrice }
    : bag;
}

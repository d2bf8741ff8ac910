import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { readJson } from '@/utils/read-json';

interface BaggageSpecification {
  luggageType?: string;
  bagUnit?: string;
  totalCount?: number;
  totalWeight?: number;
}

/** What the back end says of baggage in a JSON text. */
export const specificationOf = ({ productSpecification }: AnclProduct) =>
  readJson<BaggageSpecification>(productSpecification);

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

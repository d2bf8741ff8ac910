import { useFlightBooking } from '@/components/flight/flight-context';
import type { ExtraType } from '@/services/types/codes';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';

/** Manages an extra that the whole order has at most once. */
export function useOrderExtra(type: ExtraType) {
  const { ancilInfo, order, updateAnclBindOrder } = useFlightBooking();
  const { anclProducts = [] } = order;
  const isOfType = ({ productType }: ChosenExtra) => productType === type;
  const product = ancilInfo.orderProducts.find(isOfType);
  const line = anclProducts.find(isOfType);
  const store = (next?: ChosenExtra) =>
    updateAnclBindOrder([...anclProducts.filter(extra => !isOfType(extra)), ...(next ? [next] : [])]);
  return {
    product,
    line,
    /** Adds the extra, with details that are already known. */
    add(details?: ChosenExtra) {
      if (!product) return;
      const { productName, productCode, productType, salePrice } = product;
      store({ productName, productCode, productType, salePrice, count: 1, ...details });
    },
    /** Changes details of the added extra. */
    change: (details: ChosenExtra) => line && store({ ...line, ...details }),
    remove: () => store(),
  };
}

import { useFlightBooking } from '@/components/flight/flight-context';
import type { ExtraType } from '@/services/types/codes';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';

/** An extra that the whole order has once or not at all. */
export function useOrderExtra(type: ExtraType) {
  const { ancilInfo, order, updateAnclBindOrder } = useFlightBooking();
  const { anclProducts = [] } = order;
  const isIt = ({ productType }: ChosenExtra) => productType === type;
  const product = ancilInfo.orderProducts.find(isIt);
  const line = anclProducts.find(isIt);
  const store = (next?: ChosenExtra) =>
    updateAnclBindOrder([...anclProducts.filter(extra => !isIt(extra)), ...(next ? [next] : [])]);
  return {
    product,
    line,
    /** Orders it, with what is known of it by now. */
    add(details?: ChosenExtra) {
      if (!product) return;
      const { productName, productCode, productType, salePrice } = product;
      store({ productName, productCode, productType, salePrice, count: 1, ...details });
    },
    /** Changes fields of what was ordered. */
    change: (details: ChosenExtra) => line && store({ ...line, ...details }),
    remove: () => store(),
  };
}

import { ItemSkuModal } from '@/components/skus/item-sku-modal';
import { postApiTradeCartUpdateSku } from '@/services/trade';
import type { CartLine } from '@/services/types/trade/cart';
import { useCart } from './cart-context';

interface VariantSheetProps {
  /** The sheet is open while this is set. */
  line?: CartLine;
  onClose: () => void;
}

/** Sheet to choose another variant of the item, such as a colour or size. */
export function VariantSheet({ line, onClose }: VariantSheetProps) {
  const { cart, run } = useCart();
  return (
    <ItemSkuModal
      visible={!!line?.item?.id}
      shopItemId={line?.item?.id ?? ''}
      defaultShopSkuId={line?.sku?.id}
      handleSubmit={({ id: shopSkuId }) => {
        if (!line || shopSkuId === line.sku?.id) return;
        const cartLine = { id: line.id, shopSkuId };
        run(() => cart.change(params => postApiTradeCartUpdateSku({ ...params, cartLine })));
      }}
      onClose={onClose}
    />
  );
}

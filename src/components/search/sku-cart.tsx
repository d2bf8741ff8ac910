import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useRouteParams } from '@/app/shell/route-params';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { postApiTradeCartBatchAdd } from '@/services/trade';
import type { ItemSummary } from '@/services/types/item';
import type { ShopSku } from '@/services/types/item-detail';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { itemNameOf } from '../product/item-name';
import { ItemSkuModal } from '../skus/item-sku-modal';
import { useSearch } from './search-context';
import { searchParams } from './search-params';

/** Button that adds an item to the cart for the campaign of the search. */
export function SkuCart({ item }: { item: ItemSummary }) {
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const { campaignId, optionalParams } = useRouteParams(searchParams);
  const { onAdded } = useSearch();
  const withLogin = useWithLogin();
  const [isOpen, setIsOpen] = useState(false);
  const [add, isAdding] = useSubmit(async ({ id, salePrc }: ShopSku) => {
    const choice =
      optionalParams?.campaignGroupType === 'PLATFORM'
        ? { selectPlatformCampaign: campaignId }
        : { selectShopCampaign: campaignId };
    try {
      const isAdded = await postApiTradeCartBatchAdd([
        { shopSkuId: id, skuQty: 1, snapshotPrc: salePrc, ...choice },
      ]);
      onAdded?.();
      if (!isAdded) return;
      Toast.success(
        formatMessage({ id: 'trade.payResult.addShoppingSuccess', defaultMessage: '加入购物车成功' }),
        1,
      );
    } finally {
      // If the response was lost, the item may still be in the cart.
      refresh(['cartCount']);
    }
  });

  const campaignSkuIds = item.campaigns?.flatMap(({ skus = [] }) => skus.map(({ skuId }) => skuId)) ?? [];
  return (
    <>
      <PressArea
        aria-label={`${formatMessage({ id: 'item.actionBar.addCart', defaultMessage: '加入购物车' })} ${itemNameOf(item)}`}
        hitSlop={11}
        onPress={event => {
          event.stopPropagation();
          withLogin(() => setIsOpen(true))();
        }}
        style={styles.button}
      >
        <Icon type="shopping-cart" size={16} color={themes.$white} />
      </PressArea>
      {isOpen ? (
        <ItemSkuModal
          visible
          shopItemId={item.id}
          defaultShopSkuId={item.defaultSkuId}
          filterSkuList={skus =>
            campaignSkuIds.length ? skus.filter(({ id }) => campaignSkuIds.includes(id)) : skus
          }
          handleSubmit={add}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
      {isAdding ? <Loading toast visible /> : null}
    </>
  );
}

const styles = createStyle({
  button: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: '$primaryColor',
  },
});

import { getApiBasicGetSunCode } from '@/services/basic';
import { postApiDistributeShopItemCommissionByShopSkuId } from '@/services/distribution';
import type { Id } from '@/services/types/query';
import { formatTemplateMessage } from '@/utils/templates';

interface Recommended {
  /** Web address of the app. */
  url?: string;
  shopId?: Id;
  shopItemId?: Id;
  shopSkuId: Id;
  /** Distributor who gets the commission. */
  dId?: Id;
  /** True for flight products, which have separate pages. */
  isRandom: boolean;
  itemName: string;
  /** Name of the distributor. */
  name?: string;
}

/** Fetches the advertising text. After an error the item is shared without it. */
const getAdvertisement = (shopSkuId: Id) =>
  postApiDistributeShopItemCommissionByShopSkuId({ shopSkuId }).then(
    answer => answer?.advertisement,
    () => undefined,
  );

/** Returns the title, links and mini-program code for sharing an item as a distributor. */
export async function shareForReward({
  url,
  shopId,
  shopItemId,
  shopSkuId,
  dId,
  isRandom,
  itemName,
  name,
}: Recommended) {
  const [kind, page] = isRandom
    ? ['random-items', 'package/pages/random-item-detail/index']
    : ['items', 'package/pages/item-detail/index'];
  const [advertisement, sunCode] = await Promise.all([
    getAdvertisement(shopSkuId),
    getApiBasicGetSunCode({ path: page, scene: `sId=${shopId}&iId=${shopItemId}&dId=${dId}` }),
  ]);
  return {
    title: formatTemplateMessage(advertisement, { name, itemName }) || itemName,
    qrUrl: `${url}/${kind}/${shopId}/${shopItemId}?dId=${dId}`,
    path: `${page}?shopId=${shopId}&shopItemId=${shopItemId}&dId=${dId}`,
    sunCode,
  };
}

import { getApiBasicGetSunCode } from '@/services/basic';
import { postApiDistributeShopItemCommissionByShopSkuId } from '@/services/distribution';
import { quietly } from '@/services/quietly';
import type { Id } from '@/services/types/query';
import { formatTemplateMessage } from '@/utils/templates';

interface Recommended {
  /** The app's web address. */
  url?: string;
  shopId?: Id;
  shopItemId?: Id;
  shopSkuId: Id;
  /** The distributor to whom purchases count. */
  dId?: Id;
  /** Flight products have links and mini-program pages of their own. */
  isRandom: boolean;
  itemName: string;
  /** Who recommends it. */
  name?: string;
}

/** What to say when sharing. The item speaks for itself when nobody wrote anything. */
const getAdvertisement = (shopSkuId: Id) =>
  quietly(() => postApiDistributeShopItemCommissionByShopSkuId({ shopSkuId })).then(
    answer => answer?.advertisement,
    () => undefined,
  );

/** Title, link, page and code with which a distributor shares an item. */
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

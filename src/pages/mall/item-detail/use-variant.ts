import { useEffect, useState } from 'react';
import { getSkuNow } from '@/components/skus/sku-now';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import type { ShopSku } from '@/services/types/item-detail';
import { getAddressFromStorage, type ReceiveAddress, saveRegion } from '@/utils/delivery-region';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRefetch } from '@/utils/hooks/use-refetch';
import { type ItemStaticData, toDynamicData } from './item-data';

interface VariantQuery {
  sku: ShopSku;
  /** Region that the user has just chosen. Defaults to the last delivery region. */
  region?: ReceiveAddress;
  /** Shows a toast after a failure, because the user waits for the response. */
  showsErrors?: boolean;
}

async function getVariant(item: ItemStaticData, { sku, region, showsErrors }: VariantQuery) {
  const addressInfo = region ?? (await getAddressFromStorage());
  const ask = () => getSkuNow(sku.id, addressInfo);
  return { addressInfo, dynamicData: toDynamicData(await (showsErrors ? ask() : quietly(ask)), item, sku) };
}

/**
 * Loads the price and stock of the chosen variant. Until then, the previous variant is shown. After a failure it is
 * chosen again.
 */
export function useVariant(item: ItemStaticData, firstRegion?: ReceiveAddress) {
  const { answer, loading, error, ask } = useLatestAnswer((query: VariantQuery) => getVariant(item, query));
  const [asked, setAsked] = useState<VariantQuery>({ sku: item.firstSku });
  /** The item may be newer than the answer: both are refetched when the user returns. */
  const dynamicData = answer && {
    ...answer.dynamicData,
    sku: item.shopSkuList.find(({ id }) => id === answer.dynamicData.sku.id) ?? answer.dynamicData.sku,
  };
  const markedSku = dynamicData && !loading ? dynamicData.sku : asked.sku;

  const refetching = useRefetch({ refetch: () => load(), isOnShow: true });
  const load = usePersistFn((change?: Partial<VariantQuery>) => {
    // A refetch may replace the request for the user's choice. If it fails, the user must learn why the choice is gone.
    const query = { sku: markedSku, showsErrors: loading && asked.showsErrors, ...change };
    setAsked(query);
    refetching.onRequest();
    return ask(query);
  });
  const loadFirst = usePersistFn(() => load({ region: firstRegion }));
  useEffect(() => {
    loadFirst();
  }, []);

  const undo = usePersistFn(() => {
    refetching.onFailure();
    // Restores the region that the page still shows.
    if (asked.region && answer) saveRegion(answer.addressInfo);
  });
  useEffect(() => {
    if (error) undo();
  }, [error]);

  return { ...answer, dynamicData, markedSku, loading: loading || !answer, error, load };
}

import { useEffect, useState } from 'react';
import { getSkuNow } from '@/components/skus/sku-now';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import type { ShopSku } from '@/services/types/item-detail';
import { getAddressFromStorage, keepRegion, type ReceiveAddress } from '@/utils/delivery-region';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRenewal } from '@/utils/hooks/use-renewal';
import { type ItemStaticData, toDynamicData } from './item-data';

interface Question {
  sku: ShopSku;
  /** The buyer has just chosen it. Otherwise goods go where they went last. */
  region?: ReceiveAddress;
  /** People wait for the answer, so a toast tells a failure. */
  isTold?: boolean;
}

async function getVariant(item: ItemStaticData, { sku, region, isTold }: Question) {
  const addressInfo = region ?? (await quietly(getAddressFromStorage));
  const ask = () => getSkuNow(sku.id, addressInfo);
  return { addressInfo, dynamicData: toDynamicData(await (isTold ? ask() : quietly(ask)), item, sku) };
}

/**
 * The variant that the buyer has marked, with its price and stock at the place of delivery. Until these have come
 * those of the last one show. When they can't be had, the mark goes back to it.
 */
export function useVariant(item: ItemStaticData, firstRegion?: ReceiveAddress) {
  const { answer, loading, error, ask } = useLatestAnswer((question: Question) => getVariant(item, question));
  const [asked, setAsked] = useState<Question>({ sku: item.firstSku });
  const markedSku = answer && !loading ? answer.dynamicData.sku : asked.sku;

  const renewal = useRenewal({ renew: () => load(), isOnShow: true });
  const load = usePersistFn((change?: Partial<Question>) => {
    const question = { sku: markedSku, region: answer ? undefined : firstRegion, ...change };
    setAsked(question);
    renewal.asked();
    return ask(question);
  });
  useEffect(() => {
    load();
  }, []);

  const undo = usePersistFn(() => {
    renewal.failed();
    // The region that the page still shows counts again.
    if (asked.region && answer) keepRegion(answer.addressInfo);
  });
  useEffect(() => {
    if (error) undo();
  }, [error]);

  return { ...answer, markedSku, loading: loading || !answer, error, load };
}

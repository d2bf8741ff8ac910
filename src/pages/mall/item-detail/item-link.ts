import { useState } from 'react';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { decodeObject, formatUrl, getQueryData } from '@/utils/url';
import type { ItemLink, PurchaseSource } from './item-context';

/** Both pages of items open with the same parameters. */
export const itemParams = {
  shopItemId: text,
  shopId: text,
  dId: text,
  /** To join a group. */
  groupId: text,
  activityId: text,
  /** A whole link to the page. */
  q: text,
  /** What a mini program's code says: "sId=1&iId=2&dId=3". */
  scene: text,
  /** Of a live stream. */
  custom_params: text,
  /** What the buyer was about to do with another item of the series. */
  wanted: handedOver<{ source?: PurchaseSource }>(),
};

type Given = {
  [Name in 'shopItemId' | 'shopId' | 'dId' | 'groupId' | 'activityId' | 'q' | 'scene']?: string;
} & {
  custom_params?: string;
};

const ITEM_PATH = /^\/items\/([^/]+)\/([^/]+)\/?$/;

/** Whose page it is, wherever the parameters say so. */
export function readItemLink({ q, scene = '', custom_params, ...given }: Given): ItemLink {
  const [, shopId, shopItemId] = ITEM_PATH.exec(formatUrl(q).pathname) ?? [];
  const code = getQueryData(`?${decodeObject(scene)}`);
  const coded = (name: string) => [code[name]].flat()[0];
  return {
    shopId: given.shopId ?? shopId ?? coded('sId'),
    shopItemId: given.shopItemId ?? shopItemId ?? coded('iId'),
    dId: given.dId ?? coded('dId'),
    groupId: given.groupId,
    activityId: given.activityId,
    isLive: !!custom_params,
  };
}

/** The same item opened again, as from its order, is still that of the link which led to it. */
export function useItemLink(): ItemLink {
  const link = readItemLink(useRouteParams(itemParams));
  const [kept, setKept] = useState(link);
  const isSame = kept.shopId === link.shopId && kept.shopItemId === link.shopItemId;
  const isBare = !link.dId && !link.groupId && !link.activityId;
  if (isSame && isBare) return kept;
  if (JSON.stringify(kept) !== JSON.stringify(link)) setKept(link);
  return link;
}

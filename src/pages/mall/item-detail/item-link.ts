import { useState } from 'react';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { decodeObject, formatUrl, getQueryData } from '@/utils/url';
import type { ItemLink, PurchaseSource } from './item-context';

/** Route parameters of both item pages. */
export const itemParams = {
  shopItemId: text,
  shopId: text,
  dId: text,
  /** Group to join, and its promotion. */
  groupId: text,
  activityId: text,
  /** Full URL of the item's page. */
  q: text,
  /** Parameters from a mini-program code, such as "sId=1&iId=2&dId=3". */
  scene: text,
  /** Set by live streams. */
  custom_params: text,
  /** Action that the user had started with another item of the series. */
  wanted: handedOver<{ source?: PurchaseSource }>(),
};

type LinkParams = {
  [Name in 'shopItemId' | 'shopId' | 'dId' | 'groupId' | 'activityId' | 'q' | 'scene']?: string;
} & {
  custom_params?: string;
};

const ITEM_PATH = /^\/items\/([^/]+)\/([^/]+)\/?$/;

/** Reads the item's parameters, in whichever form they are passed. */
export function readItemLink({ q, scene = '', custom_params, ...given }: LinkParams): ItemLink {
  const [, shopId, shopItemId] = ITEM_PATH.exec(formatUrl(q).pathname) ?? [];
  const code = getQueryData(`?${decodeObject(scene)}`);
  const fromCode = (name: string) => [code[name]].flat()[0];
  return {
    shopId: given.shopId ?? shopId ?? fromCode('sId'),
    shopItemId: given.shopItemId ?? shopItemId ?? fromCode('iId'),
    dId: given.dId ?? fromCode('dId'),
    groupId: given.groupId,
    activityId: given.activityId,
    isLive: !!custom_params,
  };
}

/** Keeps the parameters of the first link when the same item is opened again, for example from its order. */
export function useItemLink(): ItemLink {
  const link = readItemLink(useRouteParams(itemParams));
  const [kept, setKept] = useState(link);
  const isSame = kept.shopId === link.shopId && kept.shopItemId === link.shopItemId;
  const isPlainLink = !link.dId && !link.groupId && !link.activityId;
  if (isSame && isPlainLink) return kept;
  if (JSON.stringify(kept) !== JSON.stringify(link)) setKept(link);
  return link;
}

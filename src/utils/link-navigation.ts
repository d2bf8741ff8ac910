import { isAndroid, isIOS, isWechat } from '@/platform/flags';
import { NavigationService, type Operation } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { request } from '@/services/request';
import type { Id } from '@/services/types/query';
import { DEVICE_TYPE } from './constants/client-types';
import { formatUrl } from './url';

interface LinkRequest {
  /** A path of the app or a web address. */
  path: string;
  /** Host name of the app's own web site, whose addresses open as paths. */
  host: string;
  /** Of the page that shows another web site. */
  title?: string;
  action?: Operation;
  /** Takes the place of the move when `path` is no web address. */
  failCallback?: () => void;
}

/** Opens a link of any origin: a notification's target, a scanned code. */
export function jumpTo({ path, host, title, action = 'navigate', failCallback }: LinkRequest) {
  if (!/^https?:\/\//i.test(path)) {
    if (failCallback) failCallback();
    else NavigationService[action]({ path });
    return;
  }
  const { hostname, pathname, search, url } = formatUrl(path);
  if (hostname !== host) {
    NavigationService[action]('WebPage', { title, url: path });
  } else if (pathname === '/api/drovel/app/inject/upgradeKey') {
    request(url).catch(ignoreRequestError);
    NavigationService.navigate('WebPage', { title, url: path });
  } else {
    const designed = pathname === '/activity' && new URLSearchParams(search).get('path');
    NavigationService[action]({ path: designed || (pathname === '/' ? `/index${search}` : url) });
  }
}

/** Leaves a finished flow: opens the route in place of the last `depth` screens, so that nobody goes back into it. */
export const resetAndNavigate = NavigationService.resetAndNavigate;

interface ShareRequest {
  /** Base address of the web site. */
  sharePathPrefix: string;
  shopItemId?: Id;
  skuId?: Id;
  shopId?: Id;
  /** Who shares the item. */
  userId?: Id;
  categoryId?: Id;
  /** Of a group-buying order, which is shared in place of its item. */
  orderLineId?: Id;
  groupId?: Id;
}

/** The web address that a shared item or group-buying order points to. */
export function getQrUrl(share: ShareRequest): string {
  const { sharePathPrefix, shopItemId, skuId, shopId, userId, categoryId, orderLineId, groupId } = share;
  if (orderLineId) return `${sharePathPrefix}/buyer/group/detail/${orderLineId}?groupId=${groupId}`;
  const item = `${sharePathPrefix}/items/${shopItemId}/${skuId}/${shopId}`;
  if (!userId) return item;
  return `${item}?shareCode=${userId}:${shopItemId}${categoryId ? `&categoryId=${categoryId}` : ''}`;
}

/** The kind of client, as the back end names it. */
export function getClientType() {
  if (isWechat) return DEVICE_TYPE.wechat;
  if (isIOS) return DEVICE_TYPE.ios;
  return isAndroid ? DEVICE_TYPE.android : DEVICE_TYPE.h5;
}

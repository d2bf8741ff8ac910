import { isAndroid, isIOS, isWechat } from '@/platform/flags';
import { NavigationService, type Operation } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { request } from '@/services/request';
import type { Id } from '@/services/types/query';
import { DEVICE_TYPE } from './constants/client-types';
import { formatUrl } from './url';

interface LinkRequest {
  /** Path of the app, or a URL. */
  path: string;
  /** Host name of the app's own web site. Its URLs open as paths of the app. */
  host: string;
  /** Title of the web page screen. */
  title?: string;
  action?: Operation;
  /** Called instead of the navigation if `path` is no URL. */
  failCallback?: () => void;
}

/** Opens a link from outside the app, such as a notification's target or a scanned code. */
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

/** Closes a finished flow: replaces the last `depth` screens, so that the user can't go back to them. */
export const resetAndNavigate = NavigationService.resetAndNavigate;

interface ShareRequest {
  /** Base URL of the web site. */
  sharePathPrefix: string;
  shopItemId?: Id;
  skuId?: Id;
  shopId?: Id;
  /** The user who shares the item. */
  userId?: Id;
  categoryId?: Id;
  /** Set for a group-buying order, which is shared instead of its item. */
  orderLineId?: Id;
  groupId?: Id;
}

/** Returns the URL of a shared item or group-buying order. */
export function getQrUrl(share: ShareRequest): string {
  const { sharePathPrefix, shopItemId, skuId, shopId, userId, categoryId, orderLineId, groupId } = share;
  if (orderLineId) return `${sharePathPrefix}/buyer/group/detail/${orderLineId}?groupId=${groupId}`;
  const item = `${sharePathPrefix}/items/${shopItemId}/${skuId}/${shopId}`;
  if (!userId) return item;
  return `${item}?shareCode=${userId}:${shopItemId}${categoryId ? `&categoryId=${categoryId}` : ''}`;
}

/** Returns the client type for the back end. */
export function getClientType() {
  if (isWechat) return DEVICE_TYPE.wechat;
  if (isIOS) return DEVICE_TYPE.ios;
  return isAndroid ? DEVICE_TYPE.android : DEVICE_TYPE.h5;
}

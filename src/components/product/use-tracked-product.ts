import { useCommonData } from '@/app/shell/common-data/common-data';
import type { ItemSummary } from '@/services/types/item';
import type { Id } from '@/services/types/query';
import type { UmArguments } from '@/utils/tracking/events';
import type { ExposeParams } from '@/utils/tracking/expose';
import { SessionManage } from '@/utils/tracking/session';
import { trackEvent } from '@/utils/tracking/track';
import { openItem } from './open-item';

export interface TrackedProps {
  item: ItemSummary;
  /** By default opens the item's page. */
  onPress?: () => void;
  /** Tracks views and taps. */
  isExpose?: boolean;
  /** Tracking data of the list. */
  exposeProps?: ExposeParams;
  /** Id of the list, used as a prefix for the ids of its cards. Without it only taps are tracked. */
  wrapperId?: string;
}

const text = (value?: string | number) => String(value ?? '');

/** Overrides of the default tracking data. */
interface Reported {
  goodsId?: Id;
  price?: number;
  list?: ExposeParams;
  /** Whether the item's page reports this list as the source of a purchase. */
  isOrigin?: boolean;
}

/** Provides the tracking data of an item's card, and its press handler. */
export function useTrackedProduct(
  { item, onPress, isExpose, exposeProps = {} }: TrackedProps,
  {
    goodsId = item.id,
    price = item.lowPrc,
    list = { Um_Key_Url: text(exposeProps.Um_Key_Url) },
    isOrigin = true,
  }: Reported = {},
) {
  const { user } = useCommonData();
  const { id, shopId = item.site?.id } = item;
  const product: UmArguments = {
    Um_Key_GoodsID: text(goodsId),
    Um_key_ShopID: text(shopId),
    Um_Key_SalePrice: text(price),
    Um_Key_ActivityPrice: text(price),
    Um_Key_UserID: text(user?.id),
  };
  const { Um_Key_ComponentType, Um_Key_ElementInfo } = exposeProps;
  const element = { Um_Key_ComponentType, Um_Key_ElementInfo };

  function press() {
    if (isExpose) {
      if (isOrigin) SessionManage.updateElement(element);
      const Um_Key_TargetUrl = `/items/${text(shopId)}/${text(id)}`;
      const args = { ...element, Um_Key_TargetUrl, ...list, ...product };
      trackEvent({ eventId: 'Um_Event_pageClick', args });
    }
    if (onPress) onPress();
    else openItem({ ...item, shopId });
  }
  return { product, element, press };
}

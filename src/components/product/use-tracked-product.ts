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
  /** Takes the place of the item's page. */
  onPress?: () => void;
  /** Reports what a reader sees and taps. */
  isExpose?: boolean;
  /** What the reports say of the list. */
  exposeProps?: ExposeParams;
  /** The list's id, which begins those of its cards. Without it only taps are reported. */
  wrapperId?: string;
}

const text = (value?: string | number) => String(value ?? '');

/** What reports say of an item, its price and its list, where a list has ways of its own. */
interface Reported {
  goodsId?: Id;
  price?: number;
  list?: ExposeParams;
  /** Whether the item's page tells that its buyers come from here. */
  isOrigin?: boolean;
}

/** What a card reports of its item, and what a tap on it does. */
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

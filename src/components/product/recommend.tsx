/*
 * Covers a card with two answers, "like" and "dislike". Either one sends a tracking event that
 * combines the user, the item and the list element the card belongs to, then closes the overlay
 * and confirms with a toast. A press on the veil around the answers closes it without sending
 * anything.
 */
import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import type { ElementRecord } from '@/utils/tracking/session';
import { trackEvent } from '@/utils/tracking/track';
import { PureImage } from '../image/pure-image';
import { itemNameOf } from './item-name';

interface RecommendProps {
  item: ItemSummary;
  /**
   * Identifies the component and element that showed the item, so that the feedback can be
   * attributed to them.
   */
  element: ElementRecord;
  /**
   * The overlay has no state for its visibility: the parent must unmount it here.
   */
  onClose: () => void;
}

/** Overlay on the card of a recommended item that asks whether the user likes it. */
export function Recommend({ item, element, onClose }: RecommendProps) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  function sendFeedback(isLiked: boolean) {
    // Reported as both sale and activity price. The fallback matters because `String(undefined)`
    // would send the word "undefined"; the ids below have it for the same reason.
    const price = String(item.salePrc ?? '');
    trackEvent({
      eventId: 'Um_Event_ItemFeedBack',
      args: {
        Um_Key_UserID: String(user?.id ?? ''),
        Um_Key_ComponentType: element.Um_Key_ComponentType ?? '',
        Um_Key_ElementInfo: element.Um_Key_ElementInfo ?? '',
        Um_Key_GoodsID: String(item.id ?? ''),
        Um_key_ShopID: String(item.shopId ?? ''),
        Um_Key_SalePrice: price,
        Um_Key_ActivityPrice: price,
        Um_Key_IsLike: isLiked ? '1' : '0',
        Um_Key_GoodsName: itemNameOf(item),
      },
    });
    // Both answers close the overlay here, without waiting for a result of the tracking call.
    onClose();
    Toast.info(
      isLiked
        ? formatMessage({ id: 'app.recommend.liked', defaultMessage: '点击喜欢' })
        : formatMessage({ id: 'app.recommend.disliked', defaultMessage: '点击不喜欢' }),
    );
  }
  // The answers lie inside the pressable veil. The innermost press area handles a touch, so an
  // answer doesn't also trigger the veil's `onClose`.
  return (
    <PressArea dims={false} onPress={onClose} style={styles.veil}>
      <View style={styles.box}>
        <PressArea onPress={() => sendFeedback(true)} style={[styles.answer, styles.first]}>
          <PureImage source={require('@/images/like.png')} style={styles.icon} />
          <FormattedMessage id="app.recommend.like" defaultMessage="喜欢" style={styles.word} />
        </PressArea>
        <PressArea onPress={() => sendFeedback(false)} style={styles.answer}>
          <PureImage source={require('@/images/dislike.png')} style={styles.icon} />
          <FormattedMessage id="app.recommend.dislike" defaultMessage="不喜欢" style={styles.word} />
        </PressArea>
      </View>
    </PressArea>
  );
}

/**
 * `inset: 0` stretches the veil over its parent. Only the first answer has a right border, which
 * forms the divider.
 */
const styles = createStyle({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    backgroundColor: '$shade',
  },
  box: {
    flexDirection: 'row',
    width: 121,
    height: 60,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  answer: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  first: { borderRightWidth: 1, borderRightColor: '$colorBorder' },
  icon: { width: 20, height: 20 },
  word: { text: 'small' },
});

import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiTradeCartUpdateCampaign } from '@/services/trade';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { CartCampaignGroup } from '@/services/types/trade/cart';
import { campaignText } from '@/utils/campaign-text';
import { ACTIVITY_KEY_TYPE, GIFT_SEND_TYPE } from '@/utils/constants/promotions';
import { createStyle, themes } from '@/utils/theme';
import { useCart } from './cart-context';
import { PromotionTag } from './promotion-tag';

interface CampaignBannerProps {
  campaign: MatchedCampaign;
  /** Its lines in the cart, and how many gifts or add-ons are chosen. */
  group?: Pick<CartCampaignGroup, 'giftLineInfoList' | 'campaignSelectedQuantity'>;
}

/** What a campaign gives for the lines below it, and the way to get more out of it. */
export function CampaignBanner({ campaign, group = {} }: CampaignBannerProps) {
  const { formatMessage } = useIntl();
  const { scope, screen, cart, run } = useCart();
  const leave = useLeave();
  const { id, groupType, satisfied, playTags, display, lines = [] } = campaign;
  const isOfShop = groupType === 'SHOP';

  /** The lines take part in it from now on, so that what is added counts. */
  const gather = () =>
    run(async () => {
      const choice = isOfShop ? { selectShopCampaign: id } : { selectPlatformCampaign: id };
      const cartLines = lines.map(line => ({ id: line, ...choice }));
      await cart.settle();
      await cart.inTurn(() => postApiTradeCartUpdateCampaign({ needRefreshCart: false, cartLines }));
      const { playDescription } = campaign;
      const optionalParams = { campaignGroupType: groupType, playDescription, ...scope, prevScreen: screen };
      leave(() => NavigationService.navigate('GetherOrder', { campaignId: id, optionalParams }));
    });

  function choose() {
    const { discountId, validContentId, lastMatchedStep } = campaign;
    NavigationService.navigate('PromotionList', {
      campaignId: id,
      discountId,
      validContentId,
      lastMatchedStep,
      display,
      cartLineIds: lines.length ? lines.join() : undefined,
      giftLineInfoList: group.giftLineInfoList ?? [],
    });
  }

  function findAction(): [string, () => void] {
    const { needFee, needQuantity } = display?.details ?? {};
    const look = formatMessage({ id: 'trade.cart.table.activityViewBtn', defaultMessage: '去逛逛' });
    if (satisfied && campaign.giftSendType === GIFT_SEND_TYPE.systemChoose) return [look, gather];
    if (satisfied && display?.key === ACTIVITY_KEY_TYPE.freeGift)
      return [
        formatMessage({ id: 'trade.cart.table.activityFreeGiftBtn', defaultMessage: '选赠品' }),
        choose,
      ];
    if (satisfied && display?.key === ACTIVITY_KEY_TYPE.exchange)
      return [
        formatMessage({ id: 'trade.cart.table.activityExchangeBtn', defaultMessage: '去换购' }),
        choose,
      ];
    if (satisfied && !needFee && !needQuantity) return [look, gather];
    return [formatMessage({ id: 'trade.cart.table.activityAddonBtn', defaultMessage: '去凑单' }), gather];
  }
  const [name, act] = findAction();

  return (
    <View style={styles.row}>
      <PromotionTag level={groupType}>{playTags}</PromotionTag>
      <Text style={styles.text}>{campaignText(campaign, group.campaignSelectedQuantity)}</Text>
      <PressArea reach={12} onPress={act} style={styles.action}>
        <Text style={[styles.name, isOfShop && styles.ofShop]}>{name}</Text>
        <Icon type="right" size={12} color={isOfShop ? themes.$noticeText : themes.$primaryColor} />
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 8 },
  text: { text: 'small', flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { text: 'small', color: '$primaryColor' },
  ofShop: { color: '$noticeText' },
});

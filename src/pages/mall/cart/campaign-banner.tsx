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
  /** The chosen gifts or add-ons, and their number. */
  group?: Pick<CartCampaignGroup, 'giftLineInfoList' | 'campaignSelectedQuantity'>;
}

/** Shows what a campaign grants, with a button to get more from it. */
export function CampaignBanner({ campaign, group = {} }: CampaignBannerProps) {
  const { formatMessage } = useIntl();
  const { scope, screen, cart, run } = useCart();
  const leave = useLeave();
  const { id, groupType, satisfied, playTags, display, lines = [] } = campaign;
  const isOfShop = groupType === 'SHOP';

  /** Selects the campaign for its lines, so that added items count towards it. */
  const openGatherOrder = () =>
    run(async () => {
      const choice = isOfShop ? { selectShopCampaign: id } : { selectPlatformCampaign: id };
      const cartLines = lines.map(line => ({ id: line, ...choice }));
      await cart.settle();
      await cart.enqueue(() => postApiTradeCartUpdateCampaign({ needRefreshCart: false, cartLines }));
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
    const browse = formatMessage({ id: 'trade.cart.table.activityViewBtn', defaultMessage: '去逛逛' });
    if (satisfied && campaign.giftSendType === GIFT_SEND_TYPE.systemChoose) return [browse, openGatherOrder];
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
    if (satisfied && !needFee && !needQuantity) return [browse, openGatherOrder];
    return [
      formatMessage({ id: 'trade.cart.table.activityAddonBtn', defaultMessage: '去凑单' }),
      openGatherOrder,
    ];
  }
  const [name, act] = findAction();

  return (
    <View style={[styles.row, !isOfShop && styles.ofPlatform]}>
      <PromotionTag level={groupType}>{playTags}</PromotionTag>
      <Text style={styles.text}>{campaignText(campaign, group.campaignSelectedQuantity)}</Text>
      <PressArea hitSlop={12} onPress={act} style={styles.action}>
        <Text style={[styles.name, isOfShop && styles.ofShop]}>{name}</Text>
        <Icon type="right" size={12} color={isOfShop ? themes.$noticeText : themes.$primaryColor} />
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 8 },
  ofPlatform: { paddingVertical: 12 },
  text: { text: 'small', flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { text: 'small', color: '$primaryColor' },
  ofShop: { color: '$noticeText' },
});

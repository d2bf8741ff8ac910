/*
 * Shows a floating button with the reward a distributor can earn, and opens the share dialog on a
 * press. The reward comes from the item's static data, by the user's distributor type where
 * possible. A press first prepares the shared link with the distributor's id and the current SKU,
 * then passes the result to the dialog. The same reward options feed both the button's label and
 * the dialog.
 */
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { Icon } from '@/components/icon/icon';
import { formatReward } from '@/components/share/format-reward';
import { shareForReward } from '@/components/share/share-for-reward';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { DISTRIBUTOR_APPLY_STATUS } from '@/utils/constants/distribution';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';
import { useItemDetail } from './item-context';

/** Mystery products have separate links and mini-program pages. */
const RANDOM: (string | undefined)[] = [ITEM_BUSINESS_TYPE_DICT.random, ITEM_BUSINESS_TYPE_DICT.newRandom];

/** Shows distributors their reward for the item, and shares it with their id. */
export function DistributeButton() {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  const { user, distributorInfo } = useCommonData();
  const { staticData, dynamicData } = useItemDetail();
  const { openShareModal } = useOpenShareModal();

  const { itemInfo, distributeRewardInfo, isDistributionItem } = staticData;
  const { shopItemId, shopId, itemName = '', businessType } = itemInfo;
  // Rewards are keyed by the id of the distributor type. Without an entry for the user's type,
  // this is undefined and the item's general reward applies.
  const ofMyType = distributeRewardInfo[distributorInfo?.distributorType?.id ?? ''];
  // Each field falls back separately, and only on null or undefined. A reward of 0 for the user's
  // type therefore isn't replaced by the general one, and it hides the button.
  const options = {
    disType: ofMyType?.rewardType ?? staticData.distributionRewardType,
    disItemPrice: ofMyType?.reward ?? staticData.distributionReward,
  };
  // Undefined for users who aren't distributors; the check before the JSX then keeps the button
  // away, so share can't be pressed without an id.
  const dId = distributorInfo?.id;

  // The link must be ready before the dialog opens, since the dialog needs its qrUrl. If preparing
  // it fails, the dialog stays closed.
  const [share, isPreparing] = useSubmit(async () => {
    const shared = await shareForReward({
      url,
      shopId,
      shopItemId,
      dId,
      itemName,
      shopSkuId: dynamicData.sku.id,
      isRandom: RANDOM.includes(businessType),
      name: user?.username || user?.nickname,
    });
    // The spread comes first, so the image, price and content set here win over fields of the same
    // name in shared.
    openShareModal({
      type: 'item',
      options,
      shareBrowserUrl: shared.qrUrl,
      shareInfo: {
        ...shared,
        image: itemInfo.mainImage,
        price: dynamicData.price,
        content:
          itemInfo.advertise ||
          formatMessage({
            id: 'trade.itemDetail.shareDefault.content',
            defaultMessage: '我发现这个东西超值，你快看看！',
          }),
      },
    });
  });

  const reward = options.disItemPrice ? formatReward(options, formatMessage) : undefined;
  const isFrozen = distributorInfo?.status === DISTRIBUTOR_APPLY_STATUS.frozen;
  // This return must stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!user?.id || !dId || isFrozen || !isDistributionItem || !reward) return null;
  return (
    <>
      <PressArea dims={false} hitSlop={8} onPress={share} style={styles.button}>
        <Icon type="share" size={16} color={themes.$white} />
        <Text maxFontSizeMultiplier={1.3} style={styles.text}>
          {formatMessage({ id: 'itemDetail.distribution.highestEarning', defaultMessage: '最高赚' })}
          {reward}
        </Text>
      </PressArea>
      <Loading toast visible={isPreparing} />
    </>
  );
}

const styles = createStyle({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 80,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    paddingRight: 8,
    paddingLeft: 12,
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    backgroundColor: '$primaryColorRed',
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  text: { text: 'small', color: '$white' },
});

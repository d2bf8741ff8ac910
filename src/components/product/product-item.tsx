/*
 * Renders one item for a distributor: a press on the picture or texts opens the item's page, and
 * the buttons below change whether it is in the user's shop or share it. Adding and removing run
 * through one confirm dialog and one submit function, which switches the local shop state after
 * the request and so also changes the buttons. Sharing first awaits the share data and then opens
 * the modal. The distributor id is resolved once for the card and goes to both the item's page and
 * the share.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useEnv } from '@/app/shell/contexts';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { useControllableState } from '@/kit/use-controllable-state';
import {
  postApiDistributeShopItemAddByItemId,
  postApiDistributeShopItemRemoveByItemId,
} from '@/services/distribution';
import type { DistributorItem } from '@/services/types/distribution';
import type { Id } from '@/services/types/query';
import { ExchangeProductType } from '@/utils/constants/items';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { Touchable } from '../layout/touchable';
import { Price } from '../price/price';
import { formatReward } from '../share/format-reward';
import { shareForReward } from '../share/share-for-reward';
import { useOpenShareModal } from '../share/use-open-share-modal';
import { itemNameOf } from './item-name';
import { openItem } from './open-item';

type Action = 'remove' | 'add' | 'share';
/**
 * With this default, at most two buttons appear, because "remove" and "add" exclude each other.
 */
const ALL: Action[] = ['remove', 'add', 'share'];

/**
 * `add` and `remove` take the same object as the `handleRemove` prop, so the submit function can
 * pick one of the three and call it in the same way.
 */
const add = ({ shopItemId }: { shopItemId: Id }) =>
  postApiDistributeShopItemAddByItemId({ itemId: shopItemId });
const remove = ({ shopItemId }: { shopItemId: Id }) =>
  postApiDistributeShopItemRemoveByItemId({ itemId: shopItemId });

interface ProductItemProps {
  data: DistributorItem;
  /** Distributor who gets the commission, by default the user. */
  distributorId?: Id;
  /** Buttons, in this order. "remove" only shows for items in the user's shop, "add" only for others. */
  actions?: Action[];
  /** Replaces the default request that removes the item from the shop. */
  handleRemove?: (item: { shopItemId: Id }) => Promise<unknown>;
  /**
   * Runs after the add request has succeeded, not after a removal.
   */
  onAdded?: () => void;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Card of an item for distributors, with its commission and buttons to add it to their shop. */
export function ProductItem({
  data,
  distributorId,
  actions = ALL,
  handleRemove = remove,
  onAdded,
  wrapStyle,
}: ProductItemProps) {
  const { formatMessage } = useIntl();
  const { distributorInfo } = useCommonData();
  const { id: shopItemId, lowPrc, salePrc, mainImage } = data;
  // Stays undefined if neither the prop nor the user's distributor info provides an id.
  const dId = distributorId ?? distributorInfo?.id;
  // Keeps the new state until the list provides a new record.
  const [isInShop = false, setIsInShop] = useControllableState(
    data.inDistributionVirtualShop,
    data.inDistributionVirtualShop,
    data,
  );
  const [share, isPreparing] = useShare(data, dId);
  // The caller passes the direction, because the state only changes once the request is done.
  const [change, isChanging] = useSubmit(async (isRemoval: boolean) => {
    // Must be awaited before the state changes: if the request rejects, the lines below are
    // skipped, so the card keeps its old buttons and `onAdded` isn't called.
    await (isRemoval ? handleRemove : add)({ shopItemId });
    setIsInShop(!isRemoval);
    if (!isRemoval) onAdded?.();
  });
  // Question, button text and submitted direction all derive from the same `isInShop`. For an item
  // in the shop, the dialog asks about removal and confirming calls `change(true)`, which sets the
  // state to false.
  const confirmChange = () =>
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      isInShop
        ? formatMessage({ id: 'distribution.common.askToRemove', defaultMessage: '确定移出我的店铺吗？' })
        : formatMessage({ id: 'distribution.common.askToAdd', defaultMessage: '确定加入我的店铺吗？' }),
      () => change(isInShop),
      {
        okText: isInShop
          ? formatMessage({ id: 'common.ask.remove', defaultMessage: '确定' })
          : formatMessage({ id: 'common.ask.add', defaultMessage: '确定' }),
        activeOk: true,
      },
    );
  // Serves as both label and switch: without a reward, the share button is disabled and says that
  // no income is expected.
  const reward = formatReward(rewardOf(data), formatMessage);

  return (
    <View style={[styles.card, wrapStyle]}>
      <Touchable onPress={() => openItem({ ...data, dId })} style={styles.row}>
        <ProductImage src={mainImage} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {itemNameOf(data)}
          </Text>
          <Price item={{ lowPrc: lowPrc ?? salePrc }} />
        </View>
      </Touchable>
      {actions.length ? (
        <View style={styles.buttons}>
          {actions.map(action => {
            // Comes before the check of the shop state, because sharing is possible whether or not
            // the item is in the shop.
            if (action === 'share') {
              return (
                <Button
                  key={action}
                  type="primary"
                  size="small"
                  disabled={!reward}
                  onPress={share}
                  style={styles.button}
                  textStyle={styles.buttonText}
                >
                  {reward
                    ? `${formatMessage({ id: 'distribution.common.buttonShare', defaultMessage: '最高赚' })}${reward}`
                    : formatMessage({ id: 'distribution.common.noIncome', defaultMessage: '暂无预计收益' })}
                </Button>
              );
            }
            // Keeps the one button that fits the state. If `isInShop` is true, "remove" gives true
            // !== true and renders, while "add" gives false !== true and is dropped. This needs a
            // real boolean: undefined would differ from both and hide both buttons, hence the
            // default of false above.
            if ((action === 'remove') !== isInShop) return null;
            return (
              <Button
                key={action}
                size="small"
                onPress={confirmChange}
                style={[styles.button, isInShop ? styles.remove : styles.add]}
                textStyle={[styles.buttonText, !isInShop && styles.addText]}
              >
                {isInShop
                  ? formatMessage({ id: 'distribution.common.buttonRemove', defaultMessage: '移出我的店铺' })
                  : formatMessage({ id: 'distribution.common.buttonAdd', defaultMessage: '加入我的店铺' })}
              </Button>
            );
          })}
          {isInShop && !actions.includes('remove') ? (
            <FormattedMessage
              id="distribution.common.added"
              defaultMessage="已加入我的店铺"
              style={styles.added}
            />
          ) : null}
        </View>
      ) : null}
      {isPreparing || isChanging ? <Loading toast visible /> : null}
    </View>
  );
}

/**
 * Used for the button's label and for the share modal, so both work with the same commission.
 */
const rewardOf = ({ distributionReward, distributionRewardType }: DistributorItem) => ({
  disType: distributionRewardType,
  disItemPrice: distributionReward,
});

/**
 * Returns the submit function and its pending flag as a pair. The card shows its loading toast
 * while this flag or that of the shop request is set.
 */
function useShare(data: DistributorItem, dId?: Id) {
  const { getCurrency } = useIntl();
  const { url } = useEnv();
  const { distributorInfo } = useCommonData();
  const { openShareModal } = useOpenShareModal();
  return useSubmit(async () => {
    const { id, shopId, defaultSkuId = '', businessTypeDict = '', mainImage, lowPrc, salePrc } = data;
    // The modal needs this result, so it doesn't open if the call rejects.
    const shared = await shareForReward({
      url,
      shopId,
      dId,
      shopItemId: id,
      shopSkuId: defaultSkuId,
      isRandom: ExchangeProductType.includes(businessTypeDict),
      itemName: itemNameOf(data),
      name: distributorInfo?.realName,
    });
    // The fields after the spread win over fields of the same name in `shared`. The price follows
    // the same rule as on the card: `lowPrc`, or `salePrc` if that is null or undefined, so a
    // `lowPrc` of 0 stays 0.
    openShareModal({
      type: 'item',
      options: rewardOf(data),
      shareInfo: { ...shared, image: mainImage, price: lowPrc ?? salePrc, currency: getCurrency() },
    });
  });
}

/**
 * In `card`, `paddingVertical` overrides `padding`, which leaves 8 above and below and 12 at the
 * sides. The line height of `added` equals the minimum height of a button, 28, so the text lines
 * up with them.
 */
const styles = createStyle({
  card: { padding: 12, paddingVertical: 8, borderRadius: '$radius_common', backgroundColor: '$white' },
  row: { flexDirection: 'row', gap: 8 },
  picture: { borderRadius: '$radius_sm' },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { text: 'body' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: { minHeight: 28, paddingVertical: 0, paddingHorizontal: 12, borderRadius: 16 },
  buttonText: { fontSize: 14, fontWeight: '500' },
  add: { borderColor: '$statusBasic' },
  remove: { borderColor: '$colorBtnText' },
  added: { text: 'hint', lineHeight: 28 },
  addText: { color: '$statusBasic' },
});

/*
 * Lets the user pick an SKU of an item and hands it to the caller. The data comes in two steps:
 * the item with its SKUs is loaded once for the sheet, then the current price and stock for each
 * SKU that gets selected. `Chooser` holds the selection, which `Skus` changes and `ItemInfo`
 * displays. The button stays disabled until the current data shows that the selected SKU can be
 * bought through the cart.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { postApiItemShopItemStatic } from '@/services/item';
import type { CurrentSku, ShopSku, StaticItem } from '@/services/types/item-detail';
import type { Id } from '@/services/types/query';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import { getAddressFromStorage } from '@/utils/delivery-region';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { FootBar } from '../page/foot-bar';
import { FormatFee } from '../price/format-fee';
import { cartPriceOf, getSkuNow, promotionOf } from './sku-now';
import { Skus } from './skus';

interface ChooserProps {
  shopItemId: Id;
  /** Selected initially. */
  defaultShopSkuId?: Id;
  /** Restricts the selectable SKUs. */
  filterSkuList?: (skus: ShopSku[]) => ShopSku[];
  /** Called with the selected SKU. The sheet then closes. */
  handleSubmit: (sku: ShopSku) => void;
  /**
   * Called when the sheet is dismissed, and also after a submit, so `handleSubmit` needn't close
   * it.
   */
  onClose: () => void;
}

/**
 * Sheet to select an SKU for the cart:
 * `<ItemSkuModal visible={isOpen} shopItemId={item.id} handleSubmit={add} onClose={close} />`.
 */
export function ItemSkuModal({ visible, ...chooser }: ChooserProps & { visible: boolean }) {
  // The modal's own scroll view is turned off because `Chooser` has one that leaves out the foot
  // bar. The button thus stays visible below a long list of values.
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.itemDetail.sku.selectRule', defaultMessage: '选择规格' })}
      useScrollView={false}
      onClose={chooser.onClose}
      style={styles.sheet}
    >
      <Content {...chooser} />
    </CommonModal>
  );
}

/**
 * `Chooser` is rendered with the loaded answer only, so its initial selection can be looked up in
 * the complete SKU list.
 */
function Content(props: ChooserProps) {
  const item = useRecord(postApiItemShopItemStatic, { shopItemId: props.shopItemId });
  return <RecordView record={item}>{answer => <Chooser {...props} item={answer} />}</RecordView>;
}

/**
 * Reads the delivery address at each request rather than once, so a region chosen in the meantime
 * counts for the next one. It is defined outside the component to remain the same function across
 * renders.
 */
const getNow = async ({ id }: { id: number }) => getSkuNow(id, await getAddressFromStorage());

function Chooser({
  item: { itemRenderTO: facts, shopSkuList = [] },
  defaultShopSkuId,
  filterSkuList = skus => skus,
  handleSubmit,
  onClose,
}: ChooserProps & { item: StaticItem }) {
  const { formatMessage } = useIntl();
  // Filtering comes first: a default SKU that the filter removes isn't selected either.
  const skuList = filterSkuList(shopSkuList);
  // Ids are compared as strings, since one side may be the number 12 and the other the text "12".
  // The lookup runs on the first render only, so a later change of `defaultShopSkuId` has no
  // effect while the sheet is open. Without a match, nothing is selected.
  const [sku, setSku] = useState(() => skuList.find(({ id }) => String(id) === String(defaultShopSkuId)));
  // While no SKU is selected there are no parameters, and so no price to ask for.
  const now = useRecord(getNow, sku && { id: sku.id }, { isOnShow: true });
  // A `purchaseLimit` of 0 or none means sold out. Items in a `seckill` promotion can't be added
  // from here at all. While data is being fetched again, the previous answer doesn't count, so the
  // button can't be enabled by an outdated one.
  const isForSale =
    !!now.answer?.purchaseLimit && promotionOf(now.answer) !== CAMPAIGN_SUB_TYPE.seckill && !now.refetching;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ItemInfo sku={sku} now={now} mainImage={facts?.mainImage} />
        <Skus
          skuAttributes={facts?.skuAttributes ?? []}
          skuList={skuList}
          selectedSku={sku}
          onChangeSku={setSku}
        />
      </ScrollView>
      <FootBar>
        <Button
          type="primary"
          size="large"
          capsule
          disabled={!sku || !isForSale}
          onPress={() => {
            // The button is disabled without an SKU, but the type still allows undefined, hence
            // the check.
            if (sku) handleSubmit(sku);
            onClose();
          }}
        >
          {formatMessage({ id: 'item.actionBar.addCart', defaultMessage: '加入购物车' })}
        </Button>
      </FootBar>
    </>
  );
}

interface ItemInfoProps {
  sku?: ShopSku;
  /**
   * Takes the type from the `record` prop of `RecordView`, so it follows any change made there.
   */
  now: Parameters<typeof RecordView<CurrentSku>>[0]['record'];
  mainImage?: string;
}

/** Picture, price and attributes of the selected SKU. */
function ItemInfo({ sku, now, mainImage }: ItemInfoProps) {
  const { formatMessage } = useIntl();
  // Undefined until the member's data is there, which counts as not paid. With a sale price of 100
  // and a member price of 90, the price shown is then 100, and 90 for a paid member.
  const isPaid = useCommonData().memberInfo?.isPaid;
  // Gives "红 M" for a red SKU in size M. An SKU without attributes gives undefined or an empty
  // text, and both are displayed as 默认 below.
  const values = sku?.attributes?.map(({ attrVal }) => attrVal).join(' ');
  // The item's main picture fills in for an SKU without its own, and while none is selected.
  return (
    <View style={styles.row}>
      <ProductImage src={sku?.image || mainImage} size={96} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.price}>
          {sku ? (
            <RecordView record={now} inline style={styles.waiting}>
              {answer => (
                <>
                  <FormatFee fee={cartPriceOf(answer, isPaid)} size={20} sideSize={16} />
                  {answer.purchaseLimit ? null : (
                    <FormattedMessage
                      id="trade.cart.table.invalidSoldOutTip"
                      defaultMessage="已售罄"
                      style={styles.note}
                    />
                  )}
                </>
              )}
            </RecordView>
          ) : null}
        </View>
        <Text numberOfLines={2} style={styles.values}>
          {sku ? values || formatMessage({ id: 'trade.itemDetail.default', defaultMessage: '默认' }) : null}
        </Text>
      </View>
    </View>
  );
}

/**
 * `minHeight` in `price` reserves the line while there is no SKU or its price is loading, so the
 * texts below don't jump.
 */
const styles = createStyle({
  sheet: { height: '72%' },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', gap: 12, paddingBottom: 12 },
  picture: { borderWidth: 0.5, borderColor: '$colorBorder', borderRadius: '$radius_sm' },
  texts: { flexShrink: 1, gap: 4 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 8, minHeight: 28 },
  note: { text: 'note' },
  waiting: { alignItems: 'flex-start' },
  values: { text: 'body' },
});

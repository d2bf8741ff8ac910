/*
 * Renders the sheet in which the user picks a variant and a quantity and then acts on an offer.
 * SkuSheet supplies the modal, and Content combines the item context, the quantity limits and the
 * parts that depend on the kind of item. The variant lives in the item context, while the wanted
 * quantity is local state that is fitted to the current limits on each render. The buttons come
 * from sheetOffersOf, and a press goes to usePurchase with that quantity.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { GroupRecord } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';
import { type PurchaseSource, useItemDetail } from './item-context';
import type { ItemKind } from './item-kind';
import { OfferButton } from './offer-button';
import { sheetOffersOf } from './offers';
import { PurchaseQuantity } from './purchase-quantity';
import { findQuantityLimits, limitQuantity } from './quantity';
import { usePurchase } from './use-purchase';
import { VariantSummary } from './variant-summary';

interface SkuSheetProps {
  kind: ItemKind;
  visible: boolean;
  /** Action for which the sheet is open, and the group to join. */
  source?: PurchaseSource;
  groupInfo?: GroupRecord;
  onClose: () => void;
}

/** Sheet to choose variant and quantity, and to buy them or add them to the cart. */
export function SkuSheet({ visible, onClose, ...content }: SkuSheetProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.itemDetail.sku.selectRule', defaultMessage: '选择规格' })}
      useScrollView={false}
      onClose={onClose}
      style={styles.sheet}
    >
      <Content {...content} onClose={onClose} />
    </CommonModal>
  );
}

function Content({ kind, source, groupInfo, onClose }: Omit<SkuSheetProps, 'visible'>) {
  const item = useItemDetail();
  const { staticData, dynamicData, loading } = item;
  const isPaid = useCommonData().memberInfo?.isPaid;
  // Starts as true and changes only when the chooser reports through onChoose.
  const [isComplete, setIsComplete] = useState(true);
  const [press, isLoading] = usePurchase(kind, onClose);

  const { businessType, skuAttributes } = staticData.itemInfo;
  const bounds = findQuantityLimits(dynamicData, businessType, source, isPaid);
  // Keeps the user's wish along with the minimum that applied to it, and never overwrites it with
  // a reduced value. With a wish of 5, a variant with a limit of 3 gives 3, and going back gives 5
  // again. If the minimum changes from 1 to 2, the quantity starts over at 2.
  const [wanted, setWanted] = useState({ minimum: bounds.minimum, quantity: bounds.minimum });
  // Another variant may have another minimum or less stock.
  const quantity =
    wanted.minimum === bounds.minimum
      ? limitQuantity(wanted.quantity, bounds, dynamicData.sku)
      : bounds.minimum;

  // A variant without attributes counts as 0, which is enough for an item that has none to choose.
  const hasAll = (dynamicData.sku.attributes?.length ?? 0) >= skuAttributes.length;
  const isChosen = isComplete && hasAll;
  // If the kind has no quantity field, the purchase uses the minimum. The labels serve as keys, so
  // they must differ between the offers shown together.
  return (
    <>
      <ScrollView>
        {/* Without this the sheet captures the touch, and the content doesn't scroll. */}
        <View onStartShouldSetResponder={() => true} style={styles.content}>
          <VariantSummary source={source} />
          <kind.Chooser source={source} onChoose={setIsComplete} />
          {kind.hasQuantity ? (
            <PurchaseQuantity
              {...bounds}
              quantity={quantity}
              onChange={next => setWanted({ minimum: bounds.minimum, quantity: next })}
            />
          ) : null}
        </View>
      </ScrollView>
      <FootBar>
        {sheetOffersOf(item, { source, groupInfo, isChosen }, isPaid).map(offer => (
          <OfferButton
            key={offer.label}
            // While another variant loads, price and stock are those of the previous one.
            offer={{ ...offer, disabled: offer.disabled || loading }}
            onPress={() => press(offer, quantity)}
          />
        ))}
      </FootBar>
      <Loading toast visible={isLoading} />
    </>
  );
}

/**
 * The sheet grows with its content between the two bounds. Longer content scrolls, while the
 * buttons stay in place because FootBar is outside the ScrollView.
 */
const styles = createStyle({
  sheet: { height: 'auto', minHeight: '40%', maxHeight: '80%' },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});

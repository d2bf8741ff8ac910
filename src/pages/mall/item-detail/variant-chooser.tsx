/*
 * Lets the user switch between the items of a series and choose a variant of the current one.
 * Choosing a variant stays on the page and goes through chooseSku of the item context, whereas
 * choosing another item replaces the page. The source travels along, so the new page knows for
 * which action the chooser was open.
 */
import { View } from 'react-native';
import { SkuChip, Skus } from '@/components/skus/skus';
import { FormattedMessage } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';
import type { ChooserProps } from './item-kind';

/** Chooses an item of the series, and then its variant, such as a colour or size. */
export function VariantChooser({ source, onChoose }: ChooserProps) {
  const { staticData, markedSku, chooseSku } = useItemDetail();
  return (
    <>
      <Series source={source} />
      <Skus
        skuAttributes={staticData.itemInfo.skuAttributes}
        skuList={staticData.shopSkuList}
        selectedSku={markedSku}
        onChangeSku={sku => {
          // Without a sku, the choice is incomplete. The parent learns this through false, while
          // the page keeps its current variant.
          onChoose(!!sku);
          if (sku) chooseSku(sku);
        }}
      />
    </>
  );
}

function Series({ source }: Pick<ChooserProps, 'source'>) {
  const { staticData, link } = useItemDetail();
  const { itemSeries, itemInfo } = staticData;
  // Items without a series show the variants alone.
  if (!itemSeries.length) return null;
  return (
    <View style={styles.series}>
      <FormattedMessage
        id="trade.itemDetail.commoditySeries"
        defaultMessage="商品系列"
        style={styles.title}
      />
      {itemSeries.map(({ shopId, shopItemId, icon, alias, itemName }) => {
        const isHere = shopItemId === itemInfo.shopItemId;
        return (
          <SkuChip
            key={shopItemId}
            isWide
            isChosen={isHere}
            attrVal={alias || itemName}
            image={icon}
            showImage
            onPress={() => {
              // The chip of the current item stays visible as chosen, but a press on it must not
              // reload the page.
              if (isHere) return;
              // The distributor of the link earns a reward for this item, too.
              const { dId } = link;
              NavigationService.replace('ItemDetail', { shopId, shopItemId, dId, wanted: { source } });
            }}
          />
        );
      })}
    </View>
  );
}

const styles = createStyle({
  series: { gap: 10, paddingVertical: 12 },
  title: { text: 'title' },
});

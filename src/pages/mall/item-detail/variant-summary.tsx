/*
 * Heads the sheet with the picture, price, stock and name of a variant. It draws on two states of
 * the item context: markedSku, which changes as soon as the user chooses, and dynamicData, which
 * follows when the response arrives. Both priceFor and findQuantityLimits get the source and the
 * paid membership, so price and stock fit the same action.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { ProductImage } from '@/components/image/product-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { type PurchaseSource, useItemDetail } from './item-context';
import { nameSku } from './item-data';
import { priceFor } from './offers';
import { PointPrice, Price } from './price-section';
import { findQuantityLimits } from './quantity';

/** Shows the picture, price and stock of the chosen variant. */
export function VariantSummary({ source }: { source?: PurchaseSource }) {
  const { formatMessage } = useIntl();
  const isPaid = useCommonData().memberInfo?.isPaid;
  const { staticData, dynamicData, markedSku, loading } = useItemDetail();
  const { mainImage, businessType } = staticData.itemInfo;
  // These come from the loaded sku and not from markedSku, so that unit and points match the price
  // beside them while another variant loads.
  const { adjustStep, unitName = '', pointPrc } = dynamicData.sku;
  const { stock } = findQuantityLimits(dynamicData, businessType, source, isPaid);
  // Selling by weight needs both the type and a step. If the step is missing or 0, the stock is
  // shown in pieces. With a step of 500, the unit "g" and a stock of 2000, the price is followed
  // by "/ 500g" and the stock reads "2000g".
  const isWeighed = businessType === ITEM_BUSINESS_TYPE_DICT.weight && !!adjustStep;
  // Random items show no stock at all. The picture and the name stay outside the dimmed view,
  // because they already belong to the new variant.
  return (
    <View style={styles.row}>
      <ProductImage src={markedSku.image || mainImage} size={108} style={styles.picture} />
      <View style={styles.texts}>
        {/* While a new variant loads, price and stock are those of the previous one. */}
        <View style={[styles.texts, loading && styles.former]}>
          <View style={styles.price}>
            <PointPrice point={pointPrc} />
            <Price value={priceFor(dynamicData, source, isPaid)} point={pointPrc} />
            {isWeighed ? <Text style={styles.note}>{`/ ${adjustStep}${unitName}`}</Text> : null}
          </View>
          {businessType === ITEM_BUSINESS_TYPE_DICT.random ? null : isWeighed ? (
            <Text style={styles.note}>
              <FormattedMessage id="trade.itemDetail.stock.label" defaultMessage="库存" />
              {`${stock}${unitName}`}
            </Text>
          ) : (
            <FormattedMessage
              id="trade.itemDetail.stock"
              defaultMessage="库存{value}件"
              values={{ value: stock }}
              style={styles.note}
            />
          )}
        </View>
        <Text numberOfLines={2} style={styles.values}>
          {nameSku(staticData, markedSku) ||
            formatMessage({ id: 'trade.itemDetail.default', defaultMessage: '默认' })}
        </Text>
      </View>
    </View>
  );
}

/**
 * The style former dims outdated values to 0.3 but keeps their place, so the layout doesn't jump
 * during loading.
 */
const styles = createStyle({
  row: { flexDirection: 'row', gap: 12, paddingBottom: 12 },
  picture: { borderRadius: '$radius_common' },
  texts: { flexShrink: 1, gap: 4 },
  former: { opacity: 0.3 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  note: { text: 'note' },
  values: { text: 'body' },
});

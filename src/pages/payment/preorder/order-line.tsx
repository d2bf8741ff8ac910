/*
 * Draws the items of an order in two forms: a full row for a bought item, and a compact one for an
 * item that a campaign adds. Both take picture, attributes and quantity from the rendered line,
 * but look up the unit price in the whole render through `getLiteralFieldValue`. The text of a
 * campaign can stand inside a full row or, used by the shop's card, above a group of items.
 * Nothing here holds state, so a new render is enough to update it.
 */
import { Text, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { PaidPrice } from '@/components/order/paid-price';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import type { PreOrderRender, RenderedLine } from '@/services/types/trade/checkout';
import { campaignText } from '@/utils/campaign-text';
import type { CodeTable } from '@/utils/constants/code-table';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { formatPointNumber, getPrecision } from '@/utils/numbers';
import { getProductPromotionTag, getProductPromotionTagBg, isCrossProduct } from '@/utils/order-texts';
import { createStyle, themes } from '@/utils/theme';
import { getLiteralFieldValue } from './rendered';

/**
 * Looked up by `promotionTag` for a bought item and by `tradeOrderLineBusinessType` for an added
 * one. A code that isn't listed, such as `NORMAL`, gives no tag.
 */
const ADDED_ITEM_TAGS: CodeTable<() => string> = {
  GIFT: () => translate('trade.preorder.table.giftTag', '赠品'),
  EXCHANGE: () => translate('trade.preorder.table.exchangeTag', '换购'),
};

/**
 * Joins the values without their names, so a colour "红" and a size "XL" read "红 XL". Without
 * attributes the text is empty.
 */
const attributesOf = ({ shopSku }: RenderedLine) =>
  (shopSku?.attributes ?? []).map(({ attrVal }) => attrVal).join(' ');
/**
 * `||` makes an empty image of the SKU fall back to the main image of the item as well.
 */
const pictureOf = ({ shopSku }: RenderedLine) => shopSku?.image || shopSku?.shopItem?.mainImage;

interface PreOrderItemProps {
  preOrderData: PreOrderRender;
  data: RenderedLine;
}

export function PreOrderItem({ preOrderData, data }: PreOrderItemProps) {
  const { formatPriceNumber } = useIntl();
  const { shopSku, tradeOrderLinePrice, tradeQty = 0, campaignSubType, promotionTag } = data;
  const { displayUnitAmt, displaySkuAmt, pointUnitAmt, taxAmt = 0 } = tradeOrderLinePrice ?? {};
  // The defaults let a line without a SKU or an item be drawn with an empty name instead of
  // failing on the fields read below.
  const { shopItem = {}, marketingUnit: unit = '' } = shopSku ?? {};
  // `displayUnitAmt` has to be looked up in the render, while `displaySkuAmt` is passed to
  // `PaidPrice` as it is.
  const price = getLiteralFieldValue(preOrderData, displayUnitAmt);
  // Only the first platform campaign is shown. A missing or empty list gives undefined to the
  // lookup, and a result without an id draws nothing.
  const campaign = getLiteralFieldValue(preOrderData, data.matchedPlatformBenefitList?.[0]);
  // Weighed goods differ in three places. Their quantity carries a unit where other goods show
  // "x2", the price per unit gets a line of its own, and the price at the bottom is
  // `displaySkuAmt` instead of the unit price.
  const isWeighed = shopItem.businessType === ITEM_BUSINESS_TYPE_DICT.weight;
  // The tag for the type of campaign comes first, and the one for a gift or an exchange is used
  // only if there is none. The colour depends on the type of campaign in both cases.
  const tag = getProductPromotionTag(campaignSubType) ?? (promotionTag && ADDED_ITEM_TAGS[promotionTag]?.());
  return (
    <View style={styles.row}>
      <Picture
        src={pictureOf(data)}
        size={72}
        tag={tag}
        tagColor={getProductPromotionTagBg(campaignSubType)}
      />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={styles.name}>
            {shopItem.itemName}
          </Text>
          <Text style={styles.quantity}>
            {isWeighed ? `${getPrecision(tradeQty)}${unit}` : `x${tradeQty}`}
          </Text>
        </View>
        <View style={styles.tags}>
          {shopItem.businessType === ITEM_BUSINESS_TYPE_DICT.service ? (
            <FormattedMessage
              id="trade.preorder.table.serviceItemTip"
              defaultMessage="过期自动退"
              style={styles.tag}
            />
          ) : null}
          {data.isPaidMemberPrice ? (
            <FormattedMessage
              id="trade.preorder.table.memberPriceTag"
              defaultMessage="会员价"
              style={styles.tag}
            />
          ) : null}
          <Text numberOfLines={1} style={styles.attributes}>
            {attributesOf(data)}
          </Text>
        </View>
        {isWeighed ? (
          <FormattedMessage
            id="trade.preorder.table.weightItemUnitPrice"
            defaultMessage="单价: {price}/{unit}"
            values={{ price: formatPriceNumber({ price: price ?? 0 }), unit }}
            style={styles.attributes}
          />
        ) : null}
        {campaign?.id ? <PreOrderActivity activity={campaign} /> : null}
        <PaidPrice
          cash={isWeighed ? displaySkuAmt : price}
          points={formatPointNumber({ point: pointUnitAmt })}
          showsZero={false}
          bold
        />
        {isCrossProduct(shopItem) ? <Tax amount={taxAmt} /> : null}
      </View>
    </View>
  );
}

/**
 * An amount of 0 reads 商家已包税 instead of a price. The caller also passes 0 when the line has no tax
 * amount.
 */
function Tax({ amount }: { amount: number }) {
  const { formatPriceNumber } = useIntl();
  return (
    <Text style={styles.tax}>
      {amount > 0
        ? translate('trade.preorder.table.itemTaxFee', '税费 {fee}', {
            fee: formatPriceNumber({ price: amount }),
          })
        : translate('trade.preorder.table.taxFreeText', '商家已包税')}
    </Text>
  );
}

interface PreOrderLineRowProps extends PreOrderItemProps {
  isFirst: boolean;
  isLast: boolean;
}

/** An item that a campaign adds, such as a gift. Items of one campaign share a frame. */
export function PreOrderLineRow({ preOrderData, data, isFirst, isLast }: PreOrderLineRowProps) {
  // A line without a type counts as `NORMAL` and gets no tag. A `GIFT` is shown with the price 0,
  // whatever amount its line carries, while an `EXCHANGE` shows the price that was looked up.
  const { tradeOrderLineBusinessType: type = 'NORMAL', tradeOrderLinePrice, tradeQty = 0 } = data;
  const price = getLiteralFieldValue(preOrderData, tradeOrderLinePrice?.displayUnitAmt);
  // The first row rounds the top corners of the shared frame and the last row the bottom ones. A
  // single row is both and gets all four.
  return (
    <View style={[styles.given, isFirst && styles.first, isLast && styles.last]}>
      <Picture src={pictureOf(data)} size={48} tag={ADDED_ITEM_TAGS[type]?.()} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={styles.givenName}>
            {data.shopSku?.shopItem?.itemName}
          </Text>
          <FormatFee fee={type === 'GIFT' ? 0 : price} size={14} color={themes.$colorText} />
        </View>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.attributes}>
            {attributesOf(data)}
          </Text>
          <Text style={styles.quantity}>{`x${tradeQty}`}</Text>
        </View>
      </View>
    </View>
  );
}

interface PictureProps {
  src?: string;
  size: number;
  tag?: string;
  tagColor?: string;
}

/**
 * The default colour also applies if the caller passes undefined. `maxFontSizeMultiplier` limits
 * how far the font setting of the device enlarges the tag, which lies on top of the picture and
 * would cover more of it.
 */
const Picture = ({ src, size, tag, tagColor = themes.$primaryColor }: PictureProps) => (
  <View style={styles.frame}>
    <ProductImage src={src} size={size} style={styles.picture} />
    {tag ? (
      <Text maxFontSizeMultiplier={1.2} style={[styles.badge, { backgroundColor: tagColor }]}>
        {tag}
      </Text>
    ) : null}
  </View>
);

interface PreOrderActivityProps {
  activity: MatchedCampaign;
  /** Number of chosen gifts. */
  selected?: number;
}

/** What a campaign does for this purchase. Only the cart shows what is missing for more. */
export function PreOrderActivity({ activity, selected }: PreOrderActivityProps) {
  const { display, satisfied, playDescription } = activity;
  // Takes out `needFee` and `needQuantity` by naming them, so that `campaignText` gets details
  // without them. The rest is a new object, and `activity` stays unchanged for others that use it.
  const { needFee: _, needQuantity: __, ...details } = display?.details ?? {};
  // A campaign that isn't satisfied shows its own description, and `selected` is then ignored.
  return (
    <View style={styles.campaign}>
      {activity.playTags ? <Text style={styles.campaignTag}>{activity.playTags}</Text> : null}
      <Text numberOfLines={2} style={styles.activity}>
        {satisfied
          ? campaignText({ ...activity, display: { ...display, details } }, selected)
          : playDescription}
      </Text>
    </View>
  );
}

/**
 * `alignSelf` keeps `frame` from stretching to the height of the row, so a badge at its bottom
 * right lies on the corner of the picture. `first` and `last` raise the outer padding of the
 * shared frame from 6 to 8, because in React Native `paddingTop` and `paddingBottom` win over
 * `paddingVertical`.
 */
const styles = createStyle({
  row: { flexDirection: 'row', gap: 10 },
  frame: { alignSelf: 'flex-start' },
  picture: { borderRadius: 4 },
  words: { flex: 1, gap: 2 },
  name: { text: 'body', flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  tag: {
    text: 'tiny',
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
  },
  attributes: { text: 'hint', flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  quantity: { text: 'note' },
  tax: { text: 'hint' },
  campaign: {
    flexShrink: 1,
    flexDirection: 'row',
    alignSelf: 'flex-start',
    gap: 6,
    marginTop: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: '$primaryBackground',
  },
  campaignTag: { text: 'tiny', flexShrink: 0, color: '$primaryColor', fontWeight: '600' },
  activity: { text: 'tiny', flexShrink: 1, color: '$colorText' },
  badge: {
    text: 'tiny',
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    color: '$white',
    overflow: 'hidden',
  },
  given: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    backgroundColor: '$panelBackground',
  },
  first: { paddingTop: 8, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { paddingBottom: 8, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  givenName: { text: 'small', flex: 1 },
});

/*
 * Lays out the upper part of a flight product's page and provides its row for the chosen variant.
 * The row opens the variant sheet and reads the marked sku from the item context, so it changes as
 * soon as the user chooses there. Its look depends on the business type: a random flight invites
 * the user to choose by counting the options, other products name their variant, and a lucky bag
 * has no row.
 */
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { RANDOM_PRODUCT_TYPE } from '@/utils/constants/special-products';
import { createStyle, themes } from '@/utils/theme';
import { BarPromotion } from '../item-detail/bar-promotion';
import { BaseInfo } from '../item-detail/base-info';
import { Images } from '../item-detail/images';
import { InfoBar } from '../item-detail/info-bar';
import { BarExpire } from '../item-detail/info-bars';
import { useItemDetail } from '../item-detail/item-context';
import { nameSku } from '../item-detail/item-data';
import { SinglePromotionExtra } from '../item-detail/promotion-extra';
import { SinglePromotion } from '../item-detail/single-promotion';

/** Content of a flight product's page above the description. */
export const FlightBlocks = () => (
  <>
    <Images />
    <SinglePromotion />
    <BaseInfo />
    <SinglePromotionExtra />
    <View style={styles.card}>
      <BarPromotion />
      <BarSku />
      <BarExpire />
    </View>
  </>
);

/** Shows the chosen variant, or the number of options. */
function BarSku() {
  const { staticData, markedSku, openSkuModal } = useItemDetail();
  const { businessType } = staticData.itemInfo;
  // An empty name is replaced by the default label below, so the row doesn't appear blank.
  const chosen = nameSku(staticData, markedSku);
  // FlightChooser offers no choice for a lucky bag either, so there would be nothing to open.
  if (businessType === ITEM_BUSINESS_TYPE_DICT.luckyBag) return null;
  return (
    <PressArea onPress={() => openSkuModal()}>
      {businessType === ITEM_BUSINESS_TYPE_DICT.random ? (
        <RandomFlight chosen={chosen} />
      ) : (
        <Chosen>{chosen || <FormattedMessage id="trade.itemDetail.default" defaultMessage="默认" />}</Chosen>
      )}
    </PressArea>
  );
}

/**
 * Wraps the name in an info bar, which matches the bars around it in the card.
 */
const Chosen = ({ children }: { children: ReactNode }) => (
  <InfoBar hasArrow label={<FormattedMessage id="trade.itemDetail.Selected" defaultMessage="已选" />}>
    <Text numberOfLines={1} style={styles.text}>
      {children}
    </Text>
  </InfoBar>
);

/** Shows the number of options until the user has chosen a flight. The preselected one doesn't count. */
function RandomFlight({ chosen }: { chosen: string }) {
  const { staticData, markedSku } = useItemDetail();
  const { firstSku, itemInfo, randomItemInfo } = staticData;
  // Remembers that the marked sku has differed from the first one at some time. Comparing the two
  // directly wouldn't do: if the user goes from sku 1 to sku 2 and back to 1, the row must still
  // name the route and not return to the count.
  const [hasChosen, setHasChosen] = useState(false);
  // Setting state during rendering makes React render again at once, before the count is shown for
  // a chosen flight. The check of hasChosen is what prevents an endless loop.
  if (!hasChosen && markedSku.id !== firstSku.id) setHasChosen(true);

  const isByOrigin = randomItemInfo?.type === RANDOM_PRODUCT_TYPE.origin;
  // Joins the values of all attribute groups, so groups with 3 and 2 values count as 5. This is
  // used only when the flight is chosen by origin. Otherwise the routes are counted, with 0 if
  // there is no list.
  const places = itemInfo.skuAttributes.flatMap(({ attributes }) => attributes);
  return (
    <View style={styles.hint}>
      {hasChosen ? (
        <FormattedMessage
          id="itemDetail.route.chosen"
          defaultMessage="已选：{route}"
          values={{ route: chosen }}
          numberOfLines={1}
          style={styles.hintText}
        />
      ) : isByOrigin ? (
        <FormattedMessage
          id="itemDetail.route.origins"
          defaultMessage="共{count}个始发地可选，请选择"
          values={{ count: places.length }}
          style={styles.hintText}
        />
      ) : (
        <FormattedMessage
          id="itemDetail.route.routes"
          defaultMessage="共{count}个航线可选，请选择"
          values={{ count: randomItemInfo?.itemDetailForApp?.length ?? 0 }}
          style={styles.hintText}
        />
      )}
      <Icon type="right" size={12} color={themes.$colorTextNote} />
    </View>
  );
}

/**
 * The hint row brings its own height and padding, since it doesn't use InfoBar as the other
 * variant row does.
 */
const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
  text: { text: 'body' },
  hint: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 11 },
  hintText: { text: 'body', flex: 1 },
});

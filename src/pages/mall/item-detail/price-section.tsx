/*
 * Renders the price area of an item in one of three states: the member price above the non-member
 * price, the regular price with points due, or nothing while a promotion sets the price.
 * PriceSection picks the state from the item's dynamic data and the member info. ListPrice and
 * Unit read the same item context themselves, so both layouts place them without props. Price and
 * PointPrice work from plain numbers and are exported.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { FormatFee } from '@/components/price/format-fee';
import { FormerPrice } from '@/components/price/former-price';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { isShowOriginPrice } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { useItemDetail } from './item-context';
import { priceFor } from './offers';
import { hasRegularPrice, priceWithoutMembership } from './promotions';
import { getPurchaseInit } from './quantity';

interface PriceProps {
  /** In yuan. */
  value: number;
  /** Points due in addition. */
  point?: number;
  color?: string;
}

/** Main price of a page or a sheet. Renders nothing if it isn't known. */
export const Price = ({ value, point = 0, color }: PriceProps) => {
  const fee = <FormatFee needComma fee={value} size={20} sideSize={16} color={color} bold />;
  if (point <= 0) return fee;
  // The check for NaN is needed here because the plus sign is drawn outside FormatFee and would
  // otherwise stay on its own.
  return Number.isNaN(value) ? null : <Text style={styles.beside}>+{fee}</Text>;
};

export function PointPrice({ point = 0 }: Pick<PriceProps, 'point'>) {
  const { formatPriceNumber } = useIntl();
  if (point <= 0) return null;
  return <Text style={styles.points}>{formatPriceNumber({ price: point, decimal: 0 }, true)}</Text>;
}

/** Shows the item's price, unless a promotion sets it. */
export function PriceSection() {
  const { memberInfo } = useCommonData();
  const { dynamicData } = useItemDetail();
  const { memberPrice = 0, existMemberPrice, singlePromotion, sku } = dynamicData;
  // With a promotion, the member price must be strictly lower: at an activityPrice of 80, a
  // memberPrice of 79 gives the member layout, while 80 doesn't. The comparison ignores isStart,
  // so an upcoming promotion counts as well.
  const isMembers =
    existMemberPrice &&
    !!memberInfo?.isPaid &&
    (!singlePromotion || memberPrice < singlePromotion.activityPrice);
  if (isMembers) {
    return (
      <View>
        <View style={styles.line}>
          <Icon type="huiyuan" size={20} color={themes.$vipColorDark} />
          <Price value={memberPrice} color={themes.$vipColorDark} />
          <Unit />
        </View>
        <View style={styles.line}>
          <Text style={styles.note}>
            <FormattedMessage id="trade.itemDetail.non-member.price" defaultMessage="非会员价" />
            <FormatFee
              needComma
              showSign={false}
              fee={priceWithoutMembership(dynamicData)}
              size={12}
              color={themes.$colorBtnText}
            />
          </Text>
          <ListPrice />
        </View>
      </View>
    );
  }
  // The member layout has returned before this, so a member with the lower price sees it even
  // while a promotion runs.
  if (!hasRegularPrice(dynamicData)) return null;
  // A promotion that gets this far hasn't started and doesn't block buying before its start, so
  // the label marks the price as the one for now. With points due, PointPrice shows them first and
  // Price adds a plus sign before the amount.
  return (
    <View>
      <PointPrice point={sku.pointPrc} />
      <View style={styles.line}>
        {singlePromotion ? (
          <FormattedMessage
            id="trade.itemDetail.currentPrice"
            defaultMessage="当前售价"
            style={styles.note}
          />
        ) : null}
        <Price value={priceFor(dynamicData, undefined, memberInfo?.isPaid)} point={sku.pointPrc} />
        <Unit />
        <ListPrice />
      </View>
    </View>
  );
}

/** Shows the former price, if it was higher. */
function ListPrice() {
  const { price, sku } = useItemDetail().dynamicData;
  const { originalPrc } = sku;
  // A missing or zero former price ends here. The comparison takes the item's own price, even when
  // the line stands beside a member price.
  if (!originalPrc || !isShowOriginPrice(price, originalPrc)) return null;
  return <FormerPrice price={originalPrc} />;
}

/** Shows the unit and the minimum quantity of goods sold by weight. */
function Unit() {
  const { staticData, dynamicData } = useItemDetail();
  const { adjustStep: step, unitName = '' } = dynamicData.sku;
  if (staticData.itemInfo.businessType !== ITEM_BUSINESS_TYPE_DICT.weight || !step) return null;
  const { purchaseAvailabilityTO: availability } = dynamicData;
  // With a step of 0.5, the unit kg and an initPurchaseValue of 3, this reads "/ 0.5kg (1.5kg起售)",
  // since the minimum counts steps. For the type QUANTITY, the value is taken as it is, so the
  // minimum is 3kg.
  return (
    <Text style={styles.note}>
      {`/ ${step}${unitName}`}
      {availability.initPurchaseType ? (
        <>
          {` (${getPurchaseInit(dynamicData.sku, availability)}${unitName}`}
          <FormattedMessage id="trade.itemDetail.limit.start" defaultMessage="起售" />)
        </>
      ) : null}
    </Text>
  );
}

const styles = createStyle({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  points: { text: 'figure', color: '$pointYellow' },
  beside: { text: 'large', color: '$primaryColorRed' },
  note: { text: 'note' },
});

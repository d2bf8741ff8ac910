/*
 * Renders one recommended order as a card: number and state, item, amount paid, then customer and
 * reward. The data comes from the order and its nested order line and shop item, and many of these
 * fields may be missing. Two helpers below the component turn codes into text: `LEVELS` names the
 * customer's level, and `rewardOf` words the reward according to its type. Nothing is fetched or
 * kept here.
 */
import { Text, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { orderStateOf } from '@/components/order/order-states';
import { Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { DistributionOrder } from '@/services/types/distribution';
import type { CodeTable } from '@/utils/constants/code-table';
import { DISTRIBUTION_REWARD } from '@/utils/constants/distribution';
import { toPoints } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';

/** Shows an order with its item, its customer and the user's reward. */
export const RecommendedOrder = ({ order }: { order: DistributionOrder }) => {
  // The defaults let an order without a line, or a line without a shop item, still render, with
  // empty texts and a quantity of 0. They replace undefined, not null.
  const { tradeOrderCode, tradeQty = 0, tradeAmt, distributeLevel, tradeOrderLine = {} } = order;
  const { displayStatus, user, shopSku = {} } = tradeOrderLine;
  const { image, salePrc, attributes = [], shopItem } = shopSku;
  // The customer's text joins the mobile number and the level, such as "13…(一级)" for level 1. A
  // level without an entry in `LEVELS` yields an empty text, because the call is optional.
  return (
    <Section style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.number}>
          <FormattedMessage hasColon id="distribution.order.orderNumber" defaultMessage="订单号" />
          {tradeOrderCode}
        </Text>
        <StateText isLight state={orderStateOf({ displayStatus })} />
      </View>
      <View style={styles.item}>
        <ProductImage src={image} size={88} style={styles.picture} />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text numberOfLines={2} style={styles.name}>
              {shopItem?.itemName}
            </Text>
            <FormatFee fee={salePrc} size={14} color={themes.$colorText} />
          </View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.attributes}>
              {attributes.map(({ attrVal }) => attrVal).join(' ')}
            </Text>
            <Text style={styles.hint}>x{tradeQty}</Text>
          </View>
        </View>
      </View>
      <Text style={styles.paid}>
        <FormattedMessage
          id="distribution.order.orderItemSummary"
          defaultMessage="共{payQuantity}件, 实付款"
          values={{ payQuantity: tradeQty }}
        />{' '}
        <FormatFee fee={tradeAmt} color={themes.$colorText} />
      </Text>
      <View style={styles.foot}>
        <Text style={styles.note}>
          <FormattedMessage hasColon id="distribution.order.customer" defaultMessage="客户" />
          {`${user?.mobile ?? ''}(${LEVELS[distributeLevel ?? '']?.() ?? ''})`}
        </Text>
        <Text style={styles.note}>
          <FormattedMessage hasColon id="distribution.order.projectedRevenue" defaultMessage="预计收益" />
          <Text style={styles.reward}>{rewardOf(order)}</Text>
        </Text>
      </View>
    </Section>
  );
};

/**
 * Holds functions rather than texts, so that `translate` runs when a card is rendered and not when
 * the module loads. The table stands below the component that uses it, which works because
 * rendering starts after the whole module has been evaluated.
 */
const LEVELS: CodeTable<() => string> = {
  1: () => translate('distribution.order.firstLevel', '一级'),
  2: () => translate('distribution.order.secondLevel', '二级'),
};

/** Formats the reward. Money is paid out in points: 100 points per yuan. */
function rewardOf({ rewardType, reward = 0 }: DistributionOrder) {
  // A missing `reward` counts as 0, so cash and points rewards then read "0积分".
  const { cash, coupon, integral } = DISTRIBUTION_REWARD;
  // Cash is the one type that needs converting: at the rate above, a reward of 12.5 yuan is shown
  // as 1250 points.
  if (rewardType === cash) {
    return translate('distribution.income.point', '{count}积分', { count: toPoints(reward) });
  }
  // A coupon is named without an amount, so `reward` is ignored here.
  if (rewardType === coupon) return translate('distribution.order.coupon', '优惠券');
  // An `integral` reward is already a number of points and is shown unchanged: 50 stays 50.
  // Converting it as well would make it a hundred times too large. Another or a missing type gives
  // undefined, which leaves the text after the label empty.
  return rewardType === integral
    ? translate('distribution.income.point', '{count}积分', { count: reward })
    : undefined;
}

const styles = createStyle({
  card: { marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  number: { text: 'note', flex: 1 },
  item: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  name: { text: 'body', flex: 1 },
  attributes: { text: 'hint', flex: 1 },
  hint: { text: 'hint' },
  paid: { text: 'quiet', textAlign: 'right' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingTop: 10,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  note: { text: 'note' },
  reward: { text: 'small', color: '$primaryColorRed', fontWeight: '600' },
});

/*
 * Builds the main section of an order: shop, items, payment stages, the buyer's note and the
 * price. `isStaged` comes from the caller and selects the price layout, whereas `isPresale` is
 * asked separately whether to list the two payments. The figures themselves are left to `Fees` and
 * the two totals; the code here only decides which of them appear.
 */
import { Text, View } from 'react-native';
import { DashedLine } from '@/components/layout/dashed-line';
import { OrderHead } from '@/components/order/order-head';
import { OrderLines } from '@/components/order/order-lines';
import { ExchangeWindow, isPresale } from '@/components/order/order-notes';
import { Fact, Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { ShopTags } from '@/components/product/shop-tags';
import { useIntl } from '@/i18n/intl';
import type { TradeOrder } from '@/services/types/trade/orders';
import { isVirtualOrder } from '@/utils/order-texts';
import { createStyle, themes } from '@/utils/theme';
import { Fees, StagedTotal, Total } from './fees';

interface GoodsProps {
  order: TradeOrder;
  /** Paid in two stages: a deposit, and later the balance. */
  isStaged: boolean;
}

/** Shows the shop, the items and the price of an order. */
export function Goods({ order, isStaged }: GoodsProps) {
  // The empty default gives `includes` below a string to compare, and it matches none of the
  // listed statuses.
  const { shop, bizCode, buyerNote, displayStatus = '' } = order;
  const { formatMessage } = useIntl();
  // An ordinary order lists its fees in every status, a staged one only in these three. In
  // PENDING_BALANCE, for example, a staged order shows just its `StagedTotal`.
  const showsFees = !isStaged || ['UN_DELIVERY', 'UN_RECEIVED', 'COMPLETE'].includes(displayStatus);
  // Virtual orders go without the note. For others the row stays, and `||` rather than `??` makes
  // an empty note read as "none" too.
  return (
    <Section isFull>
      <OrderHead tag={<ShopTags shop={shop} />} title={shop?.shopName} />
      <OrderLines order={order} source="detail" />
      <ExchangeWindow order={order} />
      {isPresale(order) ? <Stages order={order} /> : null}
      {isVirtualOrder(bizCode) ? null : (
        <View style={styles.facts}>
          <Fact label={formatMessage({ id: 'trade.order.buyerMessage', defaultMessage: '备注' })} lines={3}>
            {buyerNote || formatMessage({ id: 'trade.order.none', defaultMessage: '无' })}
          </Fact>
        </View>
      )}
      <DashedLine />
      <View style={styles.facts}>
        {showsFees ? <Fees order={order} isStaged={isStaged} /> : null}
        {isStaged ? <StagedTotal order={order} /> : <Total order={order} />}
      </View>
    </Section>
  );
}

/** Shows both payments of a pre-sale. The one that is due is highlighted. */
function Stages({ order: { displayStatus, preSaleInfo = {} } }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  // Payments without an amount are filtered out: a deposit of 100 with no balance gives a single
  // row. Each payment is due in exactly one status, so at most one row is highlighted, and none in
  // the remaining statuses.
  const stages = [
    {
      label: formatMessage({ id: 'trade.order.presaleStage1Tip', defaultMessage: '阶段1: 订金' }),
      amount: preSaleInfo.preSaleAmount,
      isDue: displayStatus === 'PENDING_DEPOSIT',
    },
    {
      label: formatMessage({ id: 'trade.order.presaleStage2Tip', defaultMessage: '阶段2: 尾款' }),
      amount: preSaleInfo.balanceSaleAmount,
      isDue: displayStatus === 'PENDING_BALANCE',
    },
  ].filter(({ amount }) => amount);
  // Returns before the panel is drawn, whose padding and background would otherwise show as an
  // empty box.
  if (!stages.length) return null;
  return (
    <View style={styles.stages}>
      {stages.map(({ label, amount, isDue }) => (
        <View key={label} style={styles.stage}>
          <Text style={[styles.stageText, isDue && styles.due]}>{label}</Text>
          <FormatFee fee={amount} size={14} color={isDue ? themes.$primaryColor : themes.$colorText} />
        </View>
      ))}
    </View>
  );
}

/**
 * Both blocks stay 12 away from the sides, but `stages` does so by margin, so that its background
 * ends there too. With padding, the colour would run to the edge.
 */
const styles = createStyle({
  facts: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  stages: {
    gap: 4,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '$panelBackground',
  },
  stage: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  stageText: { text: 'small' },
  due: { color: '$primaryColor', fontWeight: '500' },
});

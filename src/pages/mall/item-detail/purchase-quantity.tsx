/*
 * Lets the user set the quantity with a stepper and tells them the limit if they buy from a
 * promotion's stock. The quantity belongs to the parent, which also passes the bounds from
 * findQuantityLimits and receives each change through onChange.
 */
import { Text, View } from 'react-native';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage } from '@/i18n/intl';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';
import type { findQuantityLimits } from './quantity';

/**
 * The props extend the result of findQuantityLimits, so a parent can spread that result as it is.
 */
interface PurchaseQuantityProps extends ReturnType<typeof findQuantityLimits> {
  quantity: number;
  onChange: (quantity: number) => void;
}

/** Field for the quantity, or for the weight of goods sold by weight. */
export function PurchaseQuantity({ quantity, minimum, limit, isJoined, onChange }: PurchaseQuantityProps) {
  const { staticData, dynamicData } = useItemDetail();
  const { adjustStep, unitName } = dynamicData.sku;
  // Without a unit, Limit words its note in pieces.
  const unit = staticData.itemInfo.businessType === ITEM_BUSINESS_TYPE_DICT.weight ? unitName : undefined;
  // The stepper is disabled if the bounds leave no choice, for instance with a stock of 1 and a
  // minimum of 1. An empty or zero input falls back to the minimum before it reaches the parent.
  return (
    <View style={styles.row}>
      <FormattedMessage id="trade.itemDetail.quantity" defaultMessage="数量" style={styles.label} />
      <View style={styles.value}>
        <View>
          <Stepper
            size="middle"
            step={adjustStep}
            min={minimum}
            max={limit}
            value={quantity}
            disabled={minimum >= limit}
            behindUnit={unit}
            onChange={next => onChange(getPrecision(next || minimum))}
          />
        </View>
        {isJoined ? <Limit limit={limit} unit={unit} /> : null}
      </View>
    </View>
  );
}

const Limit = ({ limit, unit }: { limit: number; unit?: string }) => {
  // A promotion stock of 0 ends here, so the note never states a limit of 0 or less.
  if (limit <= 0) {
    return (
      <FormattedMessage
        id="trade.itemDetail.quantity.limit.over"
        defaultMessage="您当前已超限额"
        style={styles.note}
      />
    );
  }
  return unit ? (
    <Text style={styles.note}>
      <FormattedMessage id="trade.itemDetail.quantity.limit.tip.label" defaultMessage="您当前限购" />
      {`${limit}${unit}`}
    </Text>
  ) : (
    <FormattedMessage
      id="trade.itemDetail.quantity.limit.tip"
      defaultMessage="您当前限购 {promotionLimit} 件"
      values={{ promotionLimit: limit }}
      style={styles.note}
    />
  );
};

const styles = createStyle({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 12 },
  label: { text: 'title', paddingTop: 4 },
  value: { flexShrink: 1, alignItems: 'flex-end', gap: 6 },
  note: { text: 'note' },
});

/*
 * Adds rows to the form that explain the gap between payment and refund. A flight gets its price
 * and its fee, and another order gets one row for a discount, or nothing if there is no deduction.
 * An info button opens the rules if the preview has a `changeSource`.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { RowLine } from '@/components/form/row-line';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import type { ReversePreview } from '@/services/types/trade/after-sales';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { createStyle } from '@/utils/theme';
import { FeeRules, offersLabel } from '../fee-rules';

/** Shows why the refund differs from the payment: a flight's fee, or a discount that no longer applies. */
export function RefundDeductions({ order }: { order: NonNullable<ReversePreview['reverseTradeOrder']> }) {
  const { formatMessage } = useIntl();
  const [showsRules, setShowsRules] = useState(false);
  const { orderTO, applyChargeFeeAmt = 0, changeSource, itemBusinessType } = order;
  const isFlight = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.newRandom;
  // A flight keeps its rows even with a fee of 0, which then reads "-¥ 0".
  if (!isFlight && !applyChargeFeeAmt) return null;
  // The wording depends on the amount: 15 is labelled as a discount taken off, -29.1 as one given
  // back.
  const offers = offersLabel(applyChargeFeeAmt);
  // Names the info button and the rules. For a flight it differs from the label of the row,
  // otherwise the two are the same.
  const rules = isFlight
    ? formatMessage({ id: 'orders.fee.early', defaultMessage: '提前退订手续费说明' })
    : offers;
  return (
    <>
      {isFlight ? (
        <RowLine label={formatMessage({ id: 'orders.apply.price', defaultMessage: '产品金额' })}>
          <Text style={styles.value}>{`¥ ${orderTO?.paidAmt ?? 0}`}</Text>
        </RowLine>
      ) : null}
      <RowLine
        label={
          isFlight ? formatMessage({ id: 'orders.apply.fee', defaultMessage: '提前退订手续费' }) : offers
        }
      >
        {changeSource ? (
          <IconButton
            icon="icon-zhuyix"
            size={15}
            label={rules}
            onPress={() => setShowsRules(true)}
            style={styles.info}
          />
        ) : null}
        <Text style={styles.value}>
          {`${applyChargeFeeAmt < 0 ? '+' : '-'}¥ ${Math.abs(applyChargeFeeAmt)}`}
        </Text>
      </RowLine>
      {showsRules ? <FeeRules title={rules} order={order} onClose={() => setShowsRules(false)} /> : null}
    </>
  );
}

const styles = createStyle({
  value: { text: 'body', textAlign: 'right' },
  // Keeps the row as high as the others.
  info: { marginVertical: -10 },
});

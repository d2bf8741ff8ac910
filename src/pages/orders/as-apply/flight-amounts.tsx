/*
 * Renders two rows for an order, the price that was paid and the fee that is kept, from the fields
 * of the preview. If the preview has a `changeSource`, an info button beside the fee opens the
 * rules.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { RowLine } from '@/components/form/row-line';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import type { ReversePreview } from '@/services/types/trade/after-sales';
import { createStyle } from '@/utils/theme';
import { FeeRules } from '../fee-rules';

/** What a flight cost, and what is kept of it when it is given back before it is exchanged. */
export function FlightAmounts({ order }: { order: NonNullable<ReversePreview['reverseTradeOrder']> }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // The rules are mounted only while this is true, and closing them sets it back.
  const [showsRules, setShowsRules] = useState(false);
  // A missing fee counts as 0, so its row stays and shows a zero price behind the minus sign.
  const { orderTO, applyChargeFeeAmt = 0, changeSource } = order;
  // Used twice: as the label of the info button and as the title of the rules.
  const rules = formatMessage({ id: 'orders.fee.early', defaultMessage: '提前退订手续费说明' });
  return (
    <>
      <RowLine label={formatMessage({ id: 'orders.apply.price', defaultMessage: '产品金额' })}>
        <Text style={styles.value}>{formatPriceNumber({ price: orderTO?.paidAmt ?? 0 })}</Text>
      </RowLine>
      <RowLine label={formatMessage({ id: 'orders.apply.fee', defaultMessage: '提前退订手续费' })}>
        {changeSource ? (
          <IconButton
            icon="icon-zhuyix"
            size={15}
            label={rules}
            onPress={() => setShowsRules(true)}
            style={styles.info}
          />
        ) : null}
        <Text style={styles.value}>{`-${formatPriceNumber({ price: applyChargeFeeAmt })}`}</Text>
      </RowLine>
      {showsRules ? <FeeRules title={rules} order={order} onClose={() => setShowsRules(false)} /> : null}
    </>
  );
}

const styles = createStyle({
  value: { text: 'body', textAlign: 'right' },
  // The row stays as high as the others.
  info: { marginVertical: -10 },
});

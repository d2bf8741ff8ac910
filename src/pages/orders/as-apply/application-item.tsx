/*
 * Renders one line of an application: the product, the quantity to apply for and, for an exchange,
 * the variant wanted instead. The quantity and the chosen variant belong to the parent, which gets
 * each valid change through a callback and passes the new value back. The only state kept here is
 * whether the sheet with the variants is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OrderLineContent } from '@/components/order/order-line-item';
import { Row, Section } from '@/components/page/section';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { ShopSku } from '@/services/types/item-detail';
import type { ReverseOrderLine } from '@/services/types/trade/after-sales';
import { WEIGHT_DECIMAL_PLACES } from '@/utils/constants/formats';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { isGift, toOrderLine } from '../reverse-line';
import { ExchangeSheet } from './exchange-sheet';

const { weight, random, newRandom } = ITEM_BUSINESS_TYPE_DICT;

interface ApplicationItemProps {
  line: ReverseOrderLine;
  /** Quantity that the user has chosen. Its preview may still be loading. */
  quantity?: number;
  /**
   * Called only with a quantity above zero, within the allowed maximum and different from the
   * current one.
   */
  onChangeQuantity: (quantity: number) => void;
  /** Only for an exchange: the order and the chosen replacement. */
  exchange?: { orderId: string; wanted?: ShopSku; onChoose: (sku: ShopSku) => void };
}

/** Shows an item of the application with its quantity. */
export function ApplicationItem({ line, quantity, onChangeQuantity, exchange }: ApplicationItemProps) {
  const { formatMessage } = useIntl();
  const [isChoosing, setIsChoosing] = useState(false);
  // A missing maximum counts as 0, so no quantity is accepted then.
  const { shopSku, canReverseQty = 0 } = line;
  const type = shopSku?.businessType;
  // Weighed goods can be returned in fractions, with the smallest quantity given by the number of
  // decimal places: two places would allow 0.01. Other goods go by whole pieces, starting at 1.
  const isWeighed = type === weight;
  const unit = shopSku?.marketingUnit ?? '';
  const maximum = isWeighed
    ? `${getPrecision(canReverseQty)}${unit}`
    : formatMessage({ id: 'orders.apply.pieces', defaultMessage: '{count}件' }, { count: canReverseQty });
  // Until the user chooses, the variant that was bought is shown and is also the one marked in the
  // sheet.
  const wanted = exchange?.wanted ?? shopSku;
  return (
    <Section isFull>
      <OrderLineContent line={toOrderLine(line)} separator="/" timesWeight />
      <View style={styles.amount}>
        {type === newRandom ? null : (
          <FormattedMessage
            id="trade.asApply.availableApplyQuantity"
            defaultMessage="当前最多可申请{availableApplyQuantity}"
            values={{ availableApplyQuantity: maximum }}
            style={styles.note}
          />
        )}
        <Stepper
          value={quantity}
          min={isWeighed ? 10 ** -WEIGHT_DECIMAL_PLACES : 1}
          max={canReverseQty}
          needIntegerMultiplier={!isWeighed}
          behindUnit={isWeighed ? unit : undefined}
          style={styles.stepper}
          disabled={isGift(line) || type === random || type === newRandom}
          onChange={next => {
            // Drops an empty or zero input, one above the maximum, and one that changes nothing,
            // which would load the same preview again. With a maximum and a quantity of 2, a 3 and
            // a 2 are ignored, and a 1 is passed on.
            if (next && next <= canReverseQty && next !== quantity) onChangeQuantity(next);
          }}
        />
      </View>
      {exchange && !shopSku?.isGroup && shopSku?.attributes?.length ? (
        <View style={styles.exchange}>
          <Row
            label={formatMessage({ id: 'trade.asApply.exchangeItem', defaultMessage: '换货商品' })}
            value={wanted?.attributes?.map(({ attrVal }) => attrVal).join(',')}
            onPress={() => setIsChoosing(true)}
          />
        </View>
      ) : null}
      {exchange && isChoosing ? (
        <ExchangeSheet {...exchange} line={line} chosen={wanted} onClose={() => setIsChoosing(false)} />
      ) : null}
    </Section>
  );
}

/**
 * The automatic margin keeps the stepper on the right even if the note beside it is left out.
 */
const styles = createStyle({
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  note: { text: 'note', flex: 1 },
  stepper: { marginLeft: 'auto' },
  exchange: { paddingHorizontal: 12 },
});

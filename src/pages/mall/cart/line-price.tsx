/*
 * Turns a cart line into its tax note, price, quantity control and limit warning. Gifts and
 * add-ons show a fixed quantity, while other lines get a stepper whose changes go to the cart's
 * store through `setQuantity`. The component has to be rendered inside the cart's context.
 */
import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { CartLine } from '@/services/types/trade/cart';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { getPrecision } from '@/utils/numbers';
import { isCrossProduct } from '@/utils/order-texts';
import { createStyle } from '@/utils/theme';
import { useCart } from './cart-context';
import { isGiftOrAddOn, maxQuantityOf } from './cart-lines';

/** Shows the price and the quantity of a line. */
export function LinePrice({ line }: { line: CartLine }) {
  const { cart } = useCart();
  const { item = {}, sku, price = {}, minLimitQty } = line;
  // Only goods sold by weight have a unit here; it follows both the price and the stepper's
  // quantity.
  const unit = item.businessType === ITEM_BUSINESS_TYPE_DICT.weight ? sku?.marketingUnit : undefined;
  const quantity = getPrecision(line.skuQty);
  const maximum = maxQuantityOf(line);
  // `||` also replaces a step of 0, which would leave the stepper stuck. The step doubles as the
  // minimum when the line has no minimum of its own.
  const step = sku?.adjustStep || 1;
  return (
    <>
      {isCrossProduct(item) ? <Tax tariff={price.tariff} /> : null}
      <View style={styles.row}>
        <Text style={styles.price}>
          <FormatFee fee={price.actualAmt} size={18} padFloat={false} bold />
          {unit ? <Text style={styles.note}>/{unit}</Text> : null}
        </Text>
        {isGiftOrAddOn(line) ? (
          <Text style={styles.note}>× {quantity}</Text>
        ) : (
          <Stepper
            aria-label={item.itemName}
            value={quantity}
            min={minLimitQty || step}
            // A quantity above the stock can still be lowered.
            max={Math.max(quantity, Math.min(maximum, NO_LIMIT))}
            step={step}
            behindUnit={unit}
            onChange={wanted => cart.setQuantity(line, wanted)}
          />
        )}
      </View>
      {!isGiftOrAddOn(line) && quantity > maximum ? (
        <FormattedMessage
          id="trade.cart.table.beyondMaxAmountTip"
          defaultMessage="限购{quantity}件"
          values={{ quantity: maximum }}
          style={styles.limit}
        />
      ) : null}
    </>
  );
}

/**
 * Caps the stepper, not the warning. With quantity 5 and maximum 3, the stepper's upper bound is 5
 * and the tip names 3; with quantity 2 and maximum 200,000, the bound is 99,999 and no tip
 * appears.
 */
const NO_LIMIT = 99_999;

/**
 * A tariff of 0 and a missing one are treated alike: both show the text that tax is included.
 */
function Tax({ tariff }: { tariff?: number }) {
  const { formatPriceNumber } = useIntl();
  return tariff ? (
    <FormattedMessage
      id="trade.cart.tariff"
      defaultMessage="税费预计 {tariff}"
      values={{ tariff: formatPriceNumber({ price: tariff, isSimple: true }) }}
      style={styles.note}
    />
  ) : (
    <FormattedMessage id="trade.cart.noTaxText" defaultMessage="商家已包税" style={styles.note} />
  );
}

const styles = createStyle({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  price: { flexShrink: 1 },
  note: { text: 'note' },
  limit: { text: 'note', color: '$primaryColorRed', textAlign: 'right' },
});

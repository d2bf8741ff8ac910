import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FootBar, FootSum, SumDetails } from '@/components/page/foot-bar';
import { Fact } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import type { Cart, CartTotal } from '@/services/types/trade/cart';
import { sumYuan } from '@/utils/numbers';
import { isCrossProduct } from '@/utils/order-texts';
import { createStyle } from '@/utils/theme';
import { getCheckboxProps, linesIn, validGroupOf } from './cart-lines';

interface CartFooterProps {
  content: Cart;
  /** Ids of the lines marked in edit mode. */
  marks?: ReadonlySet<number>;
  onTickAll: (isTicked: boolean) => void;
  onBuy: () => void;
  onRemove: () => void;
  onFavorite: () => void;
}

/** Shows the total and the checkout button, or the actions of edit mode. */
export function CartFooter({ content, marks, onTickAll, onBuy, onRemove, onFavorite }: CartFooterProps) {
  const { formatMessage } = useIntl();
  const { checked, disabled } = getCheckboxProps(validGroupOf(content) ?? {});
  const lines = linesIn(validGroupOf(content));
  const { selectedItemQty: quantity = 0 } = content.total ?? {};
  const marked = lines.filter(({ id }) => marks?.has(id)).length;
  const all = (
    <Checkbox
      checked={marks ? marked > 0 && marked === lines.length : checked}
      disabled={disabled}
      onChange={onTickAll}
      style={styles.all}
    >
      {formatMessage({ id: 'trade.cart.footer.selectAll', defaultMessage: '全选' })}
    </Checkbox>
  );
  if (marks) {
    return (
      <FootBar sum={all}>
        <Button disabled={!marked} onPress={onFavorite}>
          {formatMessage({ id: 'trade.cart.favoriteBtn', defaultMessage: '移到收藏' })}
        </Button>
        <Button type="secondary" disabled={!marked} onPress={onRemove}>
          {formatMessage({ id: 'trade.cart.footer.deleteBtn', defaultMessage: '删除' })}
        </Button>
      </FootBar>
    );
  }
  return (
    <FootBar
      sum={
        <View style={styles.row}>
          {all}
          <Sum content={content} />
        </View>
      }
    >
      <Button type="primary" disabled={quantity <= 0} onPress={onBuy}>
        {formatMessage(
          { id: 'trade.cart.footer.submitBtn', defaultMessage: '去结算({quantity})' },
          { quantity },
        )}
      </Button>
    </FootBar>
  );
}

function Sum({ content }: { content: Cart }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const { total = {} } = content;
  const { totalTariff: tariff, shopDiscountAmt, platformDiscountAmt } = total;
  const discount = sumYuan(shopDiscountAmt, platformDiscountAmt);
  const isFromAbroad = linesIn(validGroupOf(content)).some(
    ({ isSelected, item }) => isSelected && item && isCrossProduct(item),
  );
  const priceOf = (price: number) => formatPriceNumber({ price, isSimple: true });
  return (
    <View style={styles.sum}>
      <FootSum amount={total.totalAmt} unknown="" />
      {isFromAbroad ? (
        <Text style={styles.note}>
          {tariff
            ? formatMessage(
                { id: 'trade.cart.tariffTotal', defaultMessage: '税费预计{tariff}' },
                { tariff: priceOf(tariff) },
              )
            : formatMessage({ id: 'trade.cart.noTaxText', defaultMessage: '商家已包税' })}
        </Text>
      ) : null}
      <View style={styles.last}>
        {discount > 0 ? (
          <Text style={[styles.note, styles.discount]}>
            {formatMessage(
              { id: 'trade.cart.footer.discountText', defaultMessage: '已优惠{amount}' },
              { amount: priceOf(discount) },
            )}
          </Text>
        ) : null}
        <SumDetails isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} arrow="icon-down" />
      </View>
      <PriceDetails visible={isOpen} total={total} onClose={() => setIsOpen(false)} />
    </View>
  );
}

interface PriceDetailsProps {
  visible: boolean;
  total: CartTotal;
  onClose: () => void;
}

function PriceDetails({ visible, total, onClose }: PriceDetailsProps) {
  const { formatMessage, getCurrency } = useIntl();
  const off = `-${getCurrency()}`;
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.cart.priceDetailModal.title', defaultMessage: '价格明细' })}
      onClose={onClose}
      style={styles.details}
    >
      <View style={styles.facts}>
        <FormattedMessage
          id="trade.cart.priceDetailModal.tip"
          defaultMessage="实际优惠金额请以下单页为准"
          style={styles.tip}
        />
        <Fact
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.originalPriceLabel',
            defaultMessage: '商品总价',
          })}
        >
          <FormatFee fee={total.excludeSkuTotalAmt} style={styles.plain} />
        </Fact>
        <Fact
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.shopDiscountLabel',
            defaultMessage: '店铺优惠',
          })}
        >
          <FormatFee fee={total.shopDiscountAmt} sign={off} />
        </Fact>
        <Fact
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.platformDiscountLabel',
            defaultMessage: '平台优惠',
          })}
        >
          <FormatFee fee={total.platformDiscountAmt} sign={off} />
        </Fact>
        <Fact
          label={formatMessage({
            id: 'trade.cart.priceDetailModal.totalPriceLabel',
            defaultMessage: '合计(不含运费)',
          })}
        >
          <FormatFee fee={total.totalAmt} />
        </Fact>
      </View>
    </CommonModal>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  all: { paddingVertical: 10 },
  sum: { flex: 1, alignItems: 'flex-end' },
  note: { text: 'note' },
  discount: { color: '$primaryColor' },
  last: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8 },
  details: { height: 'auto' },
  facts: { gap: 14, paddingHorizontal: 16, paddingBottom: 24 },
  tip: { text: 'hint', textAlign: 'center' },
  plain: { color: '$colorText' },
});

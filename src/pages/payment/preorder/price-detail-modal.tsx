/*
 * Explains the amount due in a sheet, line by line. All lines are first collected as pairs of
 * label and value in the order of display, then rendered in one pass, with the total below them.
 * The amounts come from the contract, its orders and the price info, except for the deposit, which
 * the parent passes in. Nothing is added up here, so the total is needPayAmt itself and not the
 * result of the lines above it.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { PaidPrice } from '@/components/order/paid-price';
import { Fact } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { contractOf, pointsOf } from './rendered';

interface PriceDetailModalProps {
  visible: boolean;
  onClose: () => void;
  /** The deposit that was paid before the balance. */
  deposit?: number;
  /** Label of the last line. */
  totalLabel: string;
  preOrderData: PreOrderRender;
}

/** The parts of the amount due. */
export function PriceDetailModal({
  visible,
  onClose,
  deposit,
  totalLabel,
  preOrderData,
}: PriceDetailModalProps) {
  const { formatMessage, getCurrency } = useIntl();
  const contract = contractOf(preOrderData);
  // A missing list of orders counts as empty, which drops the lines for shop discounts, shop
  // coupons and taxes but keeps the others.
  const { renderTradeOrderTOList: orders = [], needPayAmt } = contract;
  // Formatted once for two places, the price of the goods and the total. The lines below treat a
  // falsy result as a price without points.
  const points = formatPointNumber({ point: pointsOf(preOrderData) });

  const fee = (amount?: number) => <FormatFee fee={amount} style={styles.fee} />;
  // The minus sign is put before the currency whatever the amount is. Lines that should vanish at
  // 0 therefore go through some, which wraps this function.
  const off = (amount?: number) => <FormatFee fee={amount} sign={`-${getCurrency()}`} />;
  /** Leaves out discounts of zero. */
  const some = (label: string, amount = 0): ReactNode[][] => (amount ? [[label, off(amount)]] : []);
  // Each entry is a pair of label and value, and some returns a list of no or one pair, hence the
  // spreading. With two shops whose shopDiscountAmt is 10 and 0, only the first adds a discount
  // line. Shipping, platform coupon and points are written as plain pairs, so they stay even at 0.
  // The first line joins cash and points with a plus if both exist, and falls back to the cash
  // amount if neither does.
  const facts: ReactNode[][] = [
    [
      formatMessage({ id: 'trade.cart.priceDetailModal.originalPriceLabel', defaultMessage: '商品总价' }),
      <>
        {contract.skuAmt || !points ? fee(contract.skuAmt) : null}
        {contract.skuAmt && points ? ' + ' : null}
        {points && formatMessage({ id: 'app.points', defaultMessage: '{count}积分' }, { count: points })}
      </>,
    ],
    // Each shop has its own lines, because the app adds up no amounts.
    ...orders.flatMap(({ shopDiscountAmt, shopCouponDiscountAmt }) => [
      ...some(
        formatMessage({ id: 'trade.preorder.table.shopDiscountLabel', defaultMessage: '店铺优惠' }),
        shopDiscountAmt,
      ),
      ...some(
        formatMessage({ id: 'trade.preorder.table.shopCouponLabel', defaultMessage: '店铺优惠券' }),
        shopCouponDiscountAmt,
      ),
    ]),
    ...some(
      formatMessage({ id: 'trade.preorder.table.platformDiscountLabel', defaultMessage: '平台优惠' }),
      contract.platformDiscountAmt,
    ),
    [
      formatMessage({ id: 'trade.preorder.table.platformShipFeeLabel', defaultMessage: '运费' }),
      fee(contract.shippingAmtExcludeShopDiscount),
    ],
    ...some(
      formatMessage({ id: 'trade.preorder.table.platformShipDiscountLabel', defaultMessage: '运费优惠' }),
      contract.shippingDiscountAmt,
    ),
    ...orders.flatMap(({ taxAmt }) =>
      taxAmt
        ? [
            [
              formatMessage({ id: 'trade.preorder.table.shopTaxFeeLabel', defaultMessage: '税费' }),
              fee(taxAmt),
            ],
          ]
        : [],
    ),
    [
      formatMessage({ id: 'trade.preorder.table.platformCouponLabel', defaultMessage: '平台优惠券' }),
      off(contract.platformCouponDiscountAmt),
    ],
    [
      formatMessage({ id: 'trade.preorder.table.pointLabel', defaultMessage: '积分抵扣' }),
      off(contract.pointDiscountTotalAmt),
    ],
    ...some(
      formatMessage({ id: 'trade.preorder.table.cardLabel', defaultMessage: '礼品卡' }),
      preOrderData.priceInfo?.benefitDiscountFee,
    ),
    ...some(formatMessage({ id: 'payment.price.deposit', defaultMessage: '已付订金' }), deposit),
  ];

  // Two shops can produce lines with the same label, so the lines use their position as the key
  // and not the label.
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.cart.priceDetailModal.title', defaultMessage: '价格明细' })}
      onClose={onClose}
      style={styles.sheet}
    >
      <View style={styles.lines}>
        <FormattedMessage
          id="trade.cart.priceDetailModal.tip"
          defaultMessage="实际优惠金额请以下单页为准"
          style={styles.tip}
        />
        {facts.map(([label, value], index) => (
          <Fact key={index} label={label}>
            {value}
          </Fact>
        ))}
        <View style={styles.total}>
          <Text style={styles.label}>{totalLabel}</Text>
          <PaidPrice cash={needPayAmt} points={points} size={20} bold />
        </View>
      </View>
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto' },
  lines: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  tip: { text: 'hint', textAlign: 'center' },
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  label: { text: 'title' },
  fee: { color: '$colorText' },
});

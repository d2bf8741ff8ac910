/*
 * Shows the sum due now beside the button that places the order, and opens a modal with the
 * details of the price. One value, `stage`, is worked out from the order and from whether a
 * balance is being paid. It picks the label of the sum, the text of the button and whether the
 * modal gets a deposit.
 */
import { type ReactNode, useState } from 'react';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { PriceDetailModal } from './price-detail-modal';
import { contractOf, firstLineOf, isDepositPresale, pointsOf } from './rendered';

interface FooterSectionProps {
  preOrderData: PreOrderRender;
  /** The balance of a pre-sale is being paid. */
  isBalancePayConfirm: boolean;
  /**
   * Decided by the caller. The bar itself checks neither the price nor the agreement in `top`.
   */
  disabled: boolean;
  submitOrder: () => void;
  /** Shown above the button: an agreement, or why the price is unknown. */
  top?: ReactNode;
}

/** The amount due now, and the button that places the order. */
export function FooterSection({
  preOrderData,
  isBalancePayConfirm,
  disabled,
  submitOrder,
  top,
}: FooterSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // A missing amount counts as 0, so the bar needs a render with a price. `OrderForm` returns
  // before it gets here if there is none.
  const { needPayAmt = 0, skuTotalCount = 0 } = contractOf(preOrderData);
  // `isBalancePayConfirm` counts only for a pre-sale with a deposit. Any other order is `whole`,
  // even if the flag is set.
  const stage = isDepositPresale(preOrderData) ? (isBalancePayConfirm ? 'balance' : 'deposit') : 'whole';
  // Chosen once, because the bar and the modal must name the total alike.
  const label = {
    whole: { id: 'trade.preorder.footer.amountLabel', defaultMessage: '合计' } as const,
    deposit: { id: 'trade.preorder.footer.depositLabel', defaultMessage: '订金' } as const,
    balance: { id: 'trade.preorder.footer.balanceLabel', defaultMessage: '合计实付尾款' } as const,
  }[stage];

  return (
    <>
      <FootBar
        top={top}
        sum={
          <FootSum
            label={`${formatMessage(label)}: `}
            amount={needPayAmt}
            points={pointsOf(preOrderData)}
            padFloat
            note={formatMessage(
              { id: 'trade.preorder.footer.skuNumLabel', defaultMessage: '共{skuNum}件' },
              { skuNum: skuTotalCount },
            )}
            details={{ isOpen, onPress: () => setIsOpen(true), arrow: 'icon-down' }}
          />
        }
      >
        <Button type="primary" disabled={disabled} onPress={submitOrder}>
          {stage === 'balance'
            ? formatMessage({ id: 'trade.preorder.footer.payBalanceBtn', defaultMessage: '支付尾款' })
            : formatMessage({ id: 'trade.preorder.footer.submitOrderBtn', defaultMessage: '提交订单' })}
        </Button>
      </FootBar>
      <PriceDetailModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        deposit={stage === 'balance' ? firstLineOf(preOrderData)?.preSaleInfoTO?.preSaleAmount : undefined}
        totalLabel={formatMessage(label)}
        preOrderData={preOrderData}
      />
    </>
  );
}

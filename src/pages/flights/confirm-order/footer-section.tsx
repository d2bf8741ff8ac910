/*
 * Renders the bar with the amount left to pay and the pay button, along with the price details
 * that open from it. The same bar appears twice, on the page and as the footer of the details
 * modal, and both copies share one open state and one pay handler. Paying closes the details
 * first, then either submits at once or asks for confirmation, depending on the fare.
 */
import { useState } from 'react';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { showConfirmDialog } from '@/utils/dialogs';
import type { OrderAmounts } from './order-payment';
import { PriceDetailModal } from './price-detail-modal';

interface FooterSectionProps {
  amountObj: OrderAmounts;
  /**
   * The total before deductions, whereas `cash` is what remains after them.
   */
  allAmount: number;
  /** Amount left to pay. */
  cash: number;
  couponAmount: number;
  pointAmount: number;
  people: number;
  isInter?: boolean;
  /** A round-trip discount fare, which has a limited number of uses. */
  isRA?: boolean;
  /**
   * Runs at once for ordinary fares, but for `isRA` fares only after the user confirms.
   */
  onSubmit: () => void;
}

/** The amount due, and the button that pays it. */
export function FooterSection({
  amountObj,
  allAmount,
  cash,
  couponAmount,
  pointAmount,
  people,
  isInter = false,
  isRA = false,
  onSubmit,
}: FooterSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);

  // Closes the details before anything else, so that the confirmation or the payment doesn't start
  // with the modal still open. With `isRA`, `onSubmit` is handed to the dialog as its confirm
  // action, so dismissing the dialog pays nothing.
  function pay() {
    setIsOpen(false);
    if (!isRA) return onSubmit();
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({
        id: 'flights.confirm.discountUse',
        defaultMessage: '出票成功后，会扣减往返折扣机票使用次数，是否去支付？',
      }),
      onSubmit,
      { okText: formatMessage({ id: 'flights.confirm.goPay', defaultMessage: '去支付' }), activeOk: true },
    );
  }

  // Builds the bar for both places; only the label of the details link differs. The saved amount
  // is either points or coupon, never their sum: with 30 from points and 50 from a coupon it would
  // show 30.
  const bar = (details: string) => (
    <FootBar
      sum={
        <FootSum
          amount={cash}
          label={formatMessage(
            { id: 'flights.book.people', defaultMessage: '共{count}人' },
            { count: people },
          )}
          note={formatMessage(
            { id: 'flights.confirm.saved', defaultMessage: '已优惠¥{amount}' },
            { amount: pointAmount > 0 ? pointAmount : couponAmount },
          )}
          details={{
            label: details,
            isOpen,
            // Toggles, because the copy on the page opens the details and the copy in the modal
            // closes them.
            onPress: () => setIsOpen(!isOpen),
          }}
        />
      }
    >
      <Button type="primary" onPress={pay}>
        {formatMessage({ id: 'flights.confirm.pay', defaultMessage: '立即支付' })}
      </Button>
    </FootBar>
  );
  return (
    <>
      {bar(formatMessage({ id: 'flights.confirm.details', defaultMessage: '优惠明细' }))}
      <PriceDetailModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        amountObj={amountObj}
        allAmount={allAmount}
        couponAmount={couponAmount}
        pointAmount={pointAmount}
        isInter={isInter}
        footer={bar(formatMessage({ id: 'flights.confirm.detailsBelow', defaultMessage: '优惠详情' }))}
      />
    </>
  );
}

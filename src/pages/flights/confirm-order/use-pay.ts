import { NavigationService } from '@/platform/navigation';
import { orderZeroPay } from '@/services/flight/flight';
import { useSubmit } from '@/utils/hooks/use-submit';
import type { PaidPart } from '@/utils/payments/payment-rules';
import { inOrders, sendOnce } from '@/utils/send-once';
import type { useDeductions } from './use-deductions';

interface PayProps {
  orderNo: string;
  part: PaidPart;
  canPay: boolean;
  allAmount: number;
  payValidityTime?: string;
  deductions: ReturnType<typeof useDeductions>;
}

/** Opens the cashier, or completes the order at once if a coupon or points cover the full price. */
export function usePay({ orderNo, part, canPay, allAmount, payValidityTime, deductions }: PayProps) {
  const { couponAmount, cash, couponIds, pointFields } = deductions;
  const [pay, isPaying] = useSubmit(async () => {
    // The order may have expired while the user was reading the question before the payment.
    if (!canPay) return;
    if (cash > 0) {
      NavigationService.navigate('TktCashier', {
        orderNo,
        ...part,
        price: { amount: allAmount, cash, couponIds, payValidityTime, ...pointFields },
      });
      return;
    }
    const payment = {
      orderId: orderNo,
      ...part,
      amount: allAmount,
      cash,
      ...pointFields,
      ...('point' in pointFields && { payway: 'point', payChannel: 'point' }),
      ...(couponAmount > 0 && { payway: 'coupons', payChannel: 'coupons', couponIds }),
    };
    const orders = inOrders(part.anclOrderId ? 'extraService' : 'flight', ['ConfirmOrder']);
    const { resultData: payOrderNo } = await sendOnce(() => orderZeroPay(payment), orders);
    NavigationService.navigate('TktCheckout', {
      tradeId: orderNo,
      payOrderNo,
      ...part,
    });
  });
  return { pay, isPaying };
}

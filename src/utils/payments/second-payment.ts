import { translate } from '@/i18n/intl';
import { createScreenCheck, NavigationService } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { canRetry } from '@/services/request-error';
import { postApiTradeOrderPayCloseRecord, postApiTradeOrderPaySecondaryPay } from '@/services/trade';
import type { Id } from '@/services/types/query';
import { PAYMENT_RESULT_STATUS } from '../constants/payment';
import { blockPage, showConfirmDialog } from '../dialogs';
import { getPaymentState } from './payment-rules';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

interface Order {
  contractId: Id;
  tradeId: Id;
}

/**
 * Pays for a mall order, but prevents paying twice by mistake: shows the result of a successful earlier payment, and
 * closes a pending one first.
 */
export async function payOnce({ contractId, tradeId }: Order, pay: () => unknown) {
  const isHere = createScreenCheck();
  const earlier = await postApiTradeOrderPaySecondaryPay({ contractId, payUniqueKey: tradeId });
  // The user may have left the screen.
  if (!isHere()) return;
  const status = getPaymentState(earlier?.paymentRecordStatus);
  const showResult = () => NavigationService.navigate('Checkout', { tradeId, contractId });
  if (status === SUCCESS) showResult();
  else if (status === PENDING) {
    showConfirmDialog(
      translate('trade.order.action.attention', '注意'),
      translate(
        'trade.order.action.attentionContent',
        '您已经发起了一笔支付，请耐心等待结果。继续支付有重复支付风险，是否确认继续支付？',
      ),
      () => {
        const goOn = blockPage();
        // If this request fails, the earlier payment may still succeed. The request client shows the error.
        postApiTradeOrderPayCloseRecord({
          paymentRecordId: earlier?.paymentRecordId,
          tradeContractId: contractId,
        })
          .finally(goOn)
          .then(
            () => isHere() && pay(),
            error => {
              ignoreRequestError(error);
              // A final refusal means that the earlier payment succeeded in the meantime.
              if (!canRetry(error) && isHere()) showResult();
            },
          );
      },
    );
  } else await pay();
}

/** Opens the cashier for an unpaid mall order. */
export const secondaryHelper = ({ contractId, tradeId }: Order) =>
  payOnce({ contractId, tradeId }, () => NavigationService.navigate('Cashier', { tradeId, contractId }));

import { translate } from '@/i18n/intl';
import { createScreenCheck, NavigationService } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { canRetry } from '@/services/request-error';
import { postApiTradeOrderPayCloseRecord, postApiTradeOrderPaySecondaryPay } from '@/services/trade';
import type { Id } from '@/services/types/query';
import { PAYMENT_RESULT_STATUS } from '../constants/payment';
import { showConfirmDialog } from '../dialogs';
import { stateOf } from './payment-rules';

const { SUCCESS, PENDING } = PAYMENT_RESULT_STATUS;

interface Order {
  contractId: Id;
  tradeId: Id;
}

/**
 * Pays for a mall order, but keeps its buyer from paying twice by mistake: an earlier payment that has arrived
 * shows, and one that still may is closed first. The mall's back end remembers them itself.
 */
export async function payOnce({ contractId, tradeId }: Order, pay: () => unknown) {
  const isHere = createScreenCheck();
  const earlier = await postApiTradeOrderPaySecondaryPay({ contractId, payUniqueKey: tradeId });
  // People may have gone back meanwhile.
  if (!isHere()) return;
  const status = stateOf(earlier?.paymentRecordStatus);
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
        // The request client tells the user when it fails; then the earlier payment may still go through.
        postApiTradeOrderPayCloseRecord({
          paymentRecordId: earlier?.paymentRecordId,
          tradeContractId: contractId,
        }).then(pay, error => {
          ignoreRequestError(error);
          // A payment that can't be closed any more has arrived while people were asked.
          if (!canRetry(error)) showResult();
        });
      },
    );
  } else await pay();
}

/** Opens the cashier for a mall order that waits for its money. */
export const secondaryHelper = ({ contractId, tradeId }: Order) =>
  payOnce({ contractId, tradeId }, () => NavigationService.navigate('Cashier', { tradeId, contractId }));

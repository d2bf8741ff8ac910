import { translate } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { postApiTradeOrderPayCloseRecord, postApiTradeOrderPaySecondaryPay } from '@/services/trade';
import type { Id } from '@/services/types/query';
import { PAYMENT_RESULT_STATUS, PAYMENT_STATUS } from './constants/payment';
import { showConfirmDialog } from './dialogs';

interface Order {
  contractId: Id;
  tradeId: Id;
}

/** Opens the cashier for a mall order, but keeps its buyer from paying twice by mistake. */
export async function secondaryHelper({ contractId, tradeId }: Order) {
  const earlier = await postApiTradeOrderPaySecondaryPay({ contractId, payUniqueKey: tradeId });
  const openCashier = () => NavigationService.navigate('Cashier', { tradeId, contractId });

  if (earlier?.paymentRecordStatus === PAYMENT_STATUS.SUCCESS) {
    NavigationService.navigate('Checkout', { tradeId, contractId, status: PAYMENT_RESULT_STATUS.SUCCESS });
  } else if (earlier?.paymentRecordStatus === PAYMENT_STATUS.PENDING) {
    showConfirmDialog(
      translate('trade.order.action.attention', '注意'),
      translate(
        'trade.order.action.attentionContent',
        '您已经发起了一笔支付，请耐心等待结果。继续支付有重复支付风险，是否确认继续支付？',
      ),
      () => {
        const { paymentRecordId } = earlier;
        // The request client tells the user when it fails; then the earlier payment may still go through.
        postApiTradeOrderPayCloseRecord({ paymentRecordId, tradeContractId: contractId }).then(
          openCashier,
          ignoreRequestError,
        );
      },
    );
  } else openCashier();
}

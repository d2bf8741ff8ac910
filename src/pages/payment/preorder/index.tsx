import { PageContainer } from '@/app/shell/page-container';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import type { Purchase } from '@/utils/purchase';
import { ToCart } from '../to-cart';
import { OrderForm } from './order-form';
import { PricedOrder } from './priced-order';

export const params = {
  purchase: handedOver<Purchase>(),
  /** The contract of a pre-sale whose balance is to be paid. Replaces `purchase`. */
  tradeContractId: text,
  orderSource: text,
};

/** Confirms a purchase from the mall before it is ordered. */
export default function PreOrder() {
  const { formatMessage } = useIntl();
  const subject = useRouteParams(params);
  useLoginOnly();
  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {subject.purchase || subject.tradeContractId ? (
        // Remounts if the open screen gets another purchase.
        <PricedOrder key={JSON.stringify(subject)} subject={subject}>
          {props => <OrderForm {...props} />}
        </PricedOrder>
      ) : (
        <ToCart />
      )}
    </PageContainer>
  );
}

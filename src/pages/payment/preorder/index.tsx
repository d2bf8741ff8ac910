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
  /** Of a pre-sale whose balance is to be paid. It takes the place of a purchase. */
  tradeContractId: text,
  orderSource: text,
};

/** Where a purchase from the mall is confirmed before it is ordered. */
export default function PreOrder() {
  const { formatMessage } = useIntl();
  const subject = useRouteParams(params);
  useLoginOnly();
  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {subject.purchase || subject.tradeContractId ? (
        // Another purchase begins anew, also when this screen was still open.
        <PricedOrder key={JSON.stringify(subject)} subject={subject}>
          {props => <OrderForm {...props} />}
        </PricedOrder>
      ) : (
        <ToCart />
      )}
    </PageContainer>
  );
}

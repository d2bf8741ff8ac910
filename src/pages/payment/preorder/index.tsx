import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { getAddresses } from '@/components/address/address-book';
import { useIntl } from '@/i18n/intl';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useRecord } from '@/utils/hooks/use-record';
import type { Purchase } from '@/utils/purchase';
import type { Subject } from './choices';
import { OrderForm } from './order-form';
import { useRendering } from './use-rendering';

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
      {subject.purchase || subject.tradeContractId ? <Order subject={subject} /> : <StartOver to="Cart" />}
    </PageContainer>
  );
}

function Order({ subject }: { subject: Subject }) {
  const { O2O, BBC } = ADDRESS_TYPE_OPTIONS;
  const addressType = subject.purchase?.tradeType === 'o2o' ? O2O : BBC;
  const book = useRecord(getAddresses, { type: addressType });
  const rendering = useRendering(subject);
  // Without the address book nobody knows whether there is an address.
  const record = book.loading ? { ...rendering, answer: undefined, loading: true } : rendering;
  return (
    <RecordView record={record}>
      {shown => <OrderForm {...shown} {...{ subject, rendering, book, addressType }} />}
    </RecordView>
  );
}

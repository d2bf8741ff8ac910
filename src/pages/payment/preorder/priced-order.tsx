import { type ReactNode, useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { getAddresses } from '@/components/address/address-book';
import { SeeOrders } from '@/components/order/see-orders';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useRecord } from '@/utils/hooks/use-record';
import type { Choices, Subject } from './choices';
import type { OrderFormProps } from './order-form';
import { useRendering } from './use-rendering';

interface PricedOrderProps {
  subject: Subject;
  /** The initial choices. */
  first?: Choices;
  children: (props: OrderFormProps) => ReactNode;
}

/** Loads the price and the address book, then renders the purchase. */
export function PricedOrder({ subject, first, children }: PricedOrderProps) {
  const { O2O, BBC } = ADDRESS_TYPE_OPTIONS;
  const addressType = subject.purchase?.tradeType === 'o2o' ? O2O : BBC;
  // Like the price, the addresses may have changed on another phone.
  const book = useRecord(getAddresses, { type: addressType }, { isOnShow: true, hasToast: true });
  const rendering = useRendering(subject, first);
  // The form needs to know whether there is an address. It stays, with its input, while a failed list loads again.
  const [isReady, setIsReady] = useState(false);
  if (!isReady && !book.loading) setIsReady(true);
  const record = isReady ? rendering : { ...rendering, answer: undefined, loading: true };
  return (
    <RecordView
      record={record}
      // A purchase that was already ordered is in the list of orders.
      notFound={subject.tradeContractId ? reason => <SeeOrders reason={reason} /> : undefined}
    >
      {shown => children({ ...shown, subject, rendering, book, addressType })}
    </RecordView>
  );
}

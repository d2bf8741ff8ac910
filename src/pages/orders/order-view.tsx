import type { ReactNode } from 'react';
import { RecordView } from '@/app/shell/record-view';
import type { MallOrder } from '@/components/order/mall-order';
import { SeeOrders } from '@/components/order/see-orders';
import type { RequestError } from '@/services/request-error';

interface OrderViewProps {
  record: { answer?: MallOrder; loading: boolean; error?: RequestError; refresh: () => void };
  children: (order: MallOrder) => ReactNode;
}

/** Draws an order of the mall. Who asks for one that doesn't exist finds the way to the others. */
export const OrderView = ({ record, children }: OrderViewProps) =>
  !record.answer && record.error?.refusal === 'final' ? (
    <SeeOrders reason={record.error.message} />
  ) : (
    <RecordView record={record} empty={<SeeOrders />}>
      {children}
    </RecordView>
  );

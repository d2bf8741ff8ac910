import type { ReactNode } from 'react';
import { RecordView } from '@/app/shell/record-view';
import type { RequestError } from '@/services/request-error';
import type { MallOrder } from './mall-order';
import { SeeOrders } from './see-orders';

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

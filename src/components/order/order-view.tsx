import type { ComponentProps } from 'react';
import { RecordView } from '@/app/shell/record-view';
import type { MallOrder } from './mall-order';
import { SeeOrders } from './see-orders';

type OrderViewProps = Pick<ComponentProps<typeof RecordView<MallOrder>>, 'record' | 'children'>;

/** Draws an order of the mall. One that doesn't exist leads to the others. */
export const OrderView = (props: OrderViewProps) => (
  <RecordView notFound={reason => <SeeOrders reason={reason} />} {...props} />
);

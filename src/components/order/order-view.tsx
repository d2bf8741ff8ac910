import type { ComponentProps } from 'react';
import { RecordView } from '@/app/shell/record-view';
import type { MallOrder } from './mall-order';
import { SeeOrders } from './see-orders';

type OrderViewProps = Pick<ComponentProps<typeof RecordView<MallOrder>>, 'record' | 'children'>;

/** `RecordView` for a mall order. If the order doesn't exist, it offers the list of orders. */
export const OrderView = (props: OrderViewProps) => (
  <RecordView notFound={reason => <SeeOrders reason={reason} />} {...props} />
);

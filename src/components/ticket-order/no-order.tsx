import { StartOver } from '@/app/shell/start-over';

/** Shown if an order doesn't exist, or if a link lacks its number. */
export const NoOrder = ({ reason }: { reason?: string }) => (
  <StartOver
    to="Orders"
    text={reason ?? { id: 'tickets.order.notFound', defaultMessage: '没有找到该订单' }}
    action={{ id: 'flights.book.showOrders', defaultMessage: '查看订单' }}
  />
);

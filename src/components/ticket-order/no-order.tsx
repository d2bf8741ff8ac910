import { StartOver } from '@/app/shell/start-over';

/** For an order that the back end doesn't know, or that a link has forgotten to name. */
export const NoOrder = ({ reason }: { reason?: string }) => (
  <StartOver
    to="Orders"
    text={reason ?? { id: 'tickets.order.notFound', defaultMessage: '没有找到该订单' }}
    action={{ id: 'trade.payResult.lookOrder', defaultMessage: '查看订单' }}
  />
);

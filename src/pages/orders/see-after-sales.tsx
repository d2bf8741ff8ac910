import { StartOver } from '@/app/shell/start-over';

/** Shown if an after-sales order can't be opened. */
export const SeeAfterSales = ({ reason }: { reason?: string }) => (
  <StartOver
    to="AfterSales"
    text={reason}
    action={{ id: 'orders.apply.showAll', defaultMessage: '查看售后单' }}
  />
);

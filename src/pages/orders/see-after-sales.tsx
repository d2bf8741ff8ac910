import { StartOver } from '@/app/shell/start-over';

/** In place of an after-sales order that can't be shown. */
export const SeeAfterSales = ({ reason }: { reason?: string }) => (
  <StartOver
    to="AfterSales"
    text={reason}
    action={{ id: 'orders.apply.showAll', defaultMessage: '查看售后单' }}
  />
);

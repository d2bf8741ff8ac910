import { useCommonData } from '@/app/shell/common-data/common-data';

/** Whether orders of the mall wait for their payment. */
export function useHasUnpaid() {
  const { orderStats = [] } = useCommonData();
  const toPay = orderStats.findLast(({ displayOrderStatus }) => displayOrderStatus === 'PENDING_PAY');
  return !!toPay?.quantity;
}

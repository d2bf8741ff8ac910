import { useCommonData } from '@/app/shell/common-data/common-data';

/** Returns whether the user has unpaid orders in the mall. */
export function useHasUnpaid() {
  const { orderStats = [] } = useCommonData();
  const toPay = orderStats.findLast(({ displayOrderStatus }) => displayOrderStatus === 'PENDING_PAY');
  return !!toPay?.quantity;
}

import type { World } from '@backend/world';

/** What Lin has ordered in the mall in this test, the newest first. The numbers of samples are lower. */
export const ordersOf = ({ accounts: [lin] }: World) =>
  (lin?.mallOrders ?? []).filter(({ id }) => id > 80_000);

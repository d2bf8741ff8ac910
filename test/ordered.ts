import type { World } from '@backend/world';

/** Returns the mall orders that this test has placed, newest first. The ids of seeded orders are lower. */
export const ordersOf = ({ accounts: [lin] }: World) =>
  (lin?.mallOrders ?? []).filter(({ id }) => id > 80_000);

import { findOrder } from '@backend/routes/orders/own-orders';
import type { Account, World } from '@backend/world';

/** Returns the mall orders that this test has placed, newest first. The ids of seeded orders are lower. */
export const ordersOf = ({ accounts: [lin] }: World) =>
  (lin?.mallOrders ?? []).filter(({ id }) => id > 80_000);

/** Returns the first user's mall order with this id. */
export const orderOf = ({ accounts: [lin] }: World, id: number) => findOrder(lin as Account, id);

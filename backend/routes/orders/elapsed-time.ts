/*
 * Brings the mall side of a world up to date in one pass. applyElapsedTime walks through the
 * groups, then through each account's application, cases, orders and contracts, and gives coupons
 * at the end. These steps compare against a single time that is read once at the start. The two
 * helpers look at one order at a time and simply return or skip when it doesn't qualify, so they
 * can be called for orders of any kind.
 */
import { reviewApplication } from '../../seed/distribution/distributors';
import { addSimulatedMember, groupStatusOf } from '../../seed/mall/groups';
import { statusOf } from '../../seed/orders/course';
import { exchangesOf } from '../../seed/orders/flight-products';
import { type MallOrder, openBill } from '../../seed/orders/records';
import { calculateReturn } from '../../seed/orders/refunds';
import { kindOf } from '../../seed/orders/views';
import { type Account, nextId, type World } from '../../world';
import { giveCoupons } from '../distribution/earnings';
import { casesOf, openCase, settleCase } from './cases';
import { cancelOrder, closeContract, contractsOf } from './own-orders';

/** Refunds flight products that expired without an exchange. Coupons used for a box are lost, as its terms say. */
function refundUnused(world: World, account: Account, order: MallOrder, now: number) {
  // A product whose until is 1000 is still left alone at 999 and is looked at from 1000 on.
  if (!order.flight || order.cancelledAt || now < order.flight.until) return;
  const exchanges = exchangesOf(order.code, account.ticketOrders);
  const status = statusOf(order, exchanges, world.groups, now);
  if (status !== 'EXPIRED' || exchanges.length) return;
  // The last argument is false for a box, which keeps cancelOrder from giving its coupons back.
  cancelOrder(world, account, order, kindOf(order.lines[0], world.items) !== 'RANDOM_PRODUCT');
}

/** Opens refunds for expired services, as their terms say. */
function refundExpired(world: World, order: MallOrder, now: number) {
  for (const line of order.lines) {
    // A code without an expiration time defaults to now + 1, which is never <= now, so it can't
    // expire.
    const expired = (line.codes ?? []).filter(
      ({ isUsed, expirationTime = now + 1 }) => !isUsed && expirationTime <= now,
    );
    if (order.cancelledAt || !expired.length || kindOf(line, world.items) !== 'SERVICE') continue;
    const type = 'SALE_REFUND';
    const worth = calculateReturn(order, type, [{ line, quantity: expired.length }]);
    openCase(world, { ...worth, type, order, reason: 'SERVICE_OVER_DUE', fee: 0, pictures: [] });
  }
}

/**
 * Applies everything that happened since the last request: groups fill up or fail, unpaid orders are closed,
 * applications are reviewed and coupons earned.
 */
export function applyElapsedTime(world: World) {
  const now = Date.now();
  // Groups come first because groupStatusOf decides below which contracts have failed, and it has
  // to see the new members.
  for (const group of world.groups) addSimulatedMember(group, now);
  for (const account of world.accounts) {
    reviewApplication(account, () => nextId(world), now);
    for (const each of casesOf(account)) settleCase(world, account, each);
    for (const order of account.mallOrders) {
      refundUnused(world, account, order, now);
      refundExpired(world, order, now);
    }
    for (const contract of contractsOf(account)) {
      const bill = openBill(contract);
      if (bill && now >= bill.until) closeContract(world, account, contract);
      const group = world.groups.find(({ id }) => id === contract.groupId);
      // bill was read before closeContract, so a contract that was closed just now is skipped here
      // too instead of having its orders cancelled a second time.
      if (bill || !group || groupStatusOf(group, now) !== 'EXPIRED') continue;
      for (const order of contract.orders) if (!order.cancelledAt) cancelOrder(world, account, order);
    }
  }
  giveCoupons(world, now);
}

import assert from 'node:assert/strict';
import type { World } from '@backend/world';
import { type Journey, type Phone, press, pressInFrame } from '../journey';

function unpaidOrder(world: World) {
  const order = world.accounts[0]?.ticketOrders.find(({ itemInfo }) => itemInfo.status === 'BOOKED');
  const payment = order?.orderPayInfos[0];
  assert.ok(order && payment);
  return { order, payment };
}

async function openCashier({ page, world, open }: Phone) {
  const { order, payment } = unpaidOrder(world);
  await open(`/confirm-order?orderNo=${order.orderNo}&itemId=${order.itemId}`, { loggedIn: true });
  await press(page, '立即支付');
  await page.getByRole('heading', { name: '支付订单' }).waitFor();
  return { order, payment };
}

const received = ({ payments }: World) => payments.filter(({ payStatus }) => payStatus === '1');

export const journeys: Record<string, Journey> = {
  'a ticket is paid once after a cancelled payment, and Back doesn’t return to the payment': async phone => {
    const { page, world } = phone;
    const { order, payment } = await openCashier(phone);
    await press(page, /^确定支付/);
    await pressInFrame(page, '取消支付');
    await page.getByText('支付失败').waitFor();
    assert.deepEqual(received(world), []);

    world.mood.delay = 600;
    const reload = page.waitForResponse('**/order/detail');
    await press(page, '返回');
    await reload;
    await press(page, '立即支付');
    await page.getByRole('button', { name: /^确定支付/ }).dblclick();
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();
    assert.equal(world.payments.length, 2);
    assert.deepEqual(
      received(world).map(({ cash }) => cash),
      [payment.payPrice],
    );
    assert.equal(order.itemInfo.status, 'TICKETED');

    world.mood.delay = 0;
    // The browser's history is updated shortly after the app's.
    await page.waitForFunction('navigation.canGoForward');
    await page.goBack();
    await page.getByText('支付成功', { exact: true }).waitFor({ state: 'hidden' });
    assert.equal(await page.getByRole('button', { name: /立即支付|确定支付/ }).count(), 0);
  },

  'a ticket is paid at a web cashier, and the result survives a reload': async phone => {
    const { page, world } = phone;
    const { payment } = await openCashier(phone);
    await page.getByRole('radio', { name: '翼支付' }).click();
    await press(page, /^确定支付/);
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();
    assert.deepEqual(
      received(world).map(({ cash, payChannel }) => [cash, payChannel]),
      [[payment.payPrice, 'BT_H5']],
    );
    await page.reload();
    await page.getByText('支付成功', { exact: true }).waitFor();
  },
};

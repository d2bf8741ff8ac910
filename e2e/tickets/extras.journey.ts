import assert from 'node:assert/strict';
import { type Journey, press, pressInFrame } from '../journey';

export const journeys: Record<string, Journey> = {
  'a meal is bought for an issued ticket, paid once, and the order then shows it': async ({
    page,
    world,
    open,
  }) => {
    await open('/buyer/order/flight-detail/KV7014?itemId=701401&from=orderList', { loggedIn: true });
    await press(page, '餐食购买');
    await page.getByRole('button', { name: '增加' }).first().dblclick();
    await page.getByText('已选：菌菇鸡肉饭 x2').waitFor();
    world.mood.delay = 300;
    await page.getByRole('button', { name: '确定', exact: true }).dblclick();
    world.mood.delay = 0;

    await press(page, '立即支付');
    await press(page, /^确定支付/);
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();
    assert.deepEqual(
      world.payments.map(({ cash, payStatus }) => [cash, payStatus]),
      [[90, '1']],
    );

    await press(page, '查看订单');
    await page.waitForURL('**/ancl-detail/KV7014*');
    await page.getByText('航段：').waitFor();
    await page.getByText('已完成').first().waitFor();

    await open('/buyer/order/flight-detail/KV7014?itemId=701401');
    await page.getByText('餐食', { exact: true }).last().click();
    await page.getByText('林晓航 菌菇鸡肉饭 x2').waitFor();
    const order = world.accounts
      .flatMap(({ ticketOrders }) => ticketOrders)
      .find(({ orderNo }) => orderNo === 'KV7014');
    assert.equal(order?.orderPayInfos.filter(({ anclOrderId }) => anclOrderId).length, 1);
  },
};

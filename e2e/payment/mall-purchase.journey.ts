import assert from 'node:assert/strict';
import type { World } from '@backend/world';
import { ordersOf } from '@test/ordered';
import { type Journey, press, pressInFrame } from '../journey';

const received = ({ payments }: World) =>
  payments.filter(({ payStatus }) => payStatus === '1').map(({ cash }) => cash);

export const journeys: Record<string, Journey> = {
  'an item is ordered and paid only once, even if responses fail, get lost or are late': async ({
    page,
    world,
    open,
  }) => {
    await open('/items/5001/30102', { loggedIn: true });
    await press(page, '立即购买');
    await press(page, '立即购买');
    await page.getByRole('heading', { name: '确认订单' }).waitFor();
    world.mood.failing = 'order/create';
    await press(page, '提交订单');
    const refusal = page.getByText('系统繁忙，请稍后重试');
    await refusal.waitFor();
    assert.equal(ordersOf(world).length, 0);

    world.mood.failing = '';
    await refusal.waitFor({ state: 'hidden' });
    await page.evaluate(() => {
      const send = window.fetch;
      window.fetch = async (input, init) => {
        const answer = await send(input, init);
        if (answer.url.includes('/order/create')) throw new TypeError('The answer got lost');
        return answer;
      };
    });
    const submit = page.getByRole('button', { name: '提交订单' });
    await submit.dblclick();
    await press(page, '查看订单');
    await page.getByText('待付款').first().waitFor();
    assert.equal(ordersOf(world).length, 1);

    world.mood.delay = 600;
    await page.getByRole('button', { name: '支付' }).first().click();
    await page.getByRole('button', { name: /^确定支付/ }).dblclick();
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();
    assert.deepEqual(received(world), [289]);
    assert.equal(world.payments.length, 1);
  },

  'the cart is paid with shop coupons and points, after a cancelled payment': async ({
    page,
    world,
    open,
  }) => {
    await open('/buyer/cart', { loggedIn: true });
    await press(page, /结算/);
    await page.getByRole('heading', { name: '确认订单' }).waitFor();
    await press(page, /^积分抵扣/);
    // Confirms that a coupon of the whole mall is removed.
    await press(page, '确定');
    await page.getByLabel('积分支付密码').fill('258036');
    await page.getByRole('radio', { name: '自定义使用积分数量' }).click();
    await press(page, '提交');
    await page.getByText(/^使用100积分/).waitFor();
    await page.getByRole('checkbox').click({ position: { x: 8, y: 8 } });
    await press(page, '提交订单');
    await press(page, /^确定支付/);
    await pressInFrame(page, '取消支付');
    await page.getByText('支付失败').waitFor();
    assert.deepEqual(received(world), []);

    await press(page, '查看订单');
    // Pays the orders of all shops together.
    await press(page, '合并支付');
    await page.getByTestId('overlay').getByRole('button', { name: '合并支付' }).click();
    await press(page, /^确定支付/);
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();
    const [order] = ordersOf(world);
    assert.deepEqual(received(world), [(order?.contract.bills[0]?.cents ?? 0) / 100]);
    assert.equal(order?.contract.coupons.length, 2);
  },

  'a pre-sale is paid in two stages, the second when it is due': async ({ page, world, open }) => {
    const pay = async () => {
      await press(page, /^确定支付/);
      await pressInFrame(page, '确认支付');
      await page.getByText('支付成功', { exact: true }).waitFor();
      await press(page, '查看订单');
    };
    await open('/items/5001/30201', { loggedIn: true });
    await press(page, /订金/);
    await press(page, /订金/);
    await page.getByRole('checkbox').click({ position: { x: 8, y: 8 } });
    await press(page, '提交订单');
    await pay();
    await page.getByText('待支付尾款').first().waitFor();

    const balance = ordersOf(world)[0]?.contract.bills[1];
    assert.ok(balance);
    balance.from = Date.now() - 1000;
    await page.reload();
    await press(page, '支付尾款');
    await page.getByText('合计实付尾款').waitFor();
    await press(page, '支付尾款');
    await pay();
    assert.deepEqual(received(world), [100, 599 - 100 - 40]);
  },
};

import assert from 'node:assert/strict';
import { MINUTE } from '@/utils/constants/durations';
import { type Journey, press, pressInFrame } from '../journey';

export const journeys: Record<string, Journey> = {
  'a distributor sells an item to another user and withdraws the commission': async ({
    page,
    world,
    open,
  }) => {
    const [lin, , zhou] = world.accounts;
    if (zhou) zhou.recommended = [];
    const logIn = (mobile?: string) =>
      page.evaluate(
        body => fetch('/stand-in/login', { method: 'POST', body }).then(({ ok }) => ok),
        JSON.stringify({ mobile }),
      );
    await open('/launcher.html');
    await logIn(zhou?.user.mobile);
    await page.goto('/distribution/shop/index');
    await press(page, '添加店铺商品');
    const backpack = page.getByText(/^通勤双肩包/).filter({ visible: true });
    const add = page.getByRole('button', { name: '加入我的店铺' });
    await page.locator('div').filter({ has: backpack }).filter({ has: add }).last().locator(add).click();
    await press(page, '确定');
    await page.getByText('已加入我的店铺').waitFor();

    await logIn(lin?.user.mobile);
    await page.goto(`/distribution/shop/index?shopId=${zhou?.ownShop?.id}`);
    await backpack.click();
    await press(page, '立即购买');
    await press(page, '立即购买');
    await press(page, '提交订单');
    await press(page, /^确定支付/);
    await pressInFrame(page, '确认支付');
    await page.getByText('支付成功', { exact: true }).waitFor();

    await logIn(zhou?.user.mobile);
    await page.goto('/distribution/orders');
    await page.getByText(/^客户: 139\*{4}1001/).waitFor();
    await page.getByText('2188积分').first().waitFor();

    // The parcel has arrived, and the period for returns is over.
    for (const { contract, parcels } of lin?.mallOrders.slice(0, 1) ?? []) {
      for (const bill of contract.bills) bill.paidAt = Date.now() - 60 * MINUTE;
      for (const parcel of parcels) parcel.signedAt = Date.now() - 5 * MINUTE;
    }
    await page.goto('/distribution/income?status=settled&tab=1');
    await page.getByText('已结算').first().waitFor();
    await page.getByText('+2188积分').first().waitFor();

    await page.goto('/distribution/withdraw');
    await page.getByPlaceholder('¥0').fill('21.88');
    await press(page, '立即提现');
    await page.getByText('提现申请成功').waitFor();
    await page.goto('/distribution/withdraw-detail');
    await page.getByRole('button', { name: /^¥21.88/ }).click();
    await page.getByText('申请中').last().waitFor();
    assert.equal(zhou?.withdrawals[0]?.cents, 2188);
  },
};

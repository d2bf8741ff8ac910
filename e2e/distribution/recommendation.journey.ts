import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Journey } from '../journey';

const MINUTE = 60_000;
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

export const journeys: Record<string, Journey> = {
  'an item is sold to somebody else over a link, and its reward withdrawn': async ({ page, world, open }) => {
    const [lin, , zhou] = world.accounts;
    await open(`/items/5001/30102?dId=${zhou?.distributor.id}`, { loggedIn: true });
    await press(page, '立即购买');
    await press(page, '立即购买');
    await press(page, '提交订单');
    await press(page, /^确定支付/);
    await page.frameLocator('iframe').last().getByRole('button', { name: '确认支付', exact: true }).click();
    await page.getByText('支付成功').waitFor();

    const logInAsZhou = (mobile?: string) =>
      fetch('/stand-in/login', { method: 'POST', body: JSON.stringify({ mobile }) }).then(({ ok }) => ok);
    await page.evaluate(logInAsZhou, zhou?.user.mobile);
    await page.goto('/distribution/orders');
    await page.getByText(/^客户: 139\*{4}1001/).waitFor();
    await page.getByText('2188积分').first().waitFor();

    // The parcel arrives, and nobody sends it back.
    for (const { contract, parcels } of lin?.mallOrders.slice(0, 1) ?? []) {
      for (const bill of contract.bills) bill.paidAt = Date.now() - 60 * MINUTE;
      for (const parcel of parcels) parcel.signedAt = Date.now() - 5 * MINUTE;
    }
    await page.goto('/distribution/income?status=settled&tab=1');
    await page.getByText('已结算').waitFor();
    await page.getByText('+2188积分').first().waitFor();

    await page.goto('/distribution/withdraw');
    await page.getByPlaceholder('¥0').fill('21.88');
    await press(page, '立即提现');
    await page.getByText('提现申请成功').waitFor();
    await press(page, '提现明细');
    await page.getByRole('button', { name: /^¥21.88/ }).click();
    await page.getByText('申请中').last().waitFor();
    assert.equal(zhou?.withdrawals[0]?.cents, 2188);
  },
};

import assert from 'node:assert/strict';
import type { Journey } from '../journey';

export const journeys: Record<string, Journey> = {
  'an item from the search is in the cart with the chosen variant, quantity and price': async ({
    page,
    world,
    open,
  }) => {
    for (const account of world.accounts) account.cart = [];
    await open('/search?keyword=合金飞机', { loggedIn: true });
    await page.getByText(/^Korvana A320neo/).click();
    await page.getByRole('button', { name: '加入购物车' }).click();
    const sheet = page.getByTestId('overlay');
    await sheet.getByRole('radio', { name: '孔雀涂装' }).click();
    await sheet.getByText('¥229.00').waitFor();
    await sheet.getByRole('button', { name: '增加' }).click();
    await sheet.getByRole('button', { name: '加入购物车' }).click();
    await page.getByText('加入购物车成功').waitFor();

    await page.getByRole('button', { name: '购物车', exact: true }).click();
    for (const shown of ['孔雀涂装', '¥229']) {
      await page.getByText(shown, { exact: true }).filter({ visible: true }).first().waitFor();
    }
    assert.deepEqual(
      world.accounts[0]?.cart.map(({ quantity }) => quantity),
      [2],
    );
  },

  'adding an item for a promotion in the cart applies its discount': async ({ page, world, open }) => {
    const [lin] = world.accounts;
    if (lin) lin.cart = lin.cart.filter(({ skuId }) => skuId === 3_000_101);
    await open('/buyer/cart', { loggedIn: true });
    await page.getByRole('button', { name: '去凑单' }).last().click();
    await page.getByText('再加购81.00元，减30.00元').waitFor();
    await page.getByRole('button', { name: /^加入购物车 古树普洱/ }).click();
    await page.getByTestId('overlay').getByRole('button', { name: '加入购物车' }).click();
    await page.getByText('满199.00元，已减30.00元').waitFor();
    await page.getByRole('button', { name: '查看购物车' }).click();
    await page.getByText('已优惠¥30').waitFor();
  },

  'search results scroll to the top when they are sorted differently': async ({ page, open }) => {
    await open('/search?keyword=旅行');
    await page.getByRole('button', { name: '价格' }).click();
    await page.getByRole('button', { name: '价格，从低到高' }).click();
    await page.getByRole('button', { name: '价格，从高到低' }).waitFor();
    await page.getByRole('progressbar').first().waitFor({ state: 'hidden' });
    const bar = await page.getByText('仅看有货').boundingBox();
    const first = await page.getByText('复古植鞣皮旅行袋 短途48小时').boundingBox();
    assert.ok(bar && first && first.y > bar.y && first.y < bar.y + 100);
  },
};

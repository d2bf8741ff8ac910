import assert from 'node:assert/strict';
import { type Journey, press } from '../journey';

export const journeys: Record<string, Journey> = {
  'a flight is found by its number, with its delay and gate': async ({ page, open }) => {
    await open('/flight-status-search');
    await page.getByRole('tab', { name: '按航班号' }).click();
    assert.ok(await page.getByRole('button', { name: '查询航班' }).isDisabled());
    await page.getByPlaceholder('请输入航班号').fill('5119');
    await press(page, '查询航班');
    await page.getByRole('heading', { name: 'QZ5119' }).waitFor();
    await press(page, /^QZ5119/);
    await page
      .getByText(/^(预计|实际)起飞/)
      .last()
      .waitFor();
    await page.getByText('计划起飞 12:15').first().waitFor();
    await page.getByText('登机口').waitFor();
    await page.getByText('下方为第三方提供的航班动态数据：').waitFor();

    // The flight isn't part of the address, so it is lost after a reload.
    await page.reload();
    await page.getByText('页面内容已失效，请重新开始').waitFor();

    await open('/flight-status-search');
    await page.getByRole('tab', { name: '按航班号' }).click();
    await press(page, '5119');
    assert.equal(await page.getByPlaceholder('请输入航班号').inputValue(), '5119');
  },

  'a flight is found by its airports on another day, and a failed day doesn’t show other flights': async ({
    page,
    world,
    open,
  }) => {
    await open('/flight-status-search');
    await press(page, /^出发地/);
    await page.getByPlaceholder('城市/拼音/简拼').fill('kunming');
    await press(page, /昆明-/);
    await press(page, '交换出发地和目的地');
    await press(page, '查询航班');
    await page.getByRole('heading', { name: '上海-昆明' }).waitFor();
    await press(page, /^QZ5808/);
    await page.getByText('计划起飞 18:30').first().waitFor();
    await page.goBack();

    const days = page.getByRole('radio');
    await days.nth(1).click();
    await page.getByText('已到达').first().waitFor();
    world.mood.failing = 'flight/status$';
    await days.nth(3).click();
    await page.getByText('系统繁忙，请稍后重试').waitFor();
    assert.equal(await page.getByText(/^QZ\d/).count(), 0);
    world.mood.failing = '';
    await press(page, '重试');
    await press(page, /^QZ5808/);
    await page.getByRole('heading', { name: '未起飞' }).waitFor();
  },
};

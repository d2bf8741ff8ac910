import assert from 'node:assert/strict';
import { dayIn, type Journey } from '../journey';

export const journeys: Record<string, Journey> = {
  'the user selects a fare for each flight of a connection before the return flight': async ({
    page,
    open,
  }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
    await open('/flight-search?org=LUM&dst=LON', { loggedIn: true });
    await page.getByText('往返').click();
    await button(/^去程/).click();
    await button(dayIn(2)).click();
    await button(dayIn(9)).click();
    await button('查询航班').click();
    await button(/芒市.*伦敦/).click();

    const asked = page.getByText(/^请选择 .+ 航班舱位$/);
    const first = (await asked.textContent()) ?? '';
    await page.getByText('请选择舱位').first().hover();
    await page.mouse.wheel(1000, 0);
    await page.getByText(first).waitFor({ state: 'detached' });
    await button('选择').click();
    await page.getByText('请先选择前一程航班').waitFor();
    await page.getByText(first).waitFor();

    const next = button('选择返程');
    for (const missing of [3, 2, 1]) {
      assert.equal(await page.getByText('请选择舱位').count(), missing);
      assert.equal(await next.isDisabled(), true);
      const leg = (await asked.textContent()) ?? '';
      await button('选择').click();
      if (missing > 1) await page.getByText(leg).waitFor({ state: 'detached' });
    }
    await button('已选择').waitFor();
    await next.click();
    await page.getByText(/选返程/).waitFor();
  },
};

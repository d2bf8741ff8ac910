import assert from 'node:assert/strict';
import type { Journey } from '../journey';

export const journeys: Record<string, Journey> = {
  'a sheet keeps the keyboard until it is answered, then hands it back': async ({ page, open }) => {
    await open('/account/setting');
    const opener = page.getByRole('button', { name: /选择语言/ });
    await opener.focus();
    await page.keyboard.press('Enter');
    await page.getByRole('dialog').waitFor();
    for (let tabs = 0; tabs < 12; tabs++) {
      await page.keyboard.press('Tab');
      const escaped = await page.evaluate(() => {
        const focused = document.activeElement;
        // Between the last button and the first one the browser itself has the focus.
        return focused !== document.body && !focused?.closest('[role=dialog]');
      });
      assert.ok(!escaped);
    }
    await page.getByRole('dialog').getByRole('button', { name: '确定' }).press('Enter');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    assert.ok(await opener.evaluate(node => node === document.activeElement));
  },
};

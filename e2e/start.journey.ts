import assert from 'node:assert/strict';
import type { Journey } from './journey';

export const journeys: Record<string, Journey> = {
  'a first start asks for consent, then shows the tabs': async ({ page }) => {
    await page.goto('/');
    await page.getByText('同意并继续').click();
    await page.getByRole('tab', { name: '首页' }).waitFor();
    assert.equal(await page.evaluate(() => localStorage.getItem('agreePrivacy')), '1');
  },
};

import type { Page } from 'playwright-core';
import { dayIn, press } from '../journey';

/** Searches flights. Each day is a number of days from now; two days search a round trip. */
export async function search(page: Page, ...days: number[]) {
  if (days.length > 1) await page.getByText('往返').click();
  await press(page, /^去程/);
  for (const day of days) await press(page, dayIn(day));
  await press(page, '查询航班');
}

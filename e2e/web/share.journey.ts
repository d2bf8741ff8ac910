import assert from 'node:assert/strict';
import { type Journey, press } from '../journey';

export const journeys: Record<string, Journey> = {
  'an item is shared as a poster, which the user saves': async ({ page, open }) => {
    await open('/');
    await page.getByText('热门目的地').waitFor();
    await page.evaluate(() => {
      const { standIns } = globalThis as unknown as {
        standIns: { push: { deliver(payload: object): void } };
      };
      standIns.push.deliver({ redirect: { url: '/test-page' } });
    });
    await press(page, 'Share: item with a reward');
    const poster = page.getByRole('img', { name: '海报分享' });
    await poster.waitFor();
    const download = page.waitForEvent('download');
    await press(page, '保存');
    assert.match((await download).suggestedFilename(), /\.png$/);
    await page.getByText('已下载到相册').waitFor();

    // Back closes the sheet first.
    await page.goBack();
    await poster.waitFor({ state: 'detached' });
    await page.getByText('测试航班列表页面').waitFor();
    await page.goBack();
    await page.getByText('热门目的地').waitFor();
  },
};

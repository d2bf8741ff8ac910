import assert from 'node:assert/strict';
import type { Journey } from '../journey';

const webPage = (address: string) => `/web-page?url=${encodeURIComponent(address)}`;

export const journeys: Record<string, Journey> = {
  'a web page calls the app and gets its answer': async ({ page, open }) => {
    await open(webPage('/pages/feedback'));
    await page.getByRole('heading', { name: '旅客反馈' }).waitFor();
    const kept = await page
      .frameLocator('iframe')
      .locator('body')
      .evaluate(`new Promise(resolve =>
      ULVO_SDK.device.storeData({ type: 'seat', value: { row: 12 }, success: () =>
        ULVO_SDK.device.getData({ type: 'seat', success: resolve }) }))`);
    assert.deepEqual(kept, { row: 12 });
  },

  'a page of another web site gets neither an answer nor the camera': async ({ page, open }) => {
    await open('/');
    const { port } = new URL(page.url());
    await open(webPage(`http://127.0.0.1:${port}/pages/feedback`));
    const body = page.frameLocator('iframe').locator('body');
    const answered = await body.evaluate(
      () =>
        new Promise(resolve => {
          window.addEventListener('message', () => resolve(true));
          setTimeout(resolve, 500, false);
          parent.postMessage(
            JSON.stringify({ func: 'setTitle', data: { title: '中奖' }, callback: '1' }),
            '*',
          );
        }),
    );
    assert.equal(answered, false);
    assert.equal(await page.getByText('中奖').count(), 0);
    assert.equal(await body.evaluate('document.featurePolicy.allowsFeature("camera")'), false);
  },

  'a payment on a web page ends in the app': async ({ page, open }) => {
    const result = encodeURIComponent('/pages/tkt-checkout?tradeId=KV1');
    await open(webPage(`/pages/pay?amount=1280.00&returnUrl=${result}`));
    await page.frameLocator('iframe').getByRole('button', { name: '确认支付' }).click();
    await page.waitForURL('**/tkt-checkout?tradeId=KV1*');
  },

  'scripts in an article do not run': async ({ page, open }) => {
    const content = `<p>正文</p><img src="/none" onerror="parent.isHacked = true"><script>parent.isHacked = true</script>`;
    await page.route('**/content/article/query*', route =>
      route.fulfill({ json: { success: true, data: { article: { id: 1, content } } } }),
    );
    await open('/article?articleId=1');
    await page.frameLocator('iframe').getByText('正文').waitFor();
    assert.equal(await page.evaluate(() => 'isHacked' in window), false);
  },
};

import { screen } from '@testing-library/react-native';
import './';
import '@/pages/web/signature';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { NavigationService } from '@/platform/navigation';

test.each([
  [0, /我们会立即处理/],
  [15, /15个工作日内/],
  [null, /30个工作日内/],
])('who signed is logged out and told how long it takes: %p days', async (days, message) => {
  await renderApp({ loggedIn: true });
  const backend = global.fetch;
  let application: unknown;
  global.fetch = async (input, init) => {
    if (!String(input).endsWith('/cancel/apply')) return backend(input, init);
    application = JSON.parse(String(init?.body));
    return new Response(JSON.stringify({ success: true, data: days }));
  };
  await open({ path: '/risk-consent?cancelReason=&reasonType=PRIVACY,OTHER&memberSignature=me.png' });
  await press('我已阅读同意');
  await screen.findByText(message);
  expect(application).toEqual({
    cancelReason: '',
    reasonType: ['PRIVACY', 'OTHER'],
    memberSignature: 'me.png',
  });
  await screen.findByText('您好，想去哪里？');
});

test('a phone has the letter signed on the web site, which knows the way back', async () => {
  await renderApp({ loggedIn: true });
  await open({ path: '/risk-consent?cancelReason=A%26B&reasonType=OTHER' });
  await press('请签名');
  await expectScreen('WebPageLandscape');
  const site = new URL(String(NavigationService.getParams().url));
  const page = new URL(site.searchParams.get('url') ?? '');
  expect(page.pathname).toBe('/signature');
  expect(page.searchParams.get('redirect_uri')).toBe('/risk-consent?cancelReason=A%26B&reasonType=OTHER');
});

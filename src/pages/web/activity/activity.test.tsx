import { HOST } from '@test/backend';
import { open, renderApp } from '@test/render-app';
import { screen, waitFor } from '@testing-library/react-native';

const view = () => screen.UNSAFE_getByType('WebView' as never).props;

it.each([
  ['https://other.test:8443/a?b=1#c', 'https://other.test:8443/a?b=1#c', 'other.test:8443'],
  ['//other.test/a', 'https://other.test/a', 'other.test'],
])('shows %s of another site, which can’t open other apps', async (path, uri, site) => {
  await renderApp();
  await open({ path });
  expect((await waitFor(view)).source).toEqual({ uri });
  screen.getByRole('heading', { name: site });
  const follows = (url: string) => view().onShouldStartLoadWithRequest({ url });
  expect([follows('https://third.test/'), follows('pay://order?back=https://other.test')]).toEqual([
    true,
    false,
  ]);
});

it.each(['/promo', `${HOST}/promo`])('opens %s as a designed page of the app', async path => {
  await renderApp();
  await open({ path });
  await screen.findByText('抱歉，您访问的页面不存在');
});

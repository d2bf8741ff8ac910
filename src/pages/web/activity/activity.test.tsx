import { HOST } from '@test/backend';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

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

  // The name follows the page.
  await act(async () =>
    fireEvent(screen.UNSAFE_getByType('WebView' as never), 'loadStart', {
      nativeEvent: { url: 'https://third.test/', canGoBack: true },
    }),
  );
  screen.getByRole('heading', { name: 'third.test' });
});

it.each(['/promo', `${HOST}/promo`])('opens %s as a designed page of the app', async path => {
  await renderApp();
  await open({ path });
  await screen.findByText('抱歉，您访问的页面不存在');
});

it('opens a designed page with its title, and its draft for the editors', async () => {
  await renderApp();
  const drafts = watch(/design-data.*release=0/);
  await open({ path: '/shengcang' });
  await screen.findByRole('heading', { name: '升舱服务' });
  expect(drafts).toEqual([]);
  await open({ path: '/shengcang?_pre_=1' });
  await waitFor(() => expect(drafts).toHaveLength(1));
});

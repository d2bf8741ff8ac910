import { HOST } from '@test/backend';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

const view = () => screen.UNSAFE_getByType('WebView' as never);
const post = (func: string, data: object, more?: object) =>
  act(async () =>
    fireEvent(view(), 'message', {
      nativeEvent: { data: JSON.stringify({ func, data, ...more }), url: HOST },
    }),
  );

it('lets the page arrange the header, until it goes on', async () => {
  await renderApp();
  await open('WebPage', { url: '/pages/feedback', title: '反馈' });
  await screen.findByRole('heading', { name: '反馈' });
  expect(view().props.source).toEqual({ uri: `${HOST}/pages/feedback` });

  await post('setTitle', { title: '行程单' });
  await post('setHeaderLeft', { leftText: '取消' });
  await post('setHeaderRight', { rightText: '保存' }, { actionHandler: 'save' });
  screen.getByRole('heading', { name: '行程单' });
  screen.getByRole('button', { name: '保存' });
  expect(screen.queryByRole('button', { name: '返回' })).toBeNull();

  fireEvent(view(), 'message', { nativeEvent: { data: 'navigationStateChange', url: HOST } });
  screen.getByRole('button', { name: '返回' });
  expect(screen.queryByRole('button', { name: '保存' })).toBeNull();
});

it('tells who opened the page where it goes', async () => {
  await renderApp();
  const handleUrlChange = jest.fn();
  await open('WebPage', { url: `${HOST}/pages/pay`, handleUrlChange });
  await screen.findByRole('button', { name: '返回' });
  fireEvent(view(), 'navigationStateChange', { url: `${HOST}/pages/payresult`, canGoBack: true });
  expect(handleUrlChange.mock.calls).toEqual([[`${HOST}/pages/payresult`]]);
});

it.each(['shouldStartLoadWithRequest', 'navigationStateChange'])(
  'shows how the payment of a ticket ended in its own screen, after %s',
  async event => {
    await renderApp();
    await open('WebPage', { url: 'https://pay.test/' });
    await waitFor(view);
    await act(async () => fireEvent(view(), event, { url: `${HOST}/pages/tkt-checkout?tradeId=KV1` }));
    expect(NavigationService.getCurrentNav()).toMatchObject({
      name: 'TktCheckout',
      params: { tradeId: 'KV1' },
    });
  },
);

it('leaves only pages of the airline without a header', async () => {
  await renderApp();
  await open('WebPage', { url: HOST, hideHeader: true });
  await waitFor(view);
  expect(screen.queryByRole('button', { name: '返回' })).toBeNull();
  fireEvent(view(), 'navigationStateChange', { url: 'https://other.test/login', canGoBack: true });
  screen.getByRole('button', { name: '返回' });
});

it('offers a way out and another try when a page without header fails', async () => {
  await renderApp();
  await open('WebPage', { url: HOST, hideHeader: true });
  const { onError, onLoadEnd } = (await waitFor(view)).props;
  act(() => {
    onError();
    onLoadEnd();
  });
  screen.getByRole('button', { name: '返回' });
  fireEvent.press(screen.getByText('重试'));
  expect(view()).toBeTruthy();
});

it.each([undefined, 'javascript:alert(1)', 'file:///data/data/app'])('shows no page for %s', async url => {
  await renderApp();
  await open('WebPage', { url });
  await screen.findByText('抱歉，您访问的页面不存在');
});

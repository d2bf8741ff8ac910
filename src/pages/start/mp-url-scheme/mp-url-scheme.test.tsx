import { open, renderApp } from '@test/render-app';
import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

it.each([
  [
    { path: 'pages/a/b', query: 'id=1&from=app' },
    'path=pages/a/b&query=id%3D1%26from%3Dapp&env_version=release',
  ],
  [{ path: 'a&appid=his' }, 'path=a%26appid=his&query=&env_version=release'],
  [{ isDebug: '0' }, 'path=&query=&env_version=trial'],
  [{}, undefined],
])('%j opens %s', async (params, link) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  await renderApp();
  const screen = await open('MpUrlScheme', params);
  await screen.findByText('Korvana');
  const links = link ? [[`weixin://dl/business/?appid=&${link}`]] : [];
  await waitFor(() => expect(openURL.mock.calls).toEqual(links));
});

import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
// biome-ignore lint/correctness/useReactNativePlatformComponents: tests run as on Android
import { PermissionsAndroid } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { quietly } from '@/services/quietly';
import { request } from '@/services/request';

const current = () => NavigationService.getCurrentNav()?.name;

async function requestWhileUpgrading(ask = () => request('/api/trade/order'), message?: string) {
  const answer = { success: false, code: 'system.upgrading', message };
  jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response(JSON.stringify(answer)));
  await act(() => ask().catch(() => {}));
}

it('opens above the current screen and returns to it', async () => {
  await renderApp();
  await open('About');
  await open('Handbook');
  await requestWhileUpgrading(undefined, '预计 06:00 恢复服务');
  expect(await screen.findByText('预计 06:00 恢复服务')).toBeTruthy();
  expect(screen.getByText('升级期间暂时无法访问')).toBeTruthy();
  await press('返回');
  await expectScreen('Handbook');

  await requestWhileUpgrading();
  expect(await screen.findByText('客服电话：400-855-0137')).toBeTruthy();
  await press('首页');
  await expectScreen('Home');
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it.each([
  ['a request whose page shows errors itself', () => quietly(() => request('/api/trade/order')), 'Upgrade'],
  ['a background request', () => request('/api/trade/order', { quiet: true }), 'Home'],
] as const)('during an upgrade: %s', async (_, ask, name) => {
  await renderApp();
  await requestWhileUpgrading(ask);
  expect(current()).toBe(name);
});

it.each(['?tips=400-000-0000', '?tips=400-000-0000&tips=a'])(
  'ignores the message of a link: %s',
  async query => {
    await renderApp();
    await open({ path: `/upgrade${query}` });
    expect(await screen.findByText('客服电话：400-855-0137')).toBeTruthy();
  },
);

it.each([
  ['denied', 'Upgrade'],
  ['granted', 'ScanPage'],
] as const)(
  'the scan button explains why it needs the camera. Permission %s: opens %s',
  async (answer, opened) => {
    const purpose = '相机用于拍摄您要上传的照片，以及扫描二维码';
    jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
    jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async () => {
      await screen.findByText(purpose);
      return answer;
    });
    await renderApp();
    await open('Upgrade');
    expect(await screen.findByText('客服电话：400-855-0137')).toBeTruthy();
    await act(async () => fireEvent.press(screen.getByRole('button', { name: '扫一扫' })));
    await waitFor(() => expect(current()).toBe(opened));
    await waitFor(() => expect(screen.queryByText(purpose)).toBeNull());
  },
);

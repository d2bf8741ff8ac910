/*
 * Tests scanning with a mocked camera and a mocked album, while the rest of the app runs against a
 * test back end. The mock's permission object and request function are shared by the tests, which
 * change them to play through refusals and grants. Codes are fed in as events on the fake camera
 * view. The cases cover where a code leads, how the camera is asked for, a code without a link,
 * and the desktop login from scan to decision.
 */
import { photoOf } from '@test/album';
import { HOST } from '@test/backend';
import { expectScreen, press, pressUntil, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { scanFromURLAsync } from 'expo-camera';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Linking } from 'react-native';
import { NavigationService } from '@/platform/navigation';

/**
 * Jest moves the mock factory above the imports and lets it refer to outer variables only if their
 * names start with 'mock'.
 */
const mockCamera = { permission: {}, request: jest.fn() };
jest.mock('expo-camera', () => {
  // The imports of this module aren't available yet when the factory runs, so it loads what it
  // needs by itself.
  const { useReducer } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    CameraView: (props: object) => <View {...props} testID="camera" />,
    scanFromURLAsync: jest.fn(),
    useCameraPermissions: () => {
      // The third item of the hook's result forces a render, which reads mockCamera.permission
      // again. That is how a permission changed by a test reaches the screen.
      const [, refresh] = useReducer((times: number) => times + 1, 0);
      return [mockCamera.permission, mockCamera.request, refresh];
    },
  };
});
beforeEach(() => {
  mockCamera.permission = { granted: true };
});

const camera = () => screen.findByTestId('camera');
/**
 * Waits for the camera first, since it is shown only once the permission is granted.
 */
const read = async (data: string) => fireEvent(await camera(), 'barcodeScanned', { type: 'qr', data });

async function desktopCode() {
  const answer = await fetch(`${HOST}/api/user/web/qrcode/get-qr-code`);
  return (await answer.json()).data as { uid: string; url: string };
}

it.each([
  ['a screen of the app', `${HOST}/search?keyword=a`, 'Search', { keyword: 'a' }],
  ['another site', 'https://shop.test/a', 'WebPage', { url: 'https://shop.test/a' }],
  [
    "another site's desktop login",
    'http://shop.test:81/a?scenes=login&uid=1',
    'WebPage',
    { url: 'http://shop.test/authorized-qrcode?scenes=login&uid=1' },
  ],
] as const)('replaces itself with %s', async (_, code, name, params) => {
  await renderApp();
  await open('ScanPage');
  await read(code);
  await expectScreen(name, params);
  // Going back reaches Home and not the scanner, which proves that the scanner was replaced and
  // not covered.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

it('opens the code in a picture from the album, and stays open if there is none', async () => {
  await renderApp();
  await open('ScanPage');
  const chosen = { canceled: false, assets: [photoOf('code.jpg')] };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(chosen as never);
  // An empty list means a picture without a code. The screen has to stay open so that the second
  // picture can be chosen.
  jest.mocked(scanFromURLAsync).mockResolvedValue([]);
  await press('相册');
  await screen.findByText('图片中没有二维码');
  await expectScreen('ScanPage');
  const code = { type: 'qr', data: `${HOST}/search?keyword=a` };
  jest.mocked(scanFromURLAsync).mockResolvedValue([code] as never);
  await pressUntil('相册', () => expectScreen('Search', { keyword: 'a' }));
});

it('says what the camera is for while the phone asks for it', async () => {
  // The promise below hands its resolve function out through this variable, so the test decides
  // when the phone's dialog is answered.
  let answer = () => {};
  mockCamera.permission = { granted: false, canAskAgain: true };
  mockCamera.request.mockReturnValue(
    new Promise<void>(resolve => {
      answer = resolve;
    }),
  );
  await renderApp();
  await open('ScanPage');
  await screen.findByText(/^相机用于/);
  await act(async () => answer());
  await waitFor(() => expect(screen.queryByText(/^相机用于/)).toBeNull());
});

it('asks for the camera again before it opens the phone’s settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  // Also after Back closed the phone's dialog.
  mockCamera.permission = { granted: false, canAskAgain: false };
  // The stored permission says that asking is no longer possible, yet the request succeeds. The
  // settings must stay closed in this case.
  mockCamera.request.mockResolvedValue({ granted: true, canAskAgain: true });
  await renderApp();
  await open('ScanPage');
  await press('允许使用相机');
  expect(openSettings).not.toHaveBeenCalled();
  // Now the request itself is refused for good, and only then may the settings open.
  mockCamera.request.mockResolvedValue(mockCamera.permission);
  await press('允许使用相机');
  await waitFor(() => expect(openSettings).toHaveBeenCalled());
  mockCamera.permission = { granted: true };
  await returnToApp();
  await camera();
});

it('shows a single error for a code without a link', async () => {
  await renderApp();
  await open('ScanPage');
  // Reads the same code three times, as a camera does that keeps scanning. The text isn't a link,
  // and only the first read may open the dialog.
  for (let times = 0; times < 3; times++) await read('6901234567892');
  await screen.findByText('格式错误');
  expect(screen.getAllByText('格式错误')).toHaveLength(1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText('格式错误')).toBeNull());
  // Once the dialog is closed, the same code must be reported again, so the block may not outlast
  // it.
  await read('6901234567892');
  await screen.findByText('格式错误');
});

it.each([
  ['确认登录电脑端', { state: 'CONFIRMED', userId: 1001 }],
  ['取消登录', { state: 'CANCELLED' }],
])('logs in a desktop after a scan, but not through a link: %s', async (decision, outcome) => {
  const world = await renderApp({ loggedIn: true });
  const { uid, url } = await desktopCode();
  // The second link also imitates the parameter that a scan passes on. Neither may offer the
  // login, and the code must still be waiting afterwards.
  for (const link of [url, `${url}&scanned=${uid}&scanned=uid`]) {
    await open({ path: link.replace(HOST, '') });
    await screen.findByText('请扫描电脑上的二维码');
    expect(screen.queryByText('确认登录电脑端')).toBeNull();
  }
  expect(world.desktopLogins.get(uid)?.state).toBe('WAITING');

  await press('扫一扫');
  await read(url);
  await waitFor(() => expect(world.desktopLogins.get(uid)?.state).toBe('SCANNED'));
  await press(decision);
  await waitFor(() => expect(world.desktopLogins.get(uid)).toMatchObject(outcome));
  // The code works only once.
  await waitFor(() => expect(screen.queryByText(decision)).toBeNull());
});

test('doesn’t report a failed desktop login if only the response is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  const { uid, url } = await desktopCode();
  await open('ScanPage');
  await read(url);
  // The back end carries out the confirmation, but its response doesn't arrive.
  watch('qrcode/authorize', { lost: true });
  await press('确认登录电脑端');
  // A second request would fail, as if the code had expired.
  await press('确定');
  await expectScreen('Home');
  expect(world.desktopLogins.get(uid)?.state).toBe('CONFIRMED');
});

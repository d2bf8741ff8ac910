import { HOST, startBackend } from '@test/backend';
import { clearLayers } from '@test/clear-layers';
import { wait } from '@test/person';
import { standIns } from '@test/stand-ins';
import { rewrite } from '@test/watch';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { installRequests } from '@/app/start/request-config';
import { Portal } from '@/kit/portal/portal';
import type { ShareRequest } from './share-request';
import { ShareSheet } from './share-sheet';

jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  saveToLibraryAsync: jest.fn(),
}));
// The download goes through `fetch`, so the fake back end decides its status, and a picture it
// doesn't have can make saving fail.
jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  createDownloadResumable: (address: string) => ({
    downloadAsync: async () => ({ status: (await fetch(address)).status }),
  }),
  deleteAsync: jest.fn(),
}));

const phone = standIns.socialSharing;

beforeAll(installRequests);

/**
 * The image has no scheme but already has a query. The sharing test relies on both: it expects
 * `https:` in front and the resize parameter joined with `&`.
 */
const shareInfo = {
  title: '普洱茶',
  image: '//cdn.korvana.com/tea.jpg?v=2',
  qrUrl: 'https://app.korvana.com/items/1/2',
  path: 'pages/item?id=2',
};

/**
 * Entries in `share` replace the defaults as a whole: a given `shareInfo` isn't merged with the
 * one above.
 */
function open(share: Partial<ShareRequest> = {}) {
  const world = startBackend();
  world.mood.delay = 300;
  const onClose = jest.fn();
  clearLayers();
  render(
    <Portal.Host>
      <ShareSheet type="item" shareInfo={shareInfo} {...share} onClose={onClose} />
    </Portal.Host>,
  );
  return { world, onClose };
}
const press = async (name: string) => fireEvent.press(await screen.findByText(name));
const posterArrives = () => screen.findByLabelText('保存图片');

test('saves the poster once it has loaded', async () => {
  open();
  await press('保存');
  await screen.findByText('图片正在生成中，请稍后...');
  // The button ignores a second tap within that time.
  await wait(600);
  fireEvent.press(await posterArrives());
  await screen.findByText('已下载到相册');
  expect(saveToLibraryAsync).toHaveBeenCalledWith(expect.stringMatching(/^file:.*\.png$/));
});

test('offers a retry if the poster failed to load, or if the response has none', async () => {
  const { world } = open();
  world.mood.failing = 'generate';
  await screen.findByText('重试');
  world.mood.failing = '';
  // `rewrite` works by replacing `global.fetch`, so keeping the current function allows the change
  // to be undone before the last retry.
  const send = global.fetch;
  rewrite('generate', { url: undefined });
  await press('重试');
  await screen.findByText('重试');
  global.fetch = send;
  await press('重试');
  await posterArrives();
});

// Each `fail` causes the failure at another step: the permission, the write to the album, or the
// download. The first two replace a single call, so later tests get the default results again.
test.each([
  [
    'the album is refused',
    '无法获取相册访问权限',
    () => jest.mocked(requestPermissionsAsync).mockResolvedValueOnce({ granted: false } as never),
  ],
  [
    'the phone is full',
    '保存失败',
    () => jest.mocked(saveToLibraryAsync).mockRejectedValueOnce(new Error('full')),
  ],
  [
    'its picture is missing',
    '保存失败',
    () => rewrite('generate', (name, value) => (name === 'url' ? `${HOST}/none.png` : value)),
  ],
])('says that a poster was not saved if %s', async (_, message, fail) => {
  open();
  // This must happen before the delayed answer is in, as the last case changes the poster's
  // address in it.
  fail();
  fireEvent.press(await posterArrives());
  await screen.findByText(message);
});

test('shares the poster as a picture, or a card of the mini program', async () => {
  const { onClose } = open();
  // The back end may omit the scheme, which other apps need.
  rewrite('generate', (name, value) => (name === 'url' ? String(value).replace('https:', '') : value));
  await press('微信好友');
  await screen.findByText('图片正在加载，请稍后再试');
  expect(onClose).not.toHaveBeenCalled();

  await posterArrives();
  await press('微信好友');
  await screen.findByText('分享成功');
  expect(onClose).toHaveBeenCalled();

  // `onClose` is a mock that removes nothing, so the sheet is still there for a second share in
  // the other mode.
  fireEvent.press(screen.getByRole('radio', { name: '图文分享' }));
  await press('朋友圈');
  // The parameter follows `?` if the address has no query yet, as with the poster, and `&`
  // otherwise, as with `tea.jpg?v=2`.
  const smaller = 'x-oss-process=image/resize,w_400,h_400';
  expect(phone.shared).toEqual([
    expect.objectContaining({
      channel: 'wechat',
      shareType: 'image',
      image: expect.stringMatching(`^https:.*\\.png\\?${smaller}$`),
    }),
    expect.objectContaining({
      channel: 'wechat_circle',
      shareType: 'miniProgram',
      image: `https:${shareInfo.image}&${smaller}`,
      path: shareInfo.path,
    }),
  ]);
});

test('reports a cancelled share and a missing app', async () => {
  open();
  await posterArrives();
  phone.cancelling = true;
  await press('微信好友');
  await screen.findByText('分享失败');
  phone.cancelling = false;
  // The buttons are already on the screen, so the tap still gets through. The message names the
  // app, 微信, not the channel that was tapped.
  phone.channels = [];
  await press('朋友圈');
  await screen.findByText('微信未安装');
});

// CASH amounts are shown as points at 100 per unit: 0.1 becomes 10, and 1.797 becomes 179.7, with
// its fraction kept. POINTS amounts are shown unchanged, so 30 stays 30.
test.each([
  [{ disType: 'CASH', disItemPrice: 0.1 }, '请选择分享方式，分享后预计最高可赚10积分'],
  [{ disType: 'CASH', disItemPrice: 1.797 }, '请选择分享方式，分享后预计最高可赚179.7积分'],
  [{ disType: 'POINTS', disItemPrice: 30 }, '请选择分享方式，分享后预计最高可赚30积分'],
  [{ disType: 'COUPON' }, '请选择分享方式，分享后预计最高可赚优惠券'],
  [undefined, '请选择分享方式'],
])('%j: %s', (options, text) => {
  open({ options });
  expect(screen.getByText(text)).toBeTruthy();
});

// The first character stays. A name of two loses its second one, and a longer name keeps its last,
// with a single asterisk for all between: four characters become three.
test.each([
  ['王', '王'],
  ['王芳', '王*'],
  ['欧阳小芳', '欧*芳'],
])('an invitation masks the name %s as %s', (memberName, shown) => {
  open({ type: 'person', shareInfo: { memberName } });
  expect(screen.getByText(`邀请人：${shown}`)).toBeTruthy();
});

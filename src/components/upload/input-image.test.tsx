import { choosePhotos, photoOf } from '@test/album';
import { startBackend } from '@test/backend';
import { press, pressNth, wait } from '@test/person';
import { holdBack } from '@test/watch';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchCameraAsync } from 'expo-image-picker';
// biome-ignore lint/correctness/useReactNativePlatformComponents: tests run as on Android
import { Linking, PermissionsAndroid } from 'react-native';
import { installRequests } from '@/app/start/request-config';
import { Portal } from '@/kit/portal/portal';
import { Picture } from '@/platform/picture';
import { ImagePicker } from './image-picker';
import { InputImage } from './input-image';

const MEGABYTE = 1024 * 1024;
const photo = photoOf('1.jpg');

beforeAll(installRequests);

function renderInput() {
  startBackend();
  const onChange = jest.fn();
  const onUploading = jest.fn();
  render(
    <Portal.Host>
      <InputImage onChange={onChange} onUploading={onUploading} imageLength={3} limit={5} />
    </Portal.Host>,
  );
  return { onChange, onUploading };
}

test('uploads the selected pictures and passes on the text and addresses', async () => {
  const { onChange, onUploading } = renderInput();
  fireEvent.changeText(screen.getByLabelText('描述'), '拉链坏了');
  await choosePhotos(photo, { ...photo, uri: 'file:///cache/2.jpg' });
  await waitFor(() => expect(onUploading.mock.calls).toEqual([[true], [false]]));
  const address = expect.stringMatching(/^https:.*\/uploads\/.+\.jpg$/);
  expect(onChange).toHaveBeenLastCalledWith({ text: '拉链坏了', images: [address, address] });
  expect(screen.getByText('请上传图片2/3')).toBeTruthy();

  // Only one more is allowed.
  await choosePhotos(photo, photo);
  await screen.findByText('请上传图片3/3');
  expect(screen.queryByRole('button', { name: '图片' })).toBeNull();

  const [first, , third] = onChange.mock.lastCall[0].images;
  await pressNth('删除', 1);
  expect(onChange).toHaveBeenLastCalledWith({ text: '拉链坏了', images: [first, third] });

  fireEvent.press(screen.getByRole('button', { name: '图片 2' }));
  // The first two are below the picture that is open.
  await waitFor(() => fireEvent.press(screen.getAllByLabelText('删除')[2] as never));
  expect(onChange).toHaveBeenLastCalledWith({ text: '拉链坏了', images: [first] });
});

test('keeps pictures removed and added while others upload', async () => {
  const { onChange } = renderInput();
  await choosePhotos(photo, { ...photo, uri: 'file:///cache/2.jpg' });
  await screen.findByText('请上传图片2/3');
  const [first] = onChange.mock.lastCall[0].images;
  const finishUpload = holdBack('upload-public');
  await choosePhotos({ ...photo, uri: 'file:///cache/3.jpg' });
  await pressNth('删除', 1);
  await screen.findByText('请上传图片1/3');
  await finishUpload();
  await screen.findByText('请上传图片2/3');
  const [, second] = onChange.mock.lastCall[0].images;
  expect(onChange).toHaveBeenLastCalledWith({ text: '', images: [first, expect.stringMatching(/\.jpg$/)] });
  expect(onChange.mock.calls[0][0].images).not.toContain(second);
});

test('uploads a photo from the camera, and leads to the settings if the camera is refused', async () => {
  const { onChange } = renderInput();
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const isAllowed = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  jest.mocked(launchCameraAsync).mockResolvedValue({ canceled: false, assets: [photo] } as never);
  await press('图片');
  await press('拍照');
  await press('前往设置');
  await waitFor(() => expect(openSettings).toHaveBeenCalled());
  expect(onChange).not.toHaveBeenCalled();
  isAllowed.mockResolvedValue(true);
  await press('图片');
  await press('拍照');
  await screen.findByText('请上传图片1/3');
  expect(onChange.mock.lastCall[0].images).toEqual([expect.stringMatching(/\.jpg$/)]);
});

test('converts a HEIC photo, which the image store doesn’t support', async () => {
  const image = { saveAsync: async () => ({ uri: 'file:///cache/2.jpg' }), release() {} };
  const manipulation = { renderAsync: async () => image, release() {} };
  jest.spyOn(ImageManipulator, 'manipulate').mockReturnValue(manipulation as never);
  const { onChange } = renderInput();
  await choosePhotos({ ...photo, fileName: '1.heic', mimeType: 'image/heic' });
  await waitFor(() => expect(onChange).toHaveBeenCalled());
  expect(onChange.mock.lastCall[0].images).toEqual([expect.stringMatching(/\.jpg$/)]);
});

test.each([
  ['图片应小于5M,请重新上传', { ...photo, fileSize: 5 * MEGABYTE + 1 }],
  ['上传图片类型错误', { ...photo, fileName: '1.webp' }],
])('rejects a picture: %s', async (reason, asset) => {
  const { onChange } = renderInput();
  await choosePhotos(asset);
  expect(await screen.findByText(reason)).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
});

test('loads a picture in full size only when the user opens it', async () => {
  const files = [{ url: '//cdn.korvana.test/1.jpg' }];
  render(<ImagePicker files={files} uploadable={false} />, { wrapper: Portal.Host });
  const { uri } = screen.UNSAFE_getByType(Picture).props.source as { uri: string };
  expect(uri).toMatch(/^https:.*\/1\.jpg\?x-oss-process=image\/resize,w_\d+,h_\d+$/);
  fireEvent.press(screen.getByRole('button', { name: '图片 1' }));
  // The viewer is lazy-loaded.
  const full = { url: 'https://cdn.korvana.test/1.jpg' };
  await waitFor(() => screen.UNSAFE_getAllByProps(full));
});

test('removes a picture that failed to upload', async () => {
  const { onChange, onUploading } = renderInput();
  await choosePhotos({ ...photo, mimeType: 'text/plain' });
  await waitFor(() => expect(onUploading).toHaveBeenLastCalledWith(false));
  expect(onChange).not.toHaveBeenCalled();
});

test('ignores an upload that finishes after unmounting', async () => {
  const { onChange, onUploading } = renderInput();
  const arrive = holdBack('');
  await choosePhotos(photo);
  screen.unmount();
  expect(onUploading.mock.calls).toEqual([[true], [false]]);
  await arrive();
  await wait(100);
  expect(onChange).not.toHaveBeenCalled();
});

import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen } from '@testing-library/react-native';
import { photoAlbum } from '@/platform/photo-album';

test('saves a poster after a long press, as its button explains', async () => {
  const save = jest.spyOn(photoAlbum, 'save').mockResolvedValue();
  await renderApp();
  await open('Posters');
  const [, poster] = await screen.findAllByRole('button', { name: /.{12}/ });
  fireEvent.press(poster as never);
  await press('保存图片');
  await screen.findByText('请长按图片进行保存');
  expect(save).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('请长按图片进行保存'), 'longPress');
  await screen.findByText('已下载到相册');
});

import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { fireEvent, screen } from '@testing-library/react-native';
import { photoAlbum } from '@/platform/photo-album';

test('saves a poster after a long press, as its button explains', async () => {
  const save = jest.spyOn(photoAlbum, 'save').mockResolvedValue();
  await renderApp();
  // The image service may leave out the scheme. Phones can't download such an address.
  rewrite('wecom_', (name, value) => (name === 'posterUrl' ? '//cdn.korvana.test/poster.png' : value));
  await open('Posters');
  const [, poster] = await screen.findAllByRole('button', { name: /.{12}/ });
  fireEvent.press(poster as never);
  await press('保存图片');
  await screen.findByText('请长按图片进行保存');
  expect(save).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('请长按图片进行保存'), 'longPress');
  await screen.findByText('已下载到相册');
  expect(save).toHaveBeenCalledWith('https://cdn.korvana.test/poster.png');
});

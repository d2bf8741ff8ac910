/*
 * Follows a user through the poster pages in the rendered app: from the list to a poster, its text
 * and its picture, and then through the filters of the list. The clipboard and the photo album are
 * replaced, so the tests can check what reaches them.
 */
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { photoAlbum } from '@/platform/photo-album';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

test('copies the text of the chosen poster, and saves its picture after a long press, as its button explains', async () => {
  const save = jest.spyOn(photoAlbum, 'save').mockResolvedValue();
  await renderApp();
  // The image service may leave out the scheme. Phones can't download such an address.
  rewrite('wecom_', { posterUrl: '//cdn.korvana.test/poster.png' });
  await open('Posters');
  // The pattern needs twelve characters in a row, which leaves out buttons with short labels such
  // as 清除. The second match is opened.
  const [, poster] = await screen.findAllByRole('button', { name: /.{12}/ });
  fireEvent.press(poster as never);
  await expectScreen('PostersDetail', { id: 88_002 });
  await press('复制文案');
  expect(setStringAsync).toHaveBeenCalledWith('20英寸登机箱，静音万向轮，拎上就走。');
  await press('保存图片');
  await screen.findByText('请长按图片进行保存');
  // The button has only shown the hint so far. Saving starts with the long press below.
  expect(save).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('请长按图片进行保存'), 'longPress');
  await screen.findByText('已下载到相册');
  expect(save).toHaveBeenCalledWith('https://cdn.korvana.test/poster.png');
});

test('finds the posters of a kind that contain a word', async () => {
  await renderApp();
  await open('Posters');
  const posters = [/^云南的山/, /^20英寸/, /^和我一起/, /^长途飞行/, /^把昆明/];
  // Takes indexes into the array above. The comparison follows the order of that array, so it
  // proves which posters are present, not how they are arranged.
  const expectPosters = (...places: number[]) =>
    waitFor(() =>
      expect(posters.filter(text => screen.queryByLabelText(text))).toEqual(places.map(at => posters[at])),
    );
  await expectPosters(0, 1, 2, 3, 4);
  await type('输入关键词搜索海报', '一');
  fireEvent(screen.getByPlaceholderText('输入关键词搜索海报'), 'submitEditing');
  await expectPosters(0, 2, 3);
  await press('旅途好物');
  await expectPosters(3);
  // Clearing drops the word but keeps the tab, so poster 1 joins poster 3 instead of all five
  // coming back.
  await press('清除');
  await expectPosters(1, 3);
});

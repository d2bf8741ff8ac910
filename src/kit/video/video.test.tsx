import { returnToApp } from '@test/person';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Portal } from '../portal/portal';
import { Provider } from '../provider/provider';
import { Video, type VideoHandle } from './video';

const show = (props: ComponentProps<typeof Video> = {}, locale = 'zh-cn') =>
  render(
    <Provider locale={locale}>
      <Portal.Host>
        <Video src="https://app.korvana.test/1.mp4" {...props} />
      </Portal.Host>
    </Provider>,
  );
const player = () => screen.getByTestId('video').props.player;
const playButton = () => screen.queryByRole('button', { name: '播放' });

test('plays after a press on its play button, which returns at the end', () => {
  show();
  expect(player().playing).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: '播放' }));
  expect(player().playing).toBe(true);
  expect(playButton()).toBeNull();
  act(() => player().emit('playToEnd'));
  expect(player().playing).toBe(false);
  expect(playButton()).toBeTruthy();
});

test('the ref can play, pause and seek', () => {
  const video = createRef<VideoHandle>();
  show({ ref: video, controls: false });
  expect(playButton()).toBeNull();
  act(() => video.current?.play());
  expect(player().playing).toBe(true);
  act(() => video.current?.seek(12));
  act(() => video.current?.stop());
  expect(player()).toMatchObject({ playing: false, currentTime: 12 });
});

test('without controls it goes on when the user returns to the app', async () => {
  show({ paused: false, controls: false });
  // Android pauses it when the user leaves.
  player().pause();
  await returnToApp();
  expect(player().playing).toBe(true);
});

test('plays again after it has lost the connection', () => {
  const video = createRef<VideoHandle>();
  show({ ref: video, paused: false, controls: false });
  Object.assign(player(), { status: 'error', playing: false });
  act(() => video.current?.pause());
  act(() => video.current?.play());
  expect(player().playing).toBe(true);
});

test.each([
  ['zh-cn', '【倍速】', '1.0X(默认)'],
  ['en-us', '【speed】', '1.0X(default)'],
])('playback rates in %s', (locale, usual, usualRow) => {
  show({ speed: true }, locale);
  fireEvent.press(screen.getByText(usual));
  fireEvent.press(screen.getByText('2.0X'));
  expect(player().playbackRate).toBe(2);
  fireEvent.press(screen.getByText('【2.0X】'));
  fireEvent.press(screen.getByText(usualRow));
  screen.getByText(usual);
});

test('with a poster, the playback rate is hidden until the video plays', () => {
  show({ speed: true, poster: 'https://app.korvana.test/1.png' });
  expect(screen.queryByText('【倍速】')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '播放' }));
  screen.getByText('【倍速】');
});

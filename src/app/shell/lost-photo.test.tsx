/*
 * Starts the app with a stored camera time and expects the explanation after one minute, but not
 * after an hour.
 */
import { renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

const MINUTE = 60_000;

test.each([
  ['explains', MINUTE, 1],
  ['doesn’t mention', 60 * MINUTE, 0],
])('%s a photo that was lost %d ms ago, because Android ended the app', async (_, age, count) => {
  await renderApp({ stored: { cameraOpened: String(Date.now() - age) } });
  await screen.findByText('热门目的地');
  expect(screen.queryAllByText(/^拍照时手机内存不足/)).toHaveLength(count);
});

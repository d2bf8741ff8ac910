import { HOST } from '@test/backend';
import { renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onAppEvent } from '@/platform/events';
import { files } from '@/platform/files';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { ADVERTISEMENT_EVENT_KEY } from '@/utils/push-routing';

const downloaded = new Set<string>();

beforeEach(() => {
  jest.useFakeTimers();
  downloaded.clear();
  jest.spyOn(files, 'download').mockImplementation(async (_, path) => {
    downloaded.add(path);
    return { status: 200, md5: '' };
  });
  jest.spyOn(files, 'exists').mockImplementation(async path => downloaded.has(path));
  jest.spyOn(files, 'remove').mockImplementation(async path => {
    downloaded.delete(path);
  });
});

const current = () => NavigationService.getCurrentNav()?.name;

/** The first start downloads the picture, and the second one shows it. */
async function startTwice(change: object = {}) {
  await renderApp();
  expect(current()).toBe('Home');
  await waitFor(async () => expect(await appStorage.get('advertisement')).toBeTruthy());
  const advertisement = JSON.parse((await appStorage.get('advertisement')) ?? '');
  screen.unmount();
  jest.spyOn(files, 'download').mockRejectedValue(new Error('offline'));
  await renderApp({ stored: { advertisement: JSON.stringify({ ...advertisement, ...change }) } });
  expect(current()).toBe('Advertisement');
}

it.each([
  ['its time is up', () => {}, 'Home'],
  ['it is skipped', () => fireEvent.press(screen.getByText(/^跳过\d/)), 'Home'],
  ['its picture is tapped', () => fireEvent.press(screen.getByRole('link')), 'Search'],
])('closes when %s, with the home tab below', async (_, end, opened) => {
  const over = jest.fn();
  const stop = onAppEvent(ADVERTISEMENT_EVENT_KEY, over);
  await startTwice({ startUpURL: `${HOST}/search?keyword=a` });
  await screen.findByRole('link', { disabled: false });
  expect(over).not.toHaveBeenCalled();
  end();
  await waitFor(() => expect(current()).toBe(opened));
  expect(over).toHaveBeenCalledTimes(1);
  stop();
  if (opened !== 'Home') {
    expect(NavigationService.getParams()).toMatchObject({ keyword: 'a' });
    await act(async () => NavigationService.pop());
  }
  expect(current()).toBe('Home');
});

it('shows a withdrawn advertisement one last time, and opens no other site', async () => {
  await startTwice({ delete: true, startUpURL: 'https://elsewhere.test/flight-search' });
  await waitFor(async () => expect(await appStorage.get('advertisement')).toBeNull());
  expect(screen.getByRole('link')).toBeDisabled();
});

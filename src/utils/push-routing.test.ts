import { HOST } from '@test/backend';
import { standIns } from '@test/stand-ins';
import { analytics } from '@/platform/analytics';
import { emitAppEvent } from '@/platform/events';
import { NavigationService } from '@/platform/navigation';
import { push } from '@/platform/push';
import { trackOrder } from '@/services/changes';
import { ADVERTISEMENT_EVENT_KEY, initPushNotifications } from './push-routing';

const deliver = (payload: unknown) => standIns.push.deliver(payload);
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const front = jest.spyOn(NavigationService, 'getCurrentNav');

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  navigate.mockClear();
  front.mockReturnValue({ name: 'Home' });
});

it('subscribes only once, even after failures', async () => {
  const start = jest.spyOn(push, 'initPush').mockRejectedValueOnce(new Error('no service'));
  jest.spyOn(push, 'lazyInit').mockRejectedValueOnce(new Error('no channel'));
  const profile = jest.spyOn(analytics, 'profileSet');
  await initPushNotifications();
  await initPushNotifications();
  await jest.advanceTimersByTimeAsync(5000);
  expect(start).toHaveBeenCalledTimes(2);
  expect(profile.mock.calls).toEqual([[{ getui_cid: expect.any(String) }]]);

  deliver({ redirect: {} });
  await jest.advanceTimersByTimeAsync(1200);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it.each([
  [{ redirect: '{}' }, ['MessageCenter']],
  [{ redirect: { url: '/flight-search' } }, [{ path: '/flight-search' }]],
  [{ redirect: '{"url":"/buyer/orders"}' }, [{ path: '/buyer/orders' }]],
  [{ redirect: { url: `${HOST}/buyer/orders` } }, [{ path: '/buyer/orders' }]],
  [{ redirect: { url: 'https://other.test/a' } }, ['WebPage', { url: 'https://other.test/a' }]],
  [{ redirect: { campaign: 7 } }, undefined],
  [{ redirect: 'no json' }, undefined],
  [{ text: 'no redirect' }, undefined],
  [undefined, undefined],
])('%j opens %j', async (payload, opened) => {
  deliver(payload);
  await jest.advanceTimersByTimeAsync(1100);
  expect(navigate).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(navigate.mock.calls).toEqual(opened ? [opened] : []);
});

it('waits for the first screen if the notification started the app', async () => {
  front.mockReturnValueOnce(undefined).mockReturnValueOnce(undefined);
  deliver({ redirect: {} });
  await jest.advanceTimersByTimeAsync(2500);
  expect(navigate).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(700);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('waits for the end of the launch advertisement', async () => {
  front.mockReturnValue({ name: 'Advertisement' });
  deliver({ redirect: {} });
  await jest.advanceTimersByTimeAsync(3000);
  expect(navigate).not.toHaveBeenCalled();
  emitAppEvent(ADVERTISEMENT_EVENT_KEY);
  emitAppEvent(ADVERTISEMENT_EVENT_KEY);
  await jest.advanceTimersByTimeAsync(200);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('waits for the response to a running order', async () => {
  let answer = () => {};
  trackOrder(new Promise<void>(resolve => (answer = resolve)));
  deliver({ redirect: {} });
  await jest.advanceTimersByTimeAsync(5000);
  expect(navigate).not.toHaveBeenCalled();
  answer();
  await jest.advanceTimersByTimeAsync(500);
  expect(navigate).toHaveBeenCalledTimes(1);
});

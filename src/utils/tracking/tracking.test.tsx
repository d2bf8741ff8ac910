/*
 * Tests tracking from the event call to the arguments that reach the analytics platform, with a
 * spy at that border and a fake clock. Session and exposure state live in modules and outlast a
 * single test, so views must be removed again before the next test reuses the ID `card`.
 */
import { render } from '@testing-library/react-native';
import { Text, type View } from 'react-native';
import { analytics } from '@/platform/analytics';
import { MINUTE } from '../constants/durations';
import { ExposeManage, ExposeView } from './expose';
import { SessionManage } from './session';
import { trackEvent } from './track';

const sent = jest.spyOn(analytics, 'trackWithArgs');
const payment = () => trackEvent({ eventId: 'PAYMENT', args: { trade_id: '7' } });

beforeEach(() => {
  // Starts at the real time, because the session's expiry was already set from the clock on
  // import.
  jest.useFakeTimers({ now: Date.now() });
  sent.mockClear();
});

it('keeps a session for 60 minutes after the last activity', async () => {
  await payment();
  jest.advanceTimersByTime(59 * MINUTE);
  await payment();
  jest.advanceTimersByTime(61 * MINUTE);
  await payment();
  SessionManage.updateSceneId();
  await payment();

  // The second payment at minute 59 moves the expiry to minute 119. The third at minute 120 is
  // late but still sent with the old ID, and only then is the session renewed for the fourth.
  const [first, second, late, next] = sent.mock.calls.map(([, args]) => args);
  expect(first).toMatchObject({ trade_id: '7', event_timestamp: expect.stringMatching(/^\d+$/) });
  expect([second?.session_id, late?.session_id]).toEqual([first?.session_id, first?.session_id]);
  expect(next?.session_id).not.toBe(first?.session_id);
  expect([late?.scene_id, next?.scene_id]).toEqual([first?.scene_id, SessionManage.sceneId]);
  expect(next?.scene_id).not.toBe(first?.scene_id);
});

it('never throws', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  sent.mockImplementationOnce(() => {
    throw new Error('no network');
  });
  await payment();
  expect(warn).toHaveBeenCalledWith('track event error', expect.any(Error));
});

it('tracks a view once, when its top edge becomes visible', async () => {
  let top = 0;
  const view = { measureInWindow: (tell: (x: number, y: number) => void) => tell(0, top) } as View;
  ExposeManage.add({ nativeID: 'card', Um_Event_Id: 'Um_Event_ItemView', Um_Key_GoodsID: '3' }, view);
  // 0 and -20 are not below the window's top and 5000 is beyond its bottom. 100 is tracked and
  // ends the watch, so 120 adds nothing.
  for (const y of [0, -20, 5000, 100, 120]) {
    top = y;
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(sent.mock.calls).toEqual([
    [
      'Um_Event_ItemView',
      expect.objectContaining({ Um_Key_GoodsID: '3', Um_Key_EventTimestamp: expect.any(String) }),
    ],
  ]);
  expect(jest.getTimerCount()).toBe(0);
});

it('tracks a view again only if its parameters change', () => {
  const add = jest.spyOn(ExposeManage, 'add');
  const card = (goods: string) => (
    <ExposeView
      nativeID="card"
      isExpose
      exposeParams={{ Um_Event_Id: 'Um_Event_ItemView', Um_Key_GoodsID: goods }}
    >
      <Text>Card</Text>
    </ExposeView>
  );
  const screen = render(card('3'));
  // The parameters are a new object with equal content. The effect compares their JSON text, so it
  // doesn't run again.
  screen.rerender(card('3'));
  expect(add).toHaveBeenCalledTimes(1);
  screen.rerender(card('4'));
  expect(add).toHaveBeenCalledTimes(2);
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
});

import type { World } from '@backend/world';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { NavigationService } from '@/platform/navigation';
import { MINUTE } from '@/utils/constants/durations';

// User actions. Each waits until its element appears.

type Name = string | RegExp;

const PRESSABLE = /^(button|link|tab|radio|checkbox|switch|menuitem)$/;

/** Checks whether a loading overlay covers the element. */
function isCovered(found: ReactTestInstance) {
  const overlays = screen
    .queryAllByTestId('loading-overlay')
    .filter(({ props }) => StyleSheet.flatten(props.style).pointerEvents !== 'none');
  // Later elements are on top.
  const inOrder = overlays.length
    ? screen.UNSAFE_root.findAll(each => each === found || overlays.includes(each))
    : [found];
  return inOrder.at(-1) !== found;
}

/** Like `getByRole`, which takes far longer because it searches each button for the name. */
function getPressable(role: string | RegExp, name: Name) {
  const named = new Set<ReactTestInstance>();
  for (const element of [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)])
    for (let at: ReactTestInstance | null = element; at; at = at.parent) named.add(at);
  const found = screen.queryAllByRole(role, { includeHiddenElements: true }).filter(each => named.has(each));
  // Throws an error that says what the screen shows.
  return found.length === 1 && found[0] ? found[0] : screen.getByRole(role, { name });
}

const findPressable = (role: string | RegExp, name: Name, get = () => getPressable(role, name)) =>
  waitFor(() => {
    const found = get();
    if (isCovered(found)) throw new Error(`“${name}” can’t be pressed while the page loads`);
    return found;
  });

export async function press(name: Name) {
  fireEvent.press(await findPressable(PRESSABLE, name));
}

function findNth(name: Name, index: number, role = 'button') {
  const get = () => {
    const found = screen.getAllByRole(role, { name });
    const wanted = found.at(index);
    if (!wanted) throw new Error(`Only ${found.length} elements are named “${name}”`);
    return wanted;
  };
  return findPressable(role, name, get);
}

/** Presses one of several elements with the same name: the second one has the index 1, the last one -1. */
export async function pressNth(name: Name, index: number, role?: string) {
  fireEvent.press(await findNth(name, index, role));
}

let doubleTaps = 0;

/** Taps twice before the app has rendered the result of the first tap, as on a slow phone. */
export async function pressTwice(name: Name) {
  const button = await findPressable('button', name);
  const place = { pageX: 0, pageY: 100 * ++doubleTaps };
  for (const timestamp of [1000, 1100]) fireEvent.press(button, { nativeEvent: { ...place, timestamp } });
}

/**
 * Presses repeatedly until the outcome is there, since submit buttons ignore presses that follow each other too fast. The
 * index selects one of several buttons with the same name, like in `pressNth`.
 */
export async function pressUntil(name: Name, outcome: () => unknown, index?: number) {
  const button = await (index === undefined ? findPressable('button', name) : findNth(name, index));
  const tap = async () => {
    fireEvent.press(button);
    // Long enough for a slow machine: a second press would open a screen twice.
    await waitFor(outcome, { timeout: 1000 });
  };
  await waitFor(tap);
}

export async function type(placeholder: string, text: string) {
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
}

/** Logs in on the login screen. */
export async function logInAs({ sms }: Pick<World, 'sms'>, mobile = '13900001001') {
  sms.push({ mobile, code: '123456', validUntil: Date.now() + MINUTE });
  await type('手机号', mobile);
  await type('短信验证码', '123456');
  await press(/同意/);
  await press('登录');
}

/** Returns from another app, for example a payment app, or from the phone's home screen. */
export const returnToApp = () =>
  act(async () => {
    for (const [, listen] of jest.mocked(AppState.addEventListener).mock.calls) listen('active');
  });

/** Waits for real time to pass, for example until a button accepts another press. */
export const wait = (milliseconds: number) =>
  act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

export const expectScreen = (name: string, params?: object) =>
  waitFor(() =>
    expect(NavigationService.getCurrentNav()).toMatchObject(params ? { name, params } : { name }),
  );

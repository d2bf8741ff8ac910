import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { NavigationService } from '@/platform/navigation';

// What a person does. Each waits until the thing is there.

type Name = string | RegExp;

const PRESSABLE = /^(button|link|tab|radio|checkbox|switch|menuitem)$/;

/** No finger reaches what lies below a page's turning glyph. */
function isHeld(found: ReactTestInstance) {
  const glyphs = screen
    .queryAllByTestId('loading-overlay')
    .filter(({ props }) => StyleSheet.flatten(props.style).pointerEvents !== 'none');
  // What is drawn later lies above.
  const drawn = glyphs.length
    ? screen.UNSAFE_root.findAll(each => each === found || glyphs.includes(each))
    : [found];
  return drawn.at(-1) !== found;
}

const findInReach = (role: string | RegExp, name: Name) =>
  waitFor(() => {
    const found = screen.getByRole(role, { name });
    if (isHeld(found)) throw new Error(`“${name}” can’t be pressed while the page loads`);
    return found;
  });

export async function press(name: Name) {
  fireEvent.press(await findInReach(PRESSABLE, name));
}

/** As an impatient person does. */
export async function pressTwice(name: Name) {
  const button = await findInReach('button', name);
  fireEvent.press(button);
  fireEvent.press(button);
}

/** Buttons that send drop taps that follow each other too fast, so a person taps again. */
export async function pressUntil(name: Name, outcome: () => unknown) {
  const button = await findInReach('button', name);
  const tap = async () => {
    fireEvent.press(button);
    // A busy machine shows it late, and a second tap would open it twice.
    await waitFor(outcome, { timeout: 1000 });
  };
  await waitFor(tap, { timeout: 8000 });
}

export async function type(placeholder: string, text: string) {
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
}

/** Waits, as for a button that rests after a tap. */
export const pass = (milliseconds: number) =>
  act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

export const expectScreen = (name: string, params?: object) =>
  waitFor(() =>
    expect(NavigationService.getCurrentNav()).toMatchObject(params ? { name, params } : { name }),
  );

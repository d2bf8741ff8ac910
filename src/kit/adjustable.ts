import type { KeyboardEvent } from 'react';
import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { isWeb } from './platform';

const STEPS: Record<string, number> = { ArrowUp: 1, ArrowDown: -1, increment: 1, decrement: -1 };

interface Adjustable {
  /** Value for screen readers. */
  text: string;
  min?: number;
  max?: number;
  now?: number;
  /** Called by keyboards and screen readers: 1 for the next value, -1 for the previous one. */
  onStep: (by: number) => void;
}

interface AdjustableProps extends ViewProps {
  /** Browser only. */
  onKeyDown?: (event: KeyboardEvent) => void;
}

/** Props that let screen readers and keyboards change the value of a picker or stepper. */
export function adjustable({ text, min, max, now, onStep }: Adjustable): AdjustableProps {
  if (!isWeb) {
    return {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityValue: { text },
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: (event: AccessibilityActionEvent) =>
        onStep(STEPS[event.nativeEvent.actionName] ?? 0),
    };
  }
  return {
    role: 'spinbutton',
    tabIndex: 0,
    'aria-valuetext': text,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': now,
    onKeyDown: event => stepByKey(event, onStep),
  };
}

/** Handles the up and down arrows, which would otherwise scroll the page. */
export function stepByKey(event: KeyboardEvent, onStep: Adjustable['onStep']) {
  const by = STEPS[event.key];
  if (!by) return;
  event.preventDefault();
  onStep(by);
}

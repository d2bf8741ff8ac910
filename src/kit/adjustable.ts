import type { KeyboardEvent } from 'react';
import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { isWeb } from './platform';

const STEPS: Record<string, number> = { ArrowUp: 1, ArrowDown: -1, increment: 1, decrement: -1 };

interface Adjustable {
  /** What is read as the value. */
  text: string;
  min?: number;
  max?: number;
  now?: number;
  /** By keyboard or screen reader: 1 for the next value, -1 for the one before. */
  onStep: (by: number) => void;
}

interface AdjustableProps extends ViewProps {
  /** In a browser alone. */
  onKeyDown?: (event: KeyboardEvent) => void;
}

/** Lets screen readers and keyboards work a control whose values follow each other. */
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

/** Arrow up and down, which otherwise scroll the page. */
export function stepByKey(event: KeyboardEvent, onStep: Adjustable['onStep']) {
  const by = STEPS[event.key];
  if (!by) return;
  event.preventDefault();
  onStep(by);
}

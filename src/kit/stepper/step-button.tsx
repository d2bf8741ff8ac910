import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../press-area';

interface StepButtonProps extends Pick<PressableProps, 'testID' | 'onPressIn' | 'onPressOut'> {
  label: string;
  /** Outer side, where the touch target can be larger. */
  outside: 'left' | 'right';
  atBound: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function StepButton({ label, outside, atBound, style, children, ...press }: StepButtonProps) {
  return (
    <PressArea
      {...press}
      aria-label={label}
      aria-disabled={atBound}
      // Keyboard users change the number itself.
      tabIndex={-1}
      hitSlop={{ top: 16, bottom: 16, [outside]: 16 }}
      style={[{ alignItems: 'center', justifyContent: 'center' }, style]}
    >
      {children}
    </PressArea>
  );
}

import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../press-area';

interface StepButtonProps extends Pick<PressableProps, 'testID' | 'onPressIn' | 'onPressOut'> {
  label: string;
  /** The side on which nothing stands beside the button. */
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
      // The number between the buttons takes the keys.
      tabIndex={-1}
      reach={{ top: 16, bottom: 16, [outside]: 16 }}
      style={[{ alignItems: 'center', justifyContent: 'center' }, style]}
    >
      {children}
    </PressArea>
  );
}

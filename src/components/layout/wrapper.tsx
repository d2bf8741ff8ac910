import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface WrapperProps {
  /** Colour at the left edge. */
  start: string;
  /** Colour at the right edge. */
  end: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Box with a horizontal gradient: `<Wrapper start="#FC49B3" end="#EC008C">…</Wrapper>`. */
export function Wrapper({ start, end, style, children }: WrapperProps) {
  return (
    <LinearGradient colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
      {children}
    </LinearGradient>
  );
}

import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface WrapperProps {
  /** The colours at the left and at the right edge. */
  start: string;
  end: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box whose ground changes from one colour to another: `<Wrapper start="#FC49B3" end="#EC008C">…</Wrapper>`. */
export function Wrapper({ start, end, style, children }: WrapperProps) {
  return (
    <LinearGradient colors={[start, end]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
      {children}
    </LinearGradient>
  );
}

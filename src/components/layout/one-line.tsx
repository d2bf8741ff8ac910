import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { createStyle } from '@/utils/theme';

interface OneLineProps {
  /** Height of a child at the normal font size. */
  height: number;
  gap: number;
  children?: ReactNode;
}

/** Shows as many tags as fit on one line. */
export function OneLine({ height, gap, children }: OneLineProps) {
  const { fontScale } = useWindowDimensions();
  return <View style={[styles.line, { gap, height: height * fontScale }]}>{children}</View>;
}

const styles = createStyle({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', overflow: 'hidden' },
});

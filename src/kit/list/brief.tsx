import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useStyles } from '../theme/use-styles';
import { styleSheet } from './style';

interface BriefProps {
  /** Allows more than one line. */
  wrap?: boolean;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Secondary text of a row. */
export function Brief({ wrap = false, style, children }: BriefProps) {
  const styles = useStyles(styleSheet);
  return (
    <View style={styles.Brief}>
      <Text testID="brief-text" numberOfLines={wrap ? undefined : 1} style={[styles.BriefText, style]}>
        {children}
      </Text>
    </View>
  );
}

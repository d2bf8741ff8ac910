import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { createStyle } from '@/utils/theme';

/** Why nothing can be chosen on a flight. */
export const NoOffer = ({ children }: { children: ReactNode }) => <Text style={styles.note}>{children}</Text>;

const styles = createStyle({
  note: {
    text: 'body',
    padding: 12,
    borderRadius: '$radius_common',
    color: '$colorTextNote',
    backgroundColor: '$white',
  },
});

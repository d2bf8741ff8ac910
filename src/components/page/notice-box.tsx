import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

/** What people should know before they press the button below it. */
export const NoticeBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = createStyle({
  box: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: '$noticeBackground' },
  text: { text: 'small', color: '$noticeText' },
});

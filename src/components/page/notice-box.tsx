/*
 * Lays out a short notice as a tinted strip, with an optional icon before the text.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';

interface NoticeBoxProps {
  icon?: IconName;
  children: ReactNode;
}

/** Notice at the top of a page, or above its bottom bar. */
export const NoticeBox = ({ icon, children }: NoticeBoxProps) => (
  <View style={styles.box}>
    {icon ? <Icon type={icon} size={16} style={styles.icon} /> : null}
    <Text style={styles.text}>{children}</Text>
  </View>
);

/**
 * `flex: 1` gives the text the width left by the icon, so a long notice wraps within the strip
 * instead of running past its edge.
 */
const styles = createStyle({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '$noticeBackground',
  },
  icon: { color: '$statusBasic' },
  text: { text: 'small', flex: 1, color: '$noticeText' },
});

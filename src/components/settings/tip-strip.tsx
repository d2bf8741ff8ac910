import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { createStyle } from '@/utils/theme';

/** What people need to know before they go on, at the top of a page. */
export function TipStrip({ children }: { children: string }) {
  return (
    <View style={styles.strip}>
      <Icon type="zhuyix" size="xs" style={styles.icon} />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = createStyle({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '$noticeBackground',
  },
  icon: { color: '$noticeText' },
  text: { text: 'small', flex: 1, color: '$noticeText' },
});

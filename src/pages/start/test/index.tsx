import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

/** For developers: a page with a transparent upper half. */
export default function Test() {
  return (
    <View style={styles.page}>
      <View style={styles.upper} />
      <View style={styles.lower}>
        <Text style={styles.title}>下半部分 Demo</Text>
        <Text style={styles.text}>一些文本内容</Text>
        <View style={styles.card}>
          <Text style={styles.cardTitle}>卡片标题</Text>
          <Text>这是卡片内容区域，可以展示各种信息</Text>
        </View>
      </View>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, backgroundColor: 'transparent' },
  upper: { flex: 1 },
  lower: { flex: 1, gap: 12, padding: 20, backgroundColor: '$primaryBackground' },
  title: { text: 'display', textAlign: 'center' },
  text: { text: 'large', color: '$gray', textAlign: 'center' },
  card: {
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '$white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  cardTitle: { text: 'figure' },
});

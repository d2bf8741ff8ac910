/*
 * Draws two city names with an airplane between them; both names take equal shares of the width,
 * so the icon stays in the middle however long they are.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { createStyle, themes } from '@/utils/theme';

/** From one city to another. */
export const RouteLine = ({ from, to }: { from?: string; to?: string }) => (
  <View style={styles.route}>
    <Text style={[styles.city, styles.from]}>{from}</Text>
    <Icon type="icon-feiji_airplane" size={22} color={themes.$primaryColor} />
    <Text style={styles.city}>{to}</Text>
  </View>
);

const styles = createStyle({
  route: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  city: { text: 'figure', flex: 1 },
  from: { textAlign: 'right' },
});

/*
 * Draws a route as two equally wide ends around an airplane, each with an optional location mark
 * before its city. The lengths of both names are compared together, so they switch to the smaller
 * text style as a pair, and each stays on one line.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { createStyle, themes } from '@/utils/theme';

interface RouteLineProps {
  from?: string;
  to?: string;
  hasLocationIcons?: boolean;
}

/** Length of names that fit in the large size. Only phones shrink texts by themselves. */
const MAX_LENGTH = 10;

/** Shows the two cities of a route. */
export function RouteLine({ from = '', to = '', hasLocationIcons }: RouteLineProps) {
  // The longer name decides for both: 'San Francisco' has 13 characters, above 10, so 'Rome' gets
  // the `small` style too. Otherwise this is `false`, which a style array skips.
  const size = Math.max(from.length, to.length) > MAX_LENGTH && styles.small;
  const mark = hasLocationIcons ? (
    <Icon type="icon-location-fill" size={20} color={themes.$primaryColorRed} />
  ) : null;
  return (
    <View style={styles.route}>
      <View style={[styles.end, styles.from]}>
        {mark}
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.city, styles.from, size]}>
          {from}
        </Text>
      </View>
      <Icon type="icon-feiji_airplane" size={22} color={themes.$primaryColor} />
      <View style={styles.end}>
        {mark}
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.city, size]}>
          {to}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyle({
  route: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  city: { text: 'figure', flexShrink: 1 },
  small: { size: 'large' },
  from: { justifyContent: 'flex-end', textAlign: 'right' },
});

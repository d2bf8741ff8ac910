/*
 * Reads the description from the route parameters and shows it as a banner of one line. Without a
 * description, or with an empty one, it renders nothing and takes up no space.
 */
import { Text, View } from 'react-native';
import { useRouteParams } from '@/app/shell/route-params';
import { createStyle } from '@/utils/theme';
import { searchParams } from './search-params';

/** Description of the campaign whose items the search shows. */
export function ActivityText() {
  // The fallback object keeps the destructuring from throwing on a route without optional
  // parameters.
  const { playDescription } = useRouteParams(searchParams).optionalParams ?? {};
  return playDescription ? (
    <View style={styles.banner}>
      <Text numberOfLines={1} style={styles.text}>
        {playDescription}
      </Text>
    </View>
  ) : null;
}

const styles = createStyle({
  banner: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 12,
    backgroundColor: '$noticeBackground',
  },
  text: { text: 'body', color: '$noticeText' },
});

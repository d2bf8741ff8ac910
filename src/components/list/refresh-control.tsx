import { type RefreshControlProps as PlainProps, RefreshControl as PlainRefreshControl } from 'react-native';
import { themes } from '@/utils/theme';

export interface RefreshControlProps extends Pick<PlainProps, 'children'> {
  /** Whether the spinner shows. */
  refreshing: boolean;
  onRefresh: () => void;
}

/** Pull down to load anew: `<ScrollView refreshControl={<RefreshControl refreshing={…} onRefresh={…} />}>`. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PlainRefreshControl colors={[themes.$primaryColor]} tintColor={themes.$primaryColor} {...props} />
);

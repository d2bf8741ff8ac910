import { type RefreshControlProps as PlainProps, RefreshControl as PlainRefreshControl } from 'react-native';
import { themes } from '@/utils/theme';

export interface RefreshControlProps extends Pick<PlainProps, 'children'> {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Pull-to-refresh: `<ScrollView refreshControl={<RefreshControl refreshing={…} onRefresh={…} />}>`. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PlainRefreshControl colors={[themes.$primaryColor]} tintColor={themes.$primaryColor} {...props} />
);

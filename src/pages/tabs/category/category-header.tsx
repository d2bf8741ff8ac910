import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchLink } from '@/components/search/search-link';
import { useSuggestedWords } from '@/components/search/use-suggested-words';
import { UnreadBadge } from '@/components/unread-badge/unread-badge';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** Opens the search, with a suggested keyword, and the messages. */
export function CategoryHeader() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { defaultWord } = useSuggestedWords();
  return (
    <View style={[styles.row, { marginTop: top }]}>
      <SearchLink
        placeholder={
          defaultWord || formatMessage({ id: 'common.search.placeholder', defaultMessage: '请输入关键字' })
        }
        iconSize={24}
        onPress={() => NavigationService.navigate('SearchPop', { from: '分类页' })}
        style={styles.search}
      />
      <UnreadBadge badgeIconStyle={styles.messages} />
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 12 },
  search: { backgroundColor: '$grayBackground' },
  messages: { width: 32, height: 32 },
});

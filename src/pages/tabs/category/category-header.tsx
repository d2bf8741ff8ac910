import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { UnreadBadge } from '@/components/unread-badge/unread-badge';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';

/** The way to the search, with a word to begin with, and to the messages. */
export function CategoryHeader() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { searchCommonWords, refresh } = useCommonData();
  const word = searchCommonWords?.defaultWord;
  useEffect(() => {
    if (!word) refresh(['searchCommonWords']);
  }, [word, refresh]);
  return (
    <View style={[styles.row, { marginTop: top }]}>
      <PressArea
        onPress={() => NavigationService.navigate('SearchPop', { from: '分类页' })}
        style={styles.search}
      >
        <Icon type="search" size={16} color={themes.$colorTextPlaceholder} />
        <Text numberOfLines={1} style={styles.word}>
          {word || formatMessage({ id: 'common.search.placeholder', defaultMessage: '请输入关键字' })}
        </Text>
      </PressArea>
      <UnreadBadge badgeIconStyle={styles.messages} />
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 12 },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$lightGrayBg',
  },
  word: { text: 'body', flex: 1, color: '$colorTextNote' },
  messages: { width: 32, height: 32 },
});

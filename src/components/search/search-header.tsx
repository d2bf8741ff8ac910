import { type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { useSearch } from './search-context';

interface SearchHeaderProps {
  /** In place of what the mall suggests, while nothing is looked for. */
  placeholder?: string;
  /** Without it the ground is the page's. */
  isWhite?: boolean;
  /** Behind the words. */
  children?: ReactNode;
}

/** The way back, and the words of the search, which lead to others. */
export function SearchHeader({ placeholder, isWhite, children }: SearchHeaderProps) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { searchCommonWords, refresh } = useCommonData();
  const { args, distributorId } = useSearch();
  const { keyword, shopId, campaignId } = args;
  const word = placeholder ?? searchCommonWords?.defaultWord;
  useEffect(() => {
    if (!word) refresh(['searchCommonWords']);
  }, [word, refresh]);

  return (
    <View style={[styles.row, isWhite && styles.white, { marginTop: top }]}>
      <IconButton
        icon="left"
        label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
        onPress={() => NavigationService.pop()}
        iconStyle={styles.back}
      />
      <PressArea
        role="link"
        aria-label={`${formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' })} ${keyword ?? ''}`}
        reach={{ top: 6, bottom: 6 }}
        onPress={() =>
          NavigationService.navigate('SearchPop', {
            keyword,
            shopId,
            campaignId,
            isDistribution: !!distributorId,
          })
        }
        style={[styles.search, isWhite && styles.grey]}
      >
        <Icon type="search" size={16} color={themes.$searchBarIconColor} />
        <Text numberOfLines={1} style={[styles.text, !keyword && styles.word]}>
          {keyword || word}
        </Text>
      </PressArea>
      {children ?? <View style={styles.end} />}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  end: { width: 12 },
  white: { backgroundColor: '$white' },
  back: { color: '$colorIconBase' },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$searchBarFillBase',
  },
  grey: { backgroundColor: '$colorBackground' },
  text: { text: 'body', flex: 1 },
  word: { color: '$colorTextNote' },
});

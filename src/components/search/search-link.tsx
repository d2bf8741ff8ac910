/*
 * Draws a bar that looks like a search input but acts as a link. The caller supplies the keyword
 * and decides in `onPress` where the link leads.
 */
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { useSuggestedWords } from './use-suggested-words';

interface SearchLinkProps {
  /** Current keyword. */
  keyword?: string;
  /** By default the suggested search word. */
  placeholder?: string;
  iconSize?: number;
  onPress: () => void;
  /** By default the bar is white. */
  style?: StyleProp<ViewStyle>;
}

/** Link to the search page that looks like a `SearchBar`. */
export function SearchLink({ keyword, placeholder, iconSize = 16, onPress, style }: SearchLinkProps) {
  const { formatMessage } = useIntl();
  // Last choice for the text, after the keyword and the placeholder. An empty keyword also falls
  // through to them.
  const { defaultWord } = useSuggestedWords();
  // Label for screen readers, followed by the keyword if there is one. A suggested word is left
  // out, since it isn't part of the current search.
  const name = formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' });
  return (
    <PressArea
      role="link"
      aria-label={keyword ? `${name} ${keyword}` : name}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.bar, style]}
    >
      <Icon type="search" size={iconSize} color={themes.$searchBarIconColor} />
      <Text numberOfLines={1} style={[styles.keyword, !keyword && styles.placeholder]}>
        {keyword || placeholder || defaultWord}
      </Text>
    </PressArea>
  );
}

/**
 * The height of 32 plus the `hitSlop` of 6 above and below gives a pressable height of 44.
 */
const styles = createStyle({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$searchBarFillBase',
  },
  keyword: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextNote' },
});

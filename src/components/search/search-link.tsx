import { Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { useSuggestedWords } from './use-suggested-words';

interface SearchLinkProps {
  /** What is looked for. */
  keyword?: string;
  /** In place of what the mall suggests, while nothing is looked for. */
  placeholder?: string;
  /** For white ground. */
  isGrey?: boolean;
  onPress: () => void;
}

/** Looks like a `SearchBar`, and leads to where people type. */
export function SearchLink({ keyword, placeholder, isGrey, onPress }: SearchLinkProps) {
  const { formatMessage } = useIntl();
  const { defaultWord } = useSuggestedWords();
  const name = formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' });
  return (
    <PressArea
      role="link"
      aria-label={keyword ? `${name} ${keyword}` : name}
      reach={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.bar, isGrey && styles.grey]}
    >
      <Icon type="search" size={16} color={themes.$searchBarIconColor} />
      <Text numberOfLines={1} style={[styles.keyword, !keyword && styles.placeholder]}>
        {keyword || placeholder || defaultWord}
      </Text>
    </PressArea>
  );
}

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
  grey: { backgroundColor: '$colorBackground' },
  keyword: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextNote' },
});

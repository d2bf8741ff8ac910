/*
 * Shows the back button, the current keyword and optional content at the end of one row. The
 * keyword comes from `useSearch`, so the header needs a `SearchProvider` around it. Pressing it
 * doesn't edit the search here but opens `SearchPop` with the present context.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { useSearch } from './search-context';
import { SearchLink } from './search-link';

interface SearchHeaderProps {
  /** By default the suggested search word. */
  placeholder?: string;
  /** White background. */
  isWhite?: boolean;
  /** After the search bar. */
  children?: ReactNode;
}

/** Header with the back button and the keyword. A press on the keyword opens the search page. */
export function SearchHeader({ placeholder, isWhite, children }: SearchHeaderProps) {
  const { formatMessage } = useIntl();
  // Applied as a margin, so the white background doesn't extend into the inset above the row.
  const { top } = useSafeAreaInsets();
  // `distributorId` rather than `kind` decides `isDistribution`, so it is also true while a
  // distributor searches for shops.
  const { args, distributorId } = useSearch();
  // Shop and campaign are handed over together with the keyword, so that the search page knows the
  // current scope.
  const { keyword, shopId, campaignId } = args;
  return (
    <View style={[styles.row, isWhite && styles.white, { marginTop: top }]}>
      <IconButton
        icon="left"
        size={isWhite ? 24 : undefined}
        label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
        onPress={() => NavigationService.pop()}
        iconStyle={styles.back}
      />
      <SearchLink
        keyword={keyword}
        placeholder={placeholder}
        onPress={() =>
          NavigationService.navigate('SearchPop', {
            keyword,
            shopId,
            campaignId,
            isDistribution: !!distributorId,
          })
        }
        style={isWhite && styles.grey}
      />
      {children ?? <View style={styles.end} />}
    </View>
  );
}

/**
 * `end` stands in for missing children and keeps the bar 12 away from the edge.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  end: { width: 12 },
  white: { backgroundColor: '$white' },
  grey: { backgroundColor: '$colorBackground' },
  back: { color: '$colorIconBase' },
});

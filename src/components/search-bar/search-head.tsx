/*
 * Places a `SearchBar` that asks for the focus on mounting beside a cancel button that stays
 * visible without focus. This button only calls `onCancel` and doesn't empty the field. A caller
 * can override `autoFocus`, but not `wrapperStyle`, which comes after the spread props.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { SearchBar } from './search-bar';

/** Header of a search page: search field and cancel button. */
export const SearchHead = ({
  onCancel,
  style,
  ...bar
}: ComponentProps<typeof SearchBar> & { onCancel: () => void }) => (
  <View style={[styles.head, style]}>
    <SearchBar autoFocus {...bar} wrapperStyle={styles.bar} />
    <PressArea hitSlop={{ top: 8, bottom: 8 }} onPress={onCancel} style={styles.cancel}>
      <FormattedMessage id="member.searchPop.cancel" defaultMessage="取消" style={styles.cancelText} />
    </PressArea>
  </View>
);

/**
 * The bar has no right padding, because the cancel button brings its own.
 */
const styles = createStyle({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  bar: { flex: 1, paddingVertical: 6, paddingRight: 0 },
  cancel: { paddingHorizontal: 12 },
  cancelText: { text: 'quiet' },
});

import { StyleSheet } from 'react-native';
import { createStyle } from '@/utils/theme';

/** What all rows of a form have in common. */
export const rowStyles = createStyle({
  row: {
    minHeight: 44,
    marginHorizontal: 12,
    paddingHorizontal: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '$colorBorder',
  },
  /** Words of a row whose value is missing or wrong. */
  wrong: { color: '$input_item_label_color_error' },
  label: { text: 'quiet', minWidth: 70 },
});

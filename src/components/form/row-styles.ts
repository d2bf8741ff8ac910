import { StyleSheet } from 'react-native';
import { createStyle } from '@/utils/theme';

/** Shared by all form rows. */
export const rowStyles = createStyle({
  row: {
    minHeight: 44,
    marginHorizontal: 12,
    paddingHorizontal: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '$colorBorder',
  },
  /** Text colour of a row with an invalid value. */
  wrong: { color: '$input_item_label_color_error' },
  label: { text: 'quiet', minWidth: 70 },
});

import { createKitStyle } from '../theme/create-kit-style';

/** Shared by `Radio` and `RadioItem`. */
export const styleSheet = createKitStyle({
  // Long labels wrap.
  container: { flexDirection: 'row', maxWidth: '100%' },
  wrapper: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: '$radio_wrap_margin_horizontal',
  },
  disabledWrapper: { opacity: '$radio_opacity_disabled' },
  radioItemContent: {
    flexShrink: 1,
    color: '$radio_item_font_color',
    fontSize: '$radio_item_font_size',
    lineHeight: 20,
  },
  checkedColor: { color: '$color_primary' },
  unCheckedColor: { color: '$radio_unChecked_color' },
});

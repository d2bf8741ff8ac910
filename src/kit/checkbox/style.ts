import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  // Long labels wrap.
  wrap: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  icon: { marginRight: '$checkbox_icon_margin_right' },
  checkedLabel: {
    flexShrink: 1,
    fontSize: '$checkbox_text_font_size',
    lineHeight: 20,
    color: '$checkbox_checked_text_color',
  },
  disableLabel: {
    flexShrink: 1,
    fontSize: '$checkbox_text_font_size',
    lineHeight: 20,
    color: '$checkbox_disabled_text_color',
  },
  checkedColor: { color: '$color_primary' },
  unCheckedColor: { color: '$checkbox_unChecked_color' },
});

import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  wrap: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  text: { flexShrink: 1, textAlign: 'center' },
  icon: { width: '$icon_view_size', height: '$icon_view_size', marginRight: '$icon_view_margin_right' },

  smallWrap: { minHeight: '$chips_small_wrap_height' },
  mediumWrap: { minHeight: '$chips_medium_wrap_height' },
  largeWrap: { minHeight: '$chips_large_wrap_height' },
  smallText: { fontSize: '$chips_small_text_font_size', lineHeight: '$chips_small_text_line_height' },
  mediumText: { fontSize: '$chips_medium_text_font_size', lineHeight: '$chips_medium_text_line_height' },
  largeText: { fontSize: '$chips_large_text_font_size', lineHeight: '$chips_large_text_line_height' },

  normalWrap: {
    paddingVertical: '$normal_wrap_padding_vertical',
    // Compensates for the thinner border. Otherwise neighbouring chips would move on each press.
    paddingHorizontal: '$normal_wrap_padding_herizontal + 0.5',
    borderWidth: '$normal_wrap_border_width',
    borderColor: '$normal_wrap_border_color',
    borderRadius: '$normal_wrap_border_radius',
    backgroundColor: '$normal_wrap_bg_color',
  },
  normalText: { color: '$normal_text_color' },
  selectedWrap: {
    paddingVertical: '$chips_active_wrap_padding_vertical',
    paddingHorizontal: '$chips_active_wrap_padding_horizontal',
    borderWidth: '$chips_active_wrap_border_width',
    borderColor: '$color_primary',
    borderRadius: '$chips_active_wrap_border_radius',
  },
  selectedText: { color: '$color_primary' },
  disabledWrap: {
    paddingVertical: '$chips_disabled_wrap_padding_vertical',
    paddingHorizontal: '$chips_disabled_wrap_padding_herizontal',
    borderWidth: '$chips_disabled_wrap_border_width',
    borderStyle: '$chips_disabled_wrap_border_style',
    borderColor: '$chips_disabled_wrap_border_color',
    borderRadius: '$chips_disabled_wrap_border_radius',
  },
  disabledText: { color: '$chips_disabled_text_color' },
});

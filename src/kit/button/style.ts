import { createKitStyle } from '../theme/create-kit-style';

/** Names are combined from type, size and state. */
export const styleSheet = createKitStyle({
  // The focus ring is outside the button, where it is visible on every colour.
  base: { alignItems: 'center', justifyContent: 'center', borderRadius: '$radius_md', outlineOffset: 2 },
  // The theme's pressed colours can be the same as the normal ones.
  pressed: { opacity: 0.8 },
  content: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: { flexShrink: 1 },
  spinner: { marginRight: '$h_spacing_md' },
  icon: { marginRight: 4 },
  full: {
    height: '$full_height',
    borderWidth: '$full_border_width',
    borderRadius: '$full_border_radius',
    outlineOffset: -4,
  },
  transparent: { borderColor: 'transparent', backgroundColor: 'transparent' },
  suspension: { position: 'absolute', width: 44, height: 44, borderRadius: 22, borderWidth: 0 },

  large: { paddingHorizontal: '$h_spacing_lg', paddingVertical: '$button_large_padding_vertical' },
  medium: { paddingHorizontal: '$h_spacing_md', paddingVertical: '$button_medium_padding_vertical' },
  small: { paddingHorizontal: '$h_spacing_sm', paddingVertical: '$button_small_padding_vertical' },
  largeCapsule: { borderRadius: '$button_capsule_large_border_radius' },
  mediumCapsule: { borderRadius: '$button_capsule_medium_border_radius' },
  smallCapsule: { paddingHorizontal: 12, borderRadius: '$button_capsule_small_border_radius' },
  largeLabel: { fontSize: 16, lineHeight: '$button_large_text_line_height' },
  mediumLabel: { lineHeight: '$button_medium_text_line_height' },
  smallLabel: { fontSize: 12, lineHeight: '$button_small_text_line_height' },
  webLabel: { fontSize: '$button_base_font_size', lineHeight: '$button_base_line_height' },

  transparentLabel: { color: '$color_primary' },
  transparentLabelPressed: { color: '$color_primary_dark' },
  transparentLabelDisabled: { color: '$button_primary_disabled_fill' },
  largeTransparentLabel: { fontSize: 16, lineHeight: '$button_large_text_line_height' },
  mediumTransparentLabel: { fontSize: 14, lineHeight: '$button_medium_text_line_height' },
  smallTransparentLabel: { fontSize: 12, lineHeight: '$button_small_text_line_height' },

  default: {
    borderWidth: '$button_default_border_width',
    borderColor: '$button_border_color_base',
    backgroundColor: '$button_default_fill',
  },
  defaultPressed: {
    backgroundColor: '$button_default_fill_tap',
    borderColor: '$button_default_tap_border_color',
  },
  defaultDisabled: {
    backgroundColor: '$button_default_disabled_fill',
    borderColor: '$button_default_disabled_border_color',
  },
  defaultLabel: { color: '$button_base_text_color' },
  defaultLabelPressed: { color: '$button_default_tap_text_color' },
  defaultLabelDisabled: { color: '$button_default_disabled_text_color' },

  primary: { borderWidth: 1, borderColor: '$color_primary', backgroundColor: '$color_primary' },
  primaryPressed: { backgroundColor: '$color_primary_dark', borderColor: '$color_primary_dark' },
  primaryDisabled: {
    backgroundColor: '$button_primary_disabled_fill',
    borderColor: '$button_primary_disabled_fill',
  },
  primaryLabel: { color: '$color_text_base_inverse' },
  primaryLabelPressed: { color: '$button_primary_tap_text_color' },
  primaryLabelDisabled: { color: '$button_primary_disabled_text_color' },

  warning: {
    borderWidth: '$button_warning_border_width',
    borderColor: '$button_warning_color_base',
    backgroundColor: '$button_warning_fill',
  },
  warningPressed: { backgroundColor: '$button_warning_fill_tap', borderColor: '$button_warning_fill_tap' },
  warningDisabled: {
    backgroundColor: '$button_warning_disabled_fill',
    borderColor: '$button_warning_disabled_fill',
  },
  warningLabel: { color: '$color_text_base_inverse' },
  warningLabelPressed: { color: '$button_warning_tap_text_color' },
  warningLabelDisabled: { color: '$button_warning_disabled_text_color' },

  secondary: {
    borderWidth: '$button_secondary_border_width',
    borderColor: '$color_primary',
    backgroundColor: '$button_secondary_fill',
  },
  secondaryPressed: {
    backgroundColor: '$button_secondary_fill_tap',
    borderColor: '$button_secondary_tap_border_color',
  },
  secondaryDisabled: {
    borderColor: '$button_secondary_disabled_fill',
    backgroundColor: '$button_secondary_fill',
  },
  secondaryLabel: { color: '$color_primary' },
  secondaryLabelPressed: { color: '$button_secondary_tap_text_color' },
  secondaryLabelDisabled: { color: '$button_secondary_disabled_text_color' },

  ghost: { borderWidth: '$button_ghost_border_width', borderColor: '$button_ghost_border_color' },
  ghostPressed: { backgroundColor: '$button_ghost_fill_tap' },
  ghostDisabled: {
    borderColor: '$button_ghost_disabled_border_color',
    backgroundColor: '$button_ghost_disabled_fill',
  },
  ghostLabel: { color: '$button_ghost_text_color' },
  ghostLabelPressed: { color: '$button_ghost_text_color' },
  ghostLabelDisabled: { color: '$button_ghost_disabled_text_color' },
});

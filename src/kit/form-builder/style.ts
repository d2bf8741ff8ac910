import { isWeb } from '../platform';
import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  required: {
    color: '$form_builder_require_font_color',
    fontSize: '$form_builder_require_font_size',
    // In browsers, an asterisk of another size would increase the line height.
    lineHeight: isWeb ? 0 : undefined,
  },
  labelText: {
    color: '$form_builder_label_color',
    fontSize: '$form_builder_label_font_size',
    lineHeight: '$form_builder_label_line_height',
    // The line height is small, and Android clips text that exceeds it.
    paddingBottom: 3,
    marginBottom: -3,
  },
  item: { paddingLeft: 0, paddingVertical: '$form_builder_input_padding' },
  inlineItem: {},
  extra: {
    maxWidth: '80%',
    marginLeft: '$form_builder_extra_margin_left',
    color: '$form_builder_extra_color',
    fontSize: '$form_builder_extra_font_size',
  },
  inputItem: { minHeight: '$form_builder_height', paddingHorizontal: 0 },
  labelAbove: { marginTop: 8, marginBottom: 5 },
  textInput: {
    margin: 0,
    padding: '$form_builder_text_input_padding',
    textAlign: 'left',
    backgroundColor: '$form_builder_text_input_background_color',
  },
  listItemLine: { paddingRight: 0, borderBottomWidth: 0 },
  /** For rows with the label above: same padding as a text input. */
  bareLine: { paddingHorizontal: '$form_builder_text_input_padding' },
});

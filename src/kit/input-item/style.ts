import { createKitStyle } from '../theme/create-kit-style';

/** Shared by `InlineInput` and `TextArea`. */
export const styleSheet = createKitStyle({
  areaContainer: {
    backgroundColor: '$input_item_container_background_color',
    padding: '$input_item_container_padding',
    justifyContent: 'center',
  },
  inputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: '$input_item_container_padding',
    backgroundColor: '#FFFFFF',
  },
  // If the input is too narrow, the extra element moves to a second line.
  withExtra: { flexWrap: 'wrap', alignContent: 'center', justifyContent: 'flex-end', rowGap: 8 },
  // A long label leaves at least this much.
  inputExtraContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: '35%' },
  besideExtra: { marginRight: 12 },
  labelBox: { flexDirection: 'row', flexShrink: 1, alignItems: 'center' },
  label: {
    color: '$input_item_label_color',
    fontSize: '$input_item_label_font_size',
    marginRight: '$input_item_label_margin_right',
  },
  labelVertical: { marginRight: 0, marginBottom: '$input_item_label_margin_right / 2' },
  errorLabel: { color: '$input_item_label_color_error' },
  inputText: {
    flex: 1,
    minWidth: 0,
    minHeight: '$input_item_input_height',
    color: '$input_item_input_color',
    fontSize: '$input_item_input_font_size',
    textAlign: 'left',
    backgroundColor: '$input_item_input_background_color',
  },
  inputArea: {
    color: '$input_item_input_color',
    fontSize: '$input_item_input_font_size',
    lineHeight: 24,
    textAlign: 'left',
    backgroundColor: '$input_item_input_background_color',
  },
  clearIconWrap: { width: 24, height: 20, alignItems: 'center', justifyContent: 'center' },
  clearIcon: { position: 'absolute', top: 3, right: 2, zIndex: 1 },
  countText: {
    position: 'absolute',
    bottom: '$input_item_count_text_bottom',
    right: '$input_item_count_text_right',
    color: '$input_item_count_text_color',
    fontSize: '$input_item_count_text_font_size',
    lineHeight: '$input_item_count_text_line_height',
  },
});

export const inlineTextStyleSheet = createKitStyle({
  wrap: { backgroundColor: '#FFFFFF', paddingHorizontal: '$inline_text_message_padding_horizontal' },
  errorWrap: {
    paddingVertical: '$inline_text_message_padding_vertical',
    backgroundColor: '$inline_text_error_message_background_color',
    borderTopWidth: '$inline_text_error_message_border_top_width',
    borderTopColor: '$inline_text_error_message_border_top_color',
  },
  message: {
    width: '100%',
    color: '$inline_text_message_color',
    fontSize: '$inline_text_message_font_size',
    lineHeight: '$inline_text_message_line_height',
  },
  errorMessage: { color: '$inline_text_error_message_color' },
});

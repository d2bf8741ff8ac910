import { createKitStyle } from '../theme/create-kit-style';

/** "s" is for the size "small", "m" for "middle". */
export const styleSheet = createKitStyle({
  commonWrap: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: '$stepper_padding_horizontal',
    backgroundColor: '$stepper_background_color',
    borderWidth: '$stepper_border_width',
    borderColor: '$stepper_border_color',
  },
  s_wrapper: {
    minHeight: '$stepper_height_s',
    borderRadius: '$stepper_border_radius_s',
    paddingVertical: '$stepper_padding_vertical_s',
  },
  m_wrapper: {
    minHeight: '$stepper_height_m',
    borderRadius: '$stepper_border_radius_m',
    paddingVertical: '$stepper_padding_vertical_m',
  },
  s_btnWrap: { width: '$stepper_button_size_s', height: '$stepper_button_size_s', marginHorizontal: 4 },
  m_btnWrap: { width: '$stepper_button_size_m', height: '$stepper_button_size_m', marginHorizontal: 4 },
  s_input: {
    width: '$stepper_input_width_s',
    lineHeight: '$stepper_input_line_height_s',
    padding: '$stepper_input_padding',
    color: '$stepper_input_text_color',
    fontSize: 14,
    textAlign: 'center',
  },
  m_input: {
    width: '$stepper_input_width_m',
    lineHeight: '$stepper_input_line_height_m',
    padding: '$stepper_input_padding',
    color: '$stepper_input_text_color',
    fontSize: 14,
    textAlign: 'center',
  },
  s_unitText: { minHeight: '$stepper_unit_size_s', color: '$stepper_input_text_color', fontSize: 12 },
  m_unitText: { minHeight: '$stepper_unit_size_m', color: '$stepper_input_text_color', fontSize: 14 },
  subIconColor: { color: '$stepper_sub_icon_color' },
  subIconDisabledColor: { color: '$stepper_sub_icon_disabled_color' },
  addIconColor: { color: '$stepper_add_icon_color' },
  addIconDisabledColor: { color: '$stepper_add_icon_disabled_color' },
});

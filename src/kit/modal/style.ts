import { StyleSheet } from 'react-native';
import { createKitStyle } from '../theme/create-kit-style';

export const modalStyleSheet = createKitStyle({
  popup: { position: 'absolute', backgroundColor: '#ffffff' },
  bottom: { bottom: 0, width: '100%' },
  top: { top: 0, width: '100%' },
  left: { left: 0, height: '100%' },
  right: { right: 0, height: '100%' },
  normalWrap: { alignItems: 'center', justifyContent: 'center' },
  close: { alignSelf: 'flex-end', padding: 12 },
  closePressed: { opacity: 0.6 },
});

const line = { borderColor: '$border_color_base' } as const;

export const dialogStyleSheet = createKitStyle({
  outer: { alignItems: 'center', justifyContent: 'center' },
  container: {
    width: '$modal_alert_container_width',
    maxHeight: '80%',
    borderRadius: '$modal_alert_container_border_radius',
    backgroundColor: '$modal_alert_container_fill',
    overflow: 'hidden',
  },
  // Long remarks scroll.
  scroll: { flexGrow: 0, flexShrink: 1 },
  header: {
    marginTop: '$modal_alert_header_margin_top',
    paddingTop: 8,
    paddingBottom: 20,
    paddingHorizontal: '$modal_alert_header_padding_horizontal',
  },
  title: {
    color: '$modal_alert_title_font_color',
    fontSize: '$modal_alert_title_font_size',
    lineHeight: '$modal_alert_title_line_height',
    fontWeight: 'bold',
    textAlign: 'center',
  },
  remark: {
    marginTop: '$modal_alert_remark_margin_top',
    color: '$modal_alert_remark_font_color',
    fontSize: '$modal_alert_remark_font_size',
    lineHeight: '$modal_alert_remark_line_height',
  },
  strip: { ...line, borderTopWidth: StyleSheet.hairlineWidth },
  // Keeps the focus ring inside the rounded corners.
  action: { justifyContent: 'center', minHeight: 48, outlineOffset: -6 },
  actionPressed: { backgroundColor: '$fill_grey' },
  dividerRow: { ...line, borderRightWidth: StyleSheet.hairlineWidth },
  dividerColumn: { ...line, borderBottomWidth: StyleSheet.hairlineWidth },
  // The label fills the button, so that its background does, too.
  button: {
    paddingHorizontal: 8,
    paddingVertical: 13,
    color: '$color_text_paragraph',
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  cancel: { color: '$modal_alert_cancel_font_color' },
  confirm: { color: '$color_primary', fontWeight: 'bold' },
  inputs: { marginTop: 12, gap: 8, alignItems: 'center' },
  input: {
    ...line,
    width: '98%',
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    fontSize: 14,
  },
});

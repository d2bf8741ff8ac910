import { StyleSheet } from 'react-native';
import { isAndroid, isWeb } from '../platform';
import { createKitStyle } from '../theme/create-kit-style';

const headerAndFooter = {
  color: '$list_header_footer_font_color',
  fontSize: '$list_font_size_base',
  paddingHorizontal: '$list_h_spacing',
  paddingVertical: '$v_spacing_sm',
  backgroundColor: '$fill_body',
} as const;

/** Shared by `List`, `Item` and `Brief`. */
export const styleSheet = createKitStyle({
  underlayColor: { backgroundColor: '$fill_tap' },
  Header: headerAndFooter,
  Footer: headerAndFooter,
  Body: { backgroundColor: '$fill_base' },
  Item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: '$list_item_height',
    paddingLeft: '$list_item_h_spacing',
    backgroundColor: '$fill_base',
  },
  Line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingRight: '$list_item_h_spacing',
    paddingVertical: '$v_spacing_md',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#f3f3f5',
  },
  Thumb: {
    width: '$list_item_thumb_width',
    height: '$list_item_thumb_height',
    marginRight: '$list_item_h_spacing',
    borderRadius: '$list_item_thumb_border_radius',
  },
  multipleThumb: { width: '$icon_size_lg', height: '$icon_size_lg' },
  Content: {
    color: '$color_text_base',
    fontSize: '$list_item_font_size_head',
    // Browsers clip text that is higher than its line.
    lineHeight: `$list_item_font_size_head + ${isWeb ? 4 : isAndroid ? 1 : 0}`,
    textAlignVertical: 'center',
  },
  Extra: {
    maxWidth: '50%',
    marginLeft: 24,
    color: '$list_item_brief_font_color',
    fontSize: '$list_item_font_size_head',
    textAlign: 'right',
  },
  Arrow: { color: '$list_item_arrow_fill', marginLeft: '$h_spacing_md' },
  multipleLine: { paddingVertical: '$v_spacing_md' },
  column: { flex: 1, flexDirection: 'column' },
  Brief: { minHeight: '$font_size_icontext' },
  BriefText: {
    color: '$list_item_brief_font_color',
    fontSize: '$list_item_brief_font_size',
    paddingTop: '$v_spacing_xs',
  },
});

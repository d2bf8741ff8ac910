/*
 * Holds the styles of the tab bar, its tabs and the panel with all tabs. `TabsBar` and
 * `TabContent` build some names at run time from the prefix and a suffix, such as
 * `${code}_tabContainer`, so renaming a style here means changing those templates too. Empty
 * styles such as `h_activeTabContainer` exist because the lookup is made for each prefix. The line
 * styles have no "s" variant, since `TabContent` draws no line for segments. Values that start
 * with "$" are theme variables, and `Tabs` combines the sheet with the overrides of its caller
 * before passing it down.
 */
import { createKitStyle } from '../theme/create-kit-style';

/**
 * `as const` keeps the literal types. Otherwise 'center' would widen to `string`, which
 * `textAlign` doesn't accept, and the variable names would be lost to type checking. This is the
 * base of each title: `TabContent` puts the segment, image and active styles after it, so for an
 * image tab the line height 20 becomes 14.
 */
const title = {
  color: '$tab_text_color',
  fontSize: '$tab_text_font_size',
  lineHeight: 20,
  textAlign: 'center',
} as const;
/**
 * Shared look of the active line. The horizontal and vertical variants spread it and add only
 * their own width and height, so a change here affects both. `tabLineStyle` comes later in the
 * style array of `TabContent` and can still replace the colour or the radius.
 */
const line = { borderRadius: 1, backgroundColor: '$color_primary' } as const;

/** Prefixes: "h" for horizontal, "v" for vertical, "s" for segmentation. */
export const styleSheet = createKitStyle({
  h_tabBarContainer: { flexGrow: 0, flexShrink: 0, backgroundColor: '$tabs_bar_background_color' },
  v_tabBarContainer: {
    flexGrow: 0,
    flexShrink: 0,
    width: '$tabs_bar_width',
    backgroundColor: '$tabs_bar_background_color_v',
  },
  s_tabBarContainer: { flexGrow: 0, flexShrink: 0, backgroundColor: '$tabs_bar_background_color' },

  h_tabBarContentContainer: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-around' },
  v_tabBarContentContainer: {},
  s_tabBarContentContainer: {
    flexGrow: 1,
    flexDirection: 'row',
    marginHorizontal: '$tabs_bar_padding_horizontal_s',
    marginVertical: '$tabs_bar_padding_vertical_s',
    borderWidth: 1,
    borderColor: '$color_primary',
    borderRadius: '$tabs_bar_border_radius',
    overflow: 'hidden',
  },

  // The touch targets fill the whole bar.
  h_tabContainer: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Minimum gap between long titles.
    paddingHorizontal: 6,
    paddingVertical: 12,
  },
  v_tabContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: '$tab_height_v',
    paddingHorizontal: '$tab_padding_horizontal_v',
    paddingVertical: '$tab_padding_vertical_v',
  },
  s_tabContainer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 5,
    borderLeftWidth: 1,
    borderColor: '$color_primary',
  },
  pressed: { opacity: 0.6 },

  h_activeTabContainer: {},
  v_activeTabContainer: { backgroundColor: '$tab_active_background_color_v' },
  s_activeTabContainer: { backgroundColor: '$color_primary' },

  tabText: title,
  tabSegText: { color: '$color_primary' },
  tabImageText: { fontSize: '$tab_text_font_size_image', lineHeight: 14 },
  h_activeTabText: { color: '$color_primary', fontWeight: '500' },
  v_activeTabText: { color: '$color_primary', fontWeight: '500' },
  s_activeTabText: { color: '$tab_active_text_color_s', fontWeight: '500' },
  tabImageActiveText: { color: '$color_primary' },

  h_lineWrap: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center' },
  v_lineWrap: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center' },
  h_tabBarLine: { ...line, width: '$tab_line_width_h', height: '$tab_line_height_h' },
  v_tabBarLine: { ...line, width: '$tab_line_width_v', height: '$tab_line_height_v' },

  tabImage: {
    width: '$tab_image_size',
    height: '$tab_image_size',
    marginBottom: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: '$tab_image_border_color',
  },
  activeImage: { borderColor: '$color_primary' },

  underline: {
    borderBottomWidth: '$tabs_underline_border_bottom_width',
    borderColor: '$tabs_underline_border_bottom_color',
  },
  // For bars that scroll.
  moreTabs: { justifyContent: 'flex-start' },
  moreTab: { flexGrow: 0, marginHorizontal: '$tab_bar_more_margin_horizontal', paddingHorizontal: 0 },
  moreImageTab: {
    flexGrow: 0,
    marginHorizontal: '$tab_bar_image_more_margin_horizontal',
    paddingHorizontal: 0,
  },
  imageTab: { paddingVertical: 5.5 },

  expand: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '-2px 0 4px rgba(0, 0, 0, 0.08)',
  },
  panel: {
    position: 'absolute',
    maxHeight: '60%',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '$tabs_bar_background_color',
    boxShadow: '0px 8px 12px rgba(0, 0, 0, 0.12)',
  },
  panelContent: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  chipWrap: { width: '25%', padding: '$tab_chip_wrap_padding' },
  chip: { backgroundColor: '$tab_chip_background_color' },
  chipText: { color: '$tab_chip_text_color' },
});

import { StyleSheet } from 'react-native';
import { type Sheet, StyleSheetService, type ThemedStyle } from '@/kit/style-sheet';
import type { defaultThemeVariables } from '@/kit/theme/default-variables';
import { ThemeManager } from '@/kit/theme/theme-manager';

/** The app's look. Names with "$" are variables of the app, the others set the kit's variable of that name. */
export const themes = {
  $white: '#fff',
  $darkGray: '#333',
  $gray: '#666',
  $red: '#c62f2e',
  $yellow: '#f9a800',
  $lightGray: '#A1A1A1',
  $lightGrayBg: '#F5F5F5',
  $pointYellow: '#fe8800',
  $starRed: '#f00',

  $primaryColor: '#0F2063',
  $primaryColorRed: '#EC008C',
  $primaryColorBlue: '#0F2063',
  $color_primary: '#0F2063',
  $warningColor: '#f9bd10',
  $successColor: '#20a162',
  $vipColor: '#F4E097',
  /** On the dark pages of the membership. */
  $roseGold: '#D7AB92',
  $vipBackground: '#303030',
  /** Where a gold ground begins and ends, and one in `$primaryColorRed`. */
  $goldStart: '#FFDBA5',
  $goldEnd: '#FFC47D',
  $redStart: '#FC49B3',
  /** For light grounds. */
  $vipColorDark: '#B07A1E',
  /** Words on gold. */
  $vipTextColor: '#4D2C05',
  /** The page of the members, which is dark. */
  $memberBackground: '#303441',
  /** What PLUS members get. */
  $plusColor: '#6D779F',
  $activeColor: '#333',

  $textColor: '#1E1E1E',
  $colorTextDark: '#1e1e1e',
  $colorText: '#222',
  $colorTitle: '#363433',
  $colorTextBase: '#222',
  $colorTextBaseInverse: '#fff',
  $colorTextAssist: '#a1a1a1',
  $colorTextNote: '#999',
  $colorTextPlaceholder: '#c2c2c2',
  $colorTextDisabled: '#ddd',
  $colorLink: '#cc342c',
  $colorBtnText: '#6e6e6e',

  /** Of coupons: words, what they are worth, and words on a ground in their colour. */
  $couponText: '#B8560B',
  $couponWorth: '#D9480F',
  $couponGold: '#FFE3A3',

  $statusBasic: '#feab00',
  $statusFinish: '#34B37E',
  $statusCancel: '#A1A1A1',
  /** How things stand: `components/page/state.tsx`. */
  $waiting: '#F8A306',
  $moving: '#035BE3',
  $done: '#009944',
  $undone: '#DF3409',

  $colorBorder: '#e5e5e5',
  $rateColorBorder: '#bbb',
  $colorBtnBorder: '#c2c2c2',
  $colorBackground: '#f5f5f5',
  $colorBackgroundActive: '#f6f2e4',
  /** A panel inside a white card. */
  $panelBackground: '#F7F8FA',
  /** Behind words in `$undone`, and what a promotion gives. */
  $undoneBackground: '#FFF3F0',
  /** What people should mind, and what lies behind it. */
  $noticeText: '#B05A10',
  $noticeBackground: '#FEF6E5',
  /** Behind words in `$primaryColor`, such as tags and what is chosen. */
  $primaryBackground: '#E9EDFB',
  /** Behind words in `$primaryColorRed`. */
  $redBackground: '#FDEBF6',
  /** Behind words in `$vipColorDark`. */
  $goldBackground: '#FBF1DC',
  /** Over pictures and pages: behind white words, marks and sheets. */
  $shade: 'rgba(0, 0, 0, 0.5)',
  /** On dark and coloured grounds: words beside others in white, and lines between them. */
  $whiteNote: 'rgba(255, 255, 255, 0.8)',
  $whiteLine: 'rgba(255, 255, 255, 0.4)',
  $grayBackground: '#E5E5E5',
  $btnBackground: '#efefef',
  $tabBarBackground: '#f0f0f0',

  $badgeBackgroundBase: '#df3500',
  $badgeBackgroundLighter: '#ffeceb',
  $badgeBackgroundGray: '#c2c2c2',
  $badgeBackgroundInverse: '#fff',
  $badgeYellowBackground: '#fffaf0',
  $badgeColorBase: '#fff',
  $badgeColorInverse: '#cc342c',
  $badgeYellowColor: '#feab00',

  $colorIconBase: '#6e6e6e',
  $colorIconAssist: '#999',
  $searchBarFillBase: '#fff',
  $searchBarFillAssist: '#f7f7f7',
  $searchBarTextColor: '#222',
  $searchBarIconColor: '#c2c2c2',

  $tagYellowBg: '#FFF2D9',
  $tagYellowColor: '#FEAB00',
  $tagRedBg: '#ffebea',
  $tagRedColor: '#CC342C',
  $tagInvalidBg: '#f0f0f0',
  $tagInvalidColor: '#b2b2b2',
  $tagInvalidBorder: '#ccc',
  $tagStraightDownBg: '#53CA6B',
  $tagSeckillBg: '#7E4DBF',

  $modal_radius: 6,
  $radius_sm: 4,
  $radius_common: 8,
  $radius_large: 16,

  button_primary_disabled_fill: '#9FA6C1',
  color_primary_dark: '#0F2063',
  button_secondary_fill_tap: '#FFFFFF',
  button_secondary_tap_border_color: '#0F2063',
  button_secondary_tap_text_color: '#0F2063',
  form_builder_require_font_color: '#EC008C',
  list_item_font_size_head: 14,
  input_item_label_font_size: 14,
  input_item_input_font_size: 14,
  index_list_letter_font_size: 10,
  stepper_padding_horizontal: 0,
  stepper_padding_vertical_m: 0,
  stepper_padding_vertical_s: 0,
  $stepper_sub_icon_color: '#666666',
  $stepper_sub_icon_disabled_color: '#E5E5E5',
  $stepper_add_icon_color: '#666666',
  $stepper_add_icon_disabled_color: '#E5E5E5',
  $modal_alert_header_margin_top: 12,
  modal_alert_header_margin_top: 12,

  // Parts that the kit draws in its own red and in pale tints of it.
  button_secondary_disabled_fill: '#9FA6C1',
  button_secondary_disabled_text_color: '#9FA6C1',
  chips_active_wrap_bg_color: '#DBE2FA',
  tag_normal_wrap_bg_color: '#DBE2FA',
  tag_banner_wrap_bg_color: '#0F2063',
  address_name_text_font_size: 16,
  address_name_text_line_height: 24,
  address_mobile_line_height: 24,
  address_detail_color: '#6e6e6e',
  address_detail_line_height: 18,
  address_text_color: '#6e6e6e',
  address_line_border_color: '#e5e5e5',
  notice_normal_text_color: '#B05A10',
  notice_normal_bg_color: '#FEF6E5',
  address_picker_dots_border_color: '#0F2063',
  address_picker_active_dot_bg_color: '#0F2063',
  address_picker_line_color: '#0F2063',
  address_picker_step_active_title_color: '#0F2063',
  address_picker_item_text_active_color: '#0F2063',
  address_picker_item_selected_icon_color: '#0F2063',
} as const;

ThemeManager.inject(themes);

type Variable = Extract<keyof typeof themes, `$${string}`> | `$${keyof typeof defaultThemeVariables}`;
type Themed = ThemedStyle<Variable | `${Variable} ${'+' | '-' | '*' | '/'} ${number}`>;

/** The texts of the app by what they are: `createStyle({ name: { text: 'title', marginTop: 4 } })`. */
export const texts = {
  /** The times of a flight, on a page about it. */
  display: { color: '$colorText', fontSize: 24, fontWeight: '600', lineHeight: 32 },
  /** A time, a sum, a result: what a card is about. */
  figure: { color: '$colorText', fontSize: 20, fontWeight: '600', lineHeight: 28 },
  /** Of a page's part, or a sheet. */
  heading: { color: '$colorText', fontSize: 16, fontWeight: '600', lineHeight: 24 },
  /** What is chosen or typed alone in its row, and what a short page says. */
  large: { color: '$colorText', fontSize: 16, lineHeight: 24 },
  /** Of a card, or a row. */
  title: { color: '$colorText', fontSize: 14, fontWeight: '600', lineHeight: 20 },
  body: { color: '$colorText', fontSize: 14, lineHeight: 20 },
  /** A name beside its value, an explanation. */
  quiet: { color: '$colorBtnText', fontSize: 14, lineHeight: 20 },
  small: { color: '$colorText', fontSize: 12, lineHeight: 18 },
  note: { color: '$colorBtnText', fontSize: 12, lineHeight: 18 },
  /** What nobody has to read. */
  hint: { color: '$colorTextNote', fontSize: 12, lineHeight: 18 },
  /** On badges, and where there is no room. */
  tiny: { color: '$colorBtnText', fontSize: 11, lineHeight: 16 },
  /** What can be pressed inside a text. */
  link: { color: '$primaryColor', fontSize: 14, lineHeight: 20 },
} as const satisfies Record<string, Themed>;

type TextName = keyof typeof texts;
type WithText = Themed & { text?: TextName; size?: TextName };
type Written<Styles> = {
  [Name in keyof Styles]: Styles[Name] extends { text: string }
    ? Omit<Styles[Name], 'text'> & { color: string; fontSize: number; lineHeight: number }
    : Styles[Name] extends { size: string }
      ? Omit<Styles[Name], 'size'> & { fontSize: number; lineHeight: number }
      : Styles[Name];
};

/** Whatever else stands in a style wins over its `text`. */
function expand(style: { text?: TextName; size?: TextName } | string | number): object | string | number {
  if (typeof style !== 'object' || !(style.text || style.size)) return style;
  const { text, size, ...own } = style;
  const { fontSize, lineHeight } = texts[size ?? text ?? 'body'];
  return { ...(text && texts[text]), fontSize, lineHeight, ...own };
}

/**
 * A style sheet whose values may name the theme's variables, and which names its texts by what they are:
 * `createStyle({ card: { backgroundColor: '$white' }, name: { text: 'title' } })`. With `size` in place of `text` a
 * part of a text, or one state of it, keeps its colour and weight.
 */
export function createStyle<Styles extends Record<string, WithText | string | number>>(styles: Styles) {
  const expanded = Object.entries(styles).map(([name, style]) => [name, expand(style)]);
  return StyleSheetService.create(Object.fromEntries(expanded)) as Sheet<Written<Styles>>;
}

/** One plain record of a style, a list of styles or a registered one. */
export function getStyle<Style extends object>(style: Style | Style[] | undefined): Partial<Style> {
  return StyleSheet.flatten(style as never) ?? {};
}

interface SizeProps {
  width?: number;
  height?: number;
  size?: number;
  style?: object | object[];
}

/** The size of a component: its own property, else `size`, else its style, else the default. */
export function getLayoutStyle(
  { width, height, size, style }: SizeProps,
  defaultWidth?: number,
  defaultHeight?: number,
) {
  const flat: { width?: number; height?: number } = getStyle(style);
  return {
    width: width || size || flat.width || defaultWidth,
    height: height || size || flat.height || defaultHeight,
  };
}

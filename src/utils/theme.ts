import { StyleSheet } from 'react-native';
import { type Sheet, StyleSheetService, type ThemedStyle } from '@/kit/style-sheet';
import type { defaultThemeVariables } from '@/kit/theme/default-variables';
import { ThemeManager } from '@/kit/theme/theme-manager';

/** Colours and sizes. Names with "$" are the app's variables, the others override variables of the component kit. */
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
  /** For dark membership pages. */
  $roseGold: '#D7AB92',
  $vipBackground: '#303030',
  /** Gradient colours of gold backgrounds, and of backgrounds in `$primaryColorRed`. */
  $goldStart: '#FFDBA5',
  $goldEnd: '#FFC47D',
  $redStart: '#FC49B3',
  /** For light backgrounds. */
  $vipColorDark: '#B07A1E',
  /** Text on gold. */
  $vipTextColor: '#4D2C05',
  /** Background of the membership page, which is dark. */
  $memberBackground: '#303441',
  /** For benefits of PLUS members. */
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

  /** Coupons: text, value, and text on a background in these colours. */
  $couponText: '#B8560B',
  $couponWorth: '#D9480F',
  $couponGold: '#FFE3A3',

  $statusBasic: '#feab00',
  $statusFinish: '#34B37E',
  $statusCancel: '#A1A1A1',
  /** Status colours, see `components/page/state.tsx`. */
  $waiting: '#F8A306',
  $moving: '#035BE3',
  $done: '#009944',
  $undone: '#DF3409',

  $colorBorder: '#e5e5e5',
  $rateColorBorder: '#bbb',
  $colorBtnBorder: '#c2c2c2',
  $colorBackground: '#f5f5f5',
  $colorBackgroundActive: '#f6f2e4',
  /** Background of a panel inside a white card. */
  $panelBackground: '#F7F8FA',
  /** Background of text in `$undone`, and of promotion benefits. */
  $undoneBackground: '#FFF3F0',
  /** For notices. */
  $noticeText: '#B05A10',
  $noticeBackground: '#FEF6E5',
  /** Background of text in `$primaryColor`, such as tags and selected options. */
  $primaryBackground: '#E9EDFB',
  /** Background of text in `$primaryColorRed`. */
  $redBackground: '#FDEBF6',
  /** Background of text in `$vipColorDark`. */
  $goldBackground: '#FBF1DC',
  /** Overlay on images and pages, behind white text, icons and sheets. */
  $shade: 'rgba(0, 0, 0, 0.5)',
  /** Secondary text and lines on dark and coloured backgrounds. */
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

  // The kit's defaults for these are red.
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

/** Text styles by purpose: `createStyle({ name: { text: 'title', marginTop: 4 } })`. */
export const texts = {
  /** Flight times on a flight's own page. */
  display: { color: '$colorText', fontSize: 24, fontWeight: '600', lineHeight: 32 },
  /** The main value of a card, such as a time, an amount or a result. */
  figure: { color: '$colorText', fontSize: 20, fontWeight: '600', lineHeight: 28 },
  /** Title of a section or a sheet. */
  heading: { color: '$colorText', fontSize: 16, fontWeight: '600', lineHeight: 24 },
  /** A selected or typed value alone in its row, and the text of a short page. */
  large: { color: '$colorText', fontSize: 16, lineHeight: 24 },
  /** Title of a card or a row. */
  title: { color: '$colorText', fontSize: 14, fontWeight: '600', lineHeight: 20 },
  body: { color: '$colorText', fontSize: 14, lineHeight: 20 },
  /** A label next to its value, or an explanation. */
  quiet: { color: '$colorBtnText', fontSize: 14, lineHeight: 20 },
  small: { color: '$colorText', fontSize: 12, lineHeight: 18 },
  note: { color: '$colorBtnText', fontSize: 12, lineHeight: 18 },
  /** Unimportant text. */
  hint: { color: '$colorTextNote', fontSize: 12, lineHeight: 18 },
  /** For badges and tight spaces. */
  tiny: { color: '$colorBtnText', fontSize: 11, lineHeight: 16 },
  /** A link inside a text. */
  link: { color: '$primaryColor', fontSize: 14, lineHeight: 20 },
} as const satisfies Record<string, Themed>;

/** Keeps white text readable on light colours. */
export const whiteTextShadow = { textShadowColor: '$shade', textShadowRadius: 3 } as const satisfies Themed;

type TextName = keyof typeof texts;
type WithText = Themed & { text?: TextName; size?: TextName };
type Written<Styles> = {
  [Name in keyof Styles]: Styles[Name] extends { text: string }
    ? Omit<Styles[Name], 'text'> & { color: string; fontSize: number; lineHeight: number }
    : Styles[Name] extends { size: string }
      ? Omit<Styles[Name], 'size'> & { fontSize: number; lineHeight: number }
      : Styles[Name];
};

/** Expands `text` and `size`. Other properties of the style override them. */
function expand(style: { text?: TextName; size?: TextName } | string | number): object | string | number {
  if (typeof style !== 'object' || !(style.text || style.size)) return style;
  const { text, size, ...own } = style;
  const { fontSize, lineHeight } = texts[size ?? text ?? 'body'];
  return { ...(text && texts[text]), fontSize, lineHeight, ...own };
}

/**
 * Creates a style sheet. Values can be theme variables, and `text` applies a text style: `createStyle({ card: {
 * backgroundColor: '$white' }, name: { text: 'title' } })`. `size` applies only its font size and line height, without
 * colour and weight.
 */
export function createStyle<Styles extends Record<string, WithText | string | number>>(styles: Styles) {
  const expanded = Object.entries(styles).map(([name, style]) => [name, expand(style)]);
  return StyleSheetService.create(Object.fromEntries(expanded)) as Sheet<Written<Styles>>;
}

/** Flattens a style, a list of styles or a registered style to one object. */
export function getStyle<Style extends object>(style: Style | Style[] | undefined): Partial<Style> {
  return StyleSheet.flatten(style as never) ?? {};
}

interface SizeProps {
  width?: number;
  height?: number;
  size?: number;
  style?: object | object[];
}

/** Returns the size of a component: its own prop, else `size`, else its style, else the default. */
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

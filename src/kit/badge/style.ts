import { isWeb } from '../platform';
import { createKitStyle } from '../theme/create-kit-style';

export const dotColorMap = { red: '#DF3409', orange: '#FEAB00', blue: '#035BE3', green: '#34B37E' };

const mark = {
  position: 'absolute',
  borderWidth: 1,
  borderColor: '$badge_border_color',
  backgroundColor: '$badge_background_color',
} as const;

export const styleSheet = createKitStyle({
  // In a row, the count can be wider than the element.
  wrapper: { flexDirection: 'row' },
  dot: { ...mark, top: -4, right: -4, width: 8, height: 8, borderRadius: 4 },
  textDom: {
    ...mark,
    top: -5,
    right: 0,
    transform: [{ translateX: 10 }],
    alignItems: 'center',
    justifyContent: 'center',
    width: isWeb ? ('max-content' as 'auto') : 'auto',
    // The theme's height excludes the border.
    minWidth: '$badge_height + 2',
    minHeight: '$badge_height + 2',
    paddingHorizontal: 3,
    borderRadius: '$badge_border_radius',
  },
  domText: {
    color: '$color_text_base_inverse',
    fontSize: '$badge_font_size',
    lineHeight: '$badge_line_height',
    // Centres the digits vertically in browsers, whatever the font.
    ...(isWeb && { textBox: 'trim-both cap alphabetic' }),
  },
});

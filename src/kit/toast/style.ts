import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  centre: { alignItems: 'center', justifyContent: 'center' },
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: '$toast_min_width',
    maxWidth: '$toast_max_width',
    minHeight: '$toast_min_height',
    paddingHorizontal: 16,
    borderRadius: '$toast_border_radius',
    backgroundColor: 'rgba(0, 0, 0, .7)',
  },
  withText: { width: '100%', paddingVertical: 12 },
  withIcon: { paddingVertical: 16 },
  message: {
    width: '100%',
    color: '#ffffff',
    fontSize: '$toast_text_font_size',
    lineHeight: '$toast_text_line_height',
    textAlign: 'center',
  },
  belowIcon: { marginTop: '$toast_icon_gap' },
});

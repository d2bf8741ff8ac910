import { isWeb } from '../platform';
import { createKitStyle } from '../theme/create-kit-style';

const normalWrapper = {
  alignSelf: 'flex-start',
  justifyContent: 'center',
  minHeight: '$tag_normal_wrap_height',
  paddingHorizontal: '$tag_normal_wrap_padding_horizontal',
  borderRadius: '$tag_normal_wrap_border_radius',
  backgroundColor: '$tag_normal_wrap_bg_color',
} as const;

const normalText = {
  color: '$color_primary',
  fontSize: '$tag_normal_text_font_size',
  lineHeight: '$tag_normal_wrap_height',
  textAlign: 'center',
} as const;

export const styleSheet = createKitStyle({
  normalWrapper,
  normalText,
  capsuleWrapper: { ...normalWrapper, borderRadius: '$tag_normal_wrap_height' },
  capsuleText: normalText,
  subscriptWrapper: { position: 'relative' },
  subscriptText: {
    position: 'absolute',
    left: 6,
    top: isWeb ? 3 : 0,
    width: 28,
    color: '#FFFFFF',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
  },
  bannerWrapper: {
    justifyContent: 'center',
    minHeight: '$tag_banner_wrap_height',
    paddingHorizontal: '$tag_banner_wrap_padding_horizontal',
    backgroundColor: '$tag_banner_wrap_bg_color',
  },
  bannerText: {
    color: '$tag_banner_text_color',
    fontSize: '$tag_banner_text_font_size',
    lineHeight: '$tag_banner_wrap_height',
    textAlign: 'center',
  },
});

import { createKitStyle } from '../theme/create-kit-style';

const wrap = { alignItems: 'center', justifyContent: 'center' } as const;
const text = (fontSize: number) => ({ fontSize, textAlign: 'center' }) as const;

export const styleSheet = createKitStyle({
  avatarCircleWrap: { ...wrap, borderRadius: 36 },
  avatarSquareWrap: { ...wrap, borderRadius: 5 },

  xsSizeWrap: { width: '$avatar_size_xs', height: '$avatar_size_xs' },
  smSizeWrap: { width: '$avatar_size_sm', height: '$avatar_size_sm' },
  mdSizeWrap: { width: '$avatar_size_md', height: '$avatar_size_md' },
  lgSizeWrap: { width: '$avatar_size_lg', height: '$avatar_size_lg' },
  xlSizeWrap: { width: '$avatar_size_xl', height: '$avatar_size_xl' },

  xsSizeText: text(10),
  smSizeText: text(13),
  mdSizeText: text(19),
  lgSizeText: text(24),
  xlSizeText: text(28),

  xsSingleSizeText: text(16),
  smSingleSizeText: text(21),
  mdSingleSizeText: text(32),
  lgSingleSizeText: text(36),
  xlSingleSizeText: text(44),
});

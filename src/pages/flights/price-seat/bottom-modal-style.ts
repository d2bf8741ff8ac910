/*
 * Holds the sizes and styles that the seat price panel and its cards share. A card is either a
 * strip of `CLOSED_WIDTH` or as wide as `useOpenWidth` returns, and the card animates between
 * these two widths. The styles of the panel, the strip and the open card are kept together because
 * their heights and offsets depend on each other.
 */
import { useWindowDimensions } from 'react-native';
import { createStyle } from '@/utils/theme';

/**
 * Used both as the space between cards and in the open width. The two must agree, or an open card
 * and its two neighbours would no longer fit side by side.
 */
const GAP = 12;
/**
 * On a window 375 wide, the neighbours and gaps take 2 * (34 + 12) = 92, which leaves 283 for the
 * open card. From a width of 399 on, the limit of 307 applies.
 */
export const CLOSED_WIDTH = 34;
/** Returns the width of an open card. It leaves space for the cards on both sides. */
export const useOpenWidth = () => Math.min(307, useWindowDimensions().width - 2 * (CLOSED_WIDTH + GAP));

/**
 * `tag` and `smallTag` have a negative `top` and stick out above the card, so `card` itself must
 * not hide its overflow. Only the inner `clip` does.
 */
export const bottomModalStyle = createStyle({
  panel: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  cards: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center', gap: GAP },
  card: {
    height: 218,
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    backgroundColor: '$white',
  },

  strip: { flex: 1, alignItems: 'center', paddingTop: 20 },
  smallTag: {
    position: 'absolute',
    top: -9,
    alignSelf: 'center',
    minWidth: 30,
    paddingHorizontal: 2,
    borderRadius: '$radius_sm',
    backgroundColor: '$white',
  },
  smallPrice: { color: '$colorText', fontSize: 10, fontWeight: '600', lineHeight: 18, textAlign: 'center' },
  longPrice: { fontSize: 8 },

  // Keeps the content in place while the card widens.
  clip: { flex: 1, overflow: 'hidden' },
  open: { flex: 1 },
  facts: { flex: 1, flexDirection: 'row', gap: 8, paddingTop: 18, paddingHorizontal: 12 },
  rights: { flex: 1 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 21 },
  rightPicture: { width: 16, height: 16 },
  rightText: { text: 'note', flex: 1, lineHeight: 16 },

  tag: {
    position: 'absolute',
    top: -12,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '75%',
    height: 24,
    paddingHorizontal: 8,
    borderRadius: '$radius_sm',
    backgroundColor: '$white',
  },
  tagText: { text: 'small', flexShrink: 0, fontWeight: '600' },
  tagTitle: { flexShrink: 1 },
  tagLine: { width: 1, height: 12, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  left: {
    text: 'tiny',
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderTopRightRadius: '$radius_common',
    borderBottomLeftRadius: '$radius_common',
    color: '$primaryColorRed',
    backgroundColor: '$redBackground',
  },

  prices: { alignItems: 'flex-end' },
  price: { text: 'figure', color: '$primaryColorRed' },
  fee: { text: 'tiny' },
  rules: { flexDirection: 'row', marginTop: 2 },
  rulesText: { text: 'small', color: '$primaryColor' },
  freeMeal: { alignItems: 'flex-end' },
  freeMealTips: { size: 'small' },
  packages: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4, marginTop: 2 },

  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  total: { text: 'note', flex: 1 },
  sum: { text: 'heading', color: '$primaryColorRed' },
  continue: { minWidth: 88, height: 32 },
});

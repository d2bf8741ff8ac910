/*
 * Styles for the popover's bubble, its arrow and its menu rows. The arrow is a small square turned
 * by 45 degrees, and its size and offsets come from the same constant that `place` uses to aim it
 * at the anchor.
 */
import { StyleSheet } from 'react-native';
import { createKitStyle } from '../theme/create-kit-style';
import { POPOVER_TRIANGLE_WIDTH } from './place';

/**
 * `top`, `bottom`, `left` and `right` name the side on which the bubble lies, so each puts the
 * arrow on the opposite edge. The offset of -4 is half of the 8 wide square, which leaves its
 * other half hidden against the bubble.
 */
export const styleSheet = createKitStyle({
  bubble: { position: 'absolute', maxHeight: '80%', borderRadius: 4, backgroundColor: '#FFFFFF' },
  triangleStyle: {
    position: 'absolute',
    width: 2 * POPOVER_TRIANGLE_WIDTH,
    height: 2 * POPOVER_TRIANGLE_WIDTH,
    borderRadius: 1,
    backgroundColor: '#FFFFFF',
    transform: [{ rotate: '45deg' }],
  },
  top: { bottom: -POPOVER_TRIANGLE_WIDTH },
  bottom: { top: -POPOVER_TRIANGLE_WIDTH },
  left: { right: -POPOVER_TRIANGLE_WIDTH },
  right: { left: -POPOVER_TRIANGLE_WIDTH },
  popoverItem: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 12,
  },
  itemPressed: { backgroundColor: '#f0f0f0' },
  itemText: { flexShrink: 1, color: '$color_text_paragraph', fontSize: '$font_size_base' },
  marginRightStyle: { marginRight: 12 },
  redDotStyle: { width: 6, height: 6, marginLeft: 2, borderRadius: 3, backgroundColor: '#df3409' },
  iconDot: { position: 'absolute', top: -2, right: -2 },
  thinLineStyle: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '#e5e5e5',
  },
});

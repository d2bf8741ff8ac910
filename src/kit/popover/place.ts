export type Placement =
  'top' | 'top-left' | 'top-right' | 'bottom' | 'bottom-left' | 'bottom-right' | 'left' | 'right';

interface Size {
  width: number;
  height: number;
}
interface Box extends Size {
  x: number;
  y: number;
}

/** Half the width of the arrow. */
export const POPOVER_TRIANGLE_WIDTH = 4;
const GAP = POPOVER_TRIANGLE_WIDTH + 8;

const opposite = {
  top: 'bottom',
  bottom: 'top',
  left: 'right',
  right: 'left',
} as const;
type Side = keyof typeof opposite;

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/**
 * Returns the position of a popover next to its anchor. Uses the opposite side if only that one has enough space, and
 * never exceeds the left or right edge. The arrow points at the anchor's centre.
 */
export function place(wanted: Placement, anchor: Box, bubble: Size, area: Size) {
  const [wantedSide, end] = wanted.split('-') as [Side, string?];
  const room = {
    top: anchor.y,
    bottom: area.height - anchor.y - anchor.height,
    left: anchor.x,
    right: area.width - anchor.x - anchor.width,
  };
  const need = GAP + (wantedSide === 'left' || wantedSide === 'right' ? bubble.width : bubble.height);
  const turned = room[wantedSide] < need && room[opposite[wantedSide]] >= need;
  const side = turned ? opposite[wantedSide] : wantedSide;

  const centre = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  if (side === 'left' || side === 'right') {
    const top = centre.y - bubble.height / 2;
    const left = side === 'left' ? anchor.x - bubble.width - GAP : anchor.x + anchor.width + GAP;
    return { side, top, left, triangle: bubble.height / 2 - POPOVER_TRIANGLE_WIDTH };
  }
  // Below the anchor, the popover is slightly wider than the anchor's edge.
  const overhang = side === 'bottom' ? 8 : 0;
  const leftByEnd: Record<string, number> = {
    left: anchor.x - overhang,
    right: anchor.x + anchor.width - bubble.width + overhang,
  };
  const left = between(
    8,
    leftByEnd[end ?? ''] ?? centre.x - bubble.width / 2,
    Math.max(8, area.width - bubble.width - 8),
  );
  return {
    side,
    top: side === 'top' ? anchor.y - bubble.height - GAP : anchor.y + anchor.height + GAP,
    left,
    triangle: between(8, centre.x - left - POPOVER_TRIANGLE_WIDTH, bubble.width - 16),
  };
}

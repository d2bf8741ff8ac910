export const BALLOON_SIZE = 50;
const HALF = BALLOON_SIZE / 2;
/** Left free under a balloon that comes to rest at the bottom. */
const REST_GAP = 10;

interface Point {
  x: number;
  y: number;
}
interface Area {
  width: number;
  height: number;
  /** The room to keep free at the top and at the bottom. */
  top: number;
  bottom: number;
}

/** The balloon's corner while the finger drags it. */
export const dragged = ({ x, y }: Point, { height, top, bottom }: Area): Point => ({
  x: x - HALF,
  y: Math.max(top, Math.min(y - HALF, height - bottom)),
});

/** Its corner once the finger has let go: at the nearer side of the screen. */
export function released(finger: Point, area: Area): Point {
  const lowest = area.height - area.bottom;
  return {
    x: finger.x < area.width / 2 ? 0 : area.width - BALLOON_SIZE,
    y: finger.y - HALF > lowest ? lowest - REST_GAP : dragged(finger, area).y,
  };
}

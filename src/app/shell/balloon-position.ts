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

const lowestIn = ({ height, bottom }: Area) => height - bottom - BALLOON_SIZE;

/** The balloon's upper left corner while the finger drags it. */
export const dragged = ({ x, y }: Point, area: Area): Point => ({
  x: x - HALF,
  y: Math.max(area.top, Math.min(y - HALF, lowestIn(area))),
});

/** The same once the finger has let go: the balloon stays at the nearer side of the screen. */
export function released(finger: Point, area: Area): Point {
  const lowest = lowestIn(area);
  return {
    x: finger.x < area.width / 2 ? 0 : area.width - BALLOON_SIZE,
    y: finger.y - HALF > lowest ? lowest - REST_GAP : dragged(finger, area).y,
  };
}

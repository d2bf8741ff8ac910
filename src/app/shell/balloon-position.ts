export const BALLOON_SIZE = 50;
const HALF = BALLOON_SIZE / 2;
/** Bottom margin of the docked balloon. */
const REST_GAP = 10;

interface Point {
  x: number;
  y: number;
}
interface Area {
  width: number;
  height: number;
  /** Insets in which the balloon must not rest. */
  top: number;
  bottom: number;
}

const lowestIn = ({ height, bottom }: Area) => height - bottom - BALLOON_SIZE;

/** Returns the balloon's top left corner while it is dragged. */
export const dragged = ({ x, y }: Point, area: Area): Point => ({
  x: x - HALF,
  y: Math.max(area.top, Math.min(y - HALF, lowestIn(area))),
});

/** Returns its top left corner after the release: it docks to the nearer side of the screen. */
export function released(finger: Point, area: Area): Point {
  const lowest = lowestIn(area);
  return {
    x: finger.x < area.width / 2 ? 0 : area.width - BALLOON_SIZE,
    y: finger.y - HALF > lowest ? lowest - REST_GAP : dragged(finger, area).y,
  };
}

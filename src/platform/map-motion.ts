import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type NativeTouchEvent } from 'react-native';
import type { Point } from './map-streets';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The map's centre and zoom level. */
export interface Position extends Point {
  zoom: number;
}

/** Size of the world, in blocks of the drawn city. */
const BLOCKS = 2 ** 18;
/** Returns the size of a block in pixels. */
export const scaleAt = (zoom: number) => 2 ** (zoom - 10);

export function toPoint({ latitude, longitude }: Coordinate): Point {
  const height = Math.atanh(Math.sin((latitude * Math.PI) / 180));
  return { x: (0.5 + longitude / 360) * BLOCKS, y: (0.5 - height / (2 * Math.PI)) * BLOCKS };
}
export function toCoordinate({ x, y }: Point): Coordinate {
  const height = (0.5 - y / BLOCKS) * 2 * Math.PI;
  return { latitude: (Math.atan(Math.sinh(height)) * 180) / Math.PI, longitude: (x / BLOCKS - 0.5) * 360 };
}

const MIN_ZOOM = 10;
const MAX_ZOOM = 18;
const clampZoom = (zoom: number) => Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, zoom));

/** Shorter movements count as a press, in pixels. */
const MIN_DRAG = 3;
/** Duration of the movement after a fling, in milliseconds. */
const FLING_DURATION = 600;
/** If the finger rests longer than this before the release, it is no fling. In milliseconds. */
const MAX_REST = 60;

/** Returns the centre of the touches and their distance from each other. */
function readTouches(touches: NativeTouchEvent[]) {
  const [first, second = first] = touches;
  if (!first || !second) return undefined;
  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}
type Touches = NonNullable<ReturnType<typeof readTouches>>;

/**
 * Handles dragging, flinging and pinching of a map. `onRest` is called with the new position when the map stops moving.
 */
export function useMapMotion(first: Position, onRest: (position: Position) => void) {
  const [position, setPosition] = useState(first);
  const latest = useRef(position);
  const rested = useRef(position);
  const glide = useRef<Animated.CompositeAnimation>(undefined);
  const gesture = useRef<{ touches: Touches; position: Position }>(undefined);
  const last = useRef({ x: 0, y: 0, time: 0, speed: { x: 0, y: 0 } });
  useEffect(() => () => glide.current?.stop(), []);

  function show(next: Position) {
    latest.current = next;
    setPosition(next);
  }

  /** Moves to a point without an animation. Doesn't call `onRest`. */
  function jumpTo(point: Point) {
    glide.current?.stop();
    show({ ...latest.current, ...point });
    rested.current = latest.current;
  }

  /** Animates to a position and then calls `onRest`. */
  function glideTo(to: Partial<Position>, duration = 300) {
    glide.current?.stop();
    const from = latest.current;
    const end = { ...from, ...to };
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) =>
      show({
        x: from.x + (end.x - from.x) * value,
        y: from.y + (end.y - from.y) * value,
        zoom: from.zoom + (end.zoom - from.zoom) * value,
      }),
    );
    glide.current = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    glide.current.start(({ finished }) => {
      if (!finished) return;
      rested.current = latest.current;
      onRest(latest.current);
    });
  }

  function startGesture(touches?: Touches) {
    glide.current?.stop();
    gesture.current = touches && { touches, position: latest.current };
  }
  function drag({ nativeEvent }: GestureResponderEvent) {
    const { timestamp } = nativeEvent;
    const touches = readTouches(nativeEvent.touches);
    if (!touches || !gesture.current) return;
    if (touches.fingers !== gesture.current.touches.fingers) return startGesture(touches);
    const { touches: start, position: from } = gesture.current;
    const zoom = clampZoom(from.zoom + Math.log2(touches.spread / start.spread));
    const scale = scaleAt(zoom);
    show({ x: from.x - (touches.x - start.x) / scale, y: from.y - (touches.y - start.y) / scale, zoom });

    const elapsed = Math.max(1, timestamp - last.current.time);
    const speed = { x: (touches.x - last.current.x) / elapsed, y: (touches.y - last.current.y) / elapsed };
    last.current = { x: touches.x, y: touches.y, time: timestamp, speed };
  }
  function release({ nativeEvent: { timestamp } }: GestureResponderEvent) {
    if (latest.current === rested.current) return;
    const { speed, time } = last.current;
    const { x, y, zoom } = latest.current;
    const isFling = timestamp - time < MAX_REST && gesture.current?.touches.fingers === 1;
    // A third of the duration matches the initial speed of the cubic easing.
    const distance = isFling ? FLING_DURATION / 3 / scaleAt(zoom) : 0;
    glideTo(
      { x: x - speed.x * distance, y: y - speed.y * distance, zoom: Math.round(zoom) },
      isFling ? FLING_DURATION : 150,
    );
  }

  const zoomBy = (levels: number) => glideTo({ zoom: clampZoom(Math.round(latest.current.zoom) + levels) });

  return {
    position,
    jumpTo,
    glideTo,
    zoomBy,
    /** Props for the view that is dragged. */
    handlers: {
      // Doesn't claim the touch yet, so that places on the map can be pressed.
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        startGesture(readTouches(nativeEvent.touches));
        return false;
      },
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        const touches = readTouches(nativeEvent.touches);
        const start = gesture.current?.touches;
        return !!touches && !!start && Math.hypot(touches.x - start.x, touches.y - start.y) > MIN_DRAG;
      },
      onResponderTerminationRequest: () => false,
      onResponderMove: drag,
      onResponderRelease: release,
      onResponderTerminate: release,
      /** Mouse wheel in a browser. Ignores events during the animation, so that it zooms one level at a time. */
      onWheel({ deltaY }: { deltaY: number }) {
        if (Number.isInteger(latest.current.zoom)) zoomBy(deltaY < 0 ? 1 : -1);
      },
    },
  };
}

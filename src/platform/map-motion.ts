import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type NativeTouchEvent } from 'react-native';
import type { Point } from './map-streets';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What lies in the middle of the map, and how near it is. */
export interface Position extends Point {
  zoom: number;
}

const BLOCKS = 2 ** 18;
/** Pixels for one block. */
export const scaleAt = (zoom: number) => 2 ** (zoom - 10);

export function toPoint({ latitude, longitude }: Coordinate): Point {
  const height = Math.atanh(Math.sin((latitude * Math.PI) / 180));
  return { x: (0.5 + longitude / 360) * BLOCKS, y: (0.5 - height / (2 * Math.PI)) * BLOCKS };
}
export function toCoordinate({ x, y }: Point): Coordinate {
  const height = (0.5 - y / BLOCKS) * 2 * Math.PI;
  return { latitude: (Math.atan(Math.sinh(height)) * 180) / Math.PI, longitude: (x / BLOCKS - 0.5) * 360 };
}

const FARTHEST = 10;
const NEAREST = 18;
const withinReach = (zoom: number) => Math.min(NEAREST, Math.max(FARTHEST, zoom));

/** A finger is never quite still: shorter ways are a press. */
const SHORTEST_DRAG = 3;
/** Milliseconds that a map goes on after a finger has thrown it. */
const THROW = 600;
/** A finger that has rested for so many milliseconds throws nothing. */
const REST = 60;

/** Where the fingers are, and how far apart. */
function read(touches: NativeTouchEvent[]) {
  const [first, second = first] = touches;
  if (!first || !second) return undefined;
  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}
type Hand = NonNullable<ReturnType<typeof read>>;

/**
 * The map's position, which one finger drags and throws and two fingers zoom. `onRest` is told each position at
 * which the user leaves the map.
 */
export function useMapMotion(first: Position, onRest: (position: Position) => void) {
  const [position, setPosition] = useState(first);
  const latest = useRef(position);
  const rested = useRef(position);
  const glide = useRef<Animated.CompositeAnimation>(undefined);
  const grip = useRef<{ hand: Hand; position: Position }>(undefined);
  const last = useRef({ x: 0, y: 0, time: 0, speed: { x: 0, y: 0 } });
  useEffect(() => () => glide.current?.stop(), []);

  function show(next: Position) {
    latest.current = next;
    setPosition(next);
  }

  /** Shows the place at once, without the user. */
  function jumpTo(point: Point) {
    glide.current?.stop();
    show({ ...latest.current, ...point });
    rested.current = latest.current;
  }

  /** Moves there and comes to rest. */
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

  function take(hand?: Hand) {
    glide.current?.stop();
    grip.current = hand && { hand, position: latest.current };
  }
  function drag({ nativeEvent: { touches, timestamp } }: GestureResponderEvent) {
    const hand = read(touches);
    if (!hand || !grip.current) return;
    if (hand.fingers !== grip.current.hand.fingers) return take(hand);
    const { hand: start, position: from } = grip.current;
    const zoom = withinReach(from.zoom + Math.log2(hand.spread / start.spread));
    const scale = scaleAt(zoom);
    show({ x: from.x - (hand.x - start.x) / scale, y: from.y - (hand.y - start.y) / scale, zoom });

    const pause = Math.max(1, timestamp - last.current.time);
    const speed = { x: (hand.x - last.current.x) / pause, y: (hand.y - last.current.y) / pause };
    last.current = { x: hand.x, y: hand.y, time: timestamp, speed };
  }
  function release({ nativeEvent: { timestamp } }: GestureResponderEvent) {
    if (latest.current === rested.current) return;
    const { speed, time } = last.current;
    const { x, y, zoom } = latest.current;
    const isThrown = timestamp - time < REST && grip.current?.hand.fingers === 1;
    // The way on which a thing slows down evenly from this speed.
    const way = isThrown ? THROW / 3 / scaleAt(zoom) : 0;
    glideTo({ x: x - speed.x * way, y: y - speed.y * way, zoom: Math.round(zoom) }, isThrown ? THROW : 150);
  }

  const zoomBy = (levels: number) => glideTo({ zoom: withinReach(Math.round(latest.current.zoom) + levels) });

  return {
    position,
    jumpTo,
    glideTo,
    zoomBy,
    /** For the view that is dragged. */
    handlers: {
      // A place on the map may be pressed, until the finger moves.
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        take(read(nativeEvent.touches));
        return false;
      },
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        const hand = read(nativeEvent.touches);
        const start = grip.current?.hand;
        return !!hand && !!start && Math.hypot(hand.x - start.x, hand.y - start.y) > SHORTEST_DRAG;
      },
      onResponderTerminationRequest: () => false,
      onResponderMove: drag,
      onResponderRelease: release,
      onResponderTerminate: release,
      /** Of a browser's mouse, which turns faster than the map zooms: one level at a time. */
      onWheel({ deltaY }: { deltaY: number }) {
        if (Number.isInteger(latest.current.zoom)) zoomBy(deltaY < 0 ? 1 : -1);
      },
    },
  };
}

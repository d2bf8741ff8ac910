import { useEffect, useLayoutEffect, useRef } from 'react';
import { interceptBack } from '@/platform/back';

interface Layer {
  onBack: () => void;
  isOut: boolean;
  isLeaving: boolean;
  /** When Back was last for it. It may take a moment to go. */
  pressedAt: number;
}

/** A second press in this time belongs to a double one. */
const DOUBLE_PRESS = 250;

/** In the order in which they opened. */
const layers: Layer[] = [];
let release = () => {};

/** A press is for the uppermost layer. The second one of a double press doesn't get through to the screen. */
function findAction() {
  const shown = layers.filter(({ isOut }) => !isOut);
  const isDouble = ({ pressedAt }: Layer) => Date.now() - pressedAt < DOUBLE_PRESS;
  const top = shown.findLast(({ isLeaving }) => !isLeaving);
  if (top ? isDouble(top) : shown.some(isDouble)) return () => {};
  return (
    top &&
    (() => {
      top.pressedAt = Date.now();
      top.onBack();
    })
  );
}

interface BackOptions {
  /** It is on its way out, and does nothing any more. */
  isLeaving?: boolean;
  /** Another screen hides it. */
  isOut?: boolean;
}

/**
 * What the phone's Back key, the browser's Back button and the escape key do while this lies on top. Without a
 * function they pass to what lies below.
 */
export function useBack(onBack?: () => void, { isLeaving = false, isOut = false }: BackOptions = {}) {
  const layer = useRef<Layer>({ onBack: () => {}, isLeaving, isOut, pressedAt: 0 });
  useLayoutEffect(() => {
    Object.assign(layer.current, { onBack, isLeaving, isOut });
  });
  const takesBack = !!onBack;
  useEffect(() => {
    if (!takesBack) return;
    const { current } = layer;
    // Anew with the first layer, and so before the screens, which ask for the key when they are first drawn.
    if (layers.push(current) === 1) release = interceptBack(findAction);
    return () => {
      layers.splice(layers.indexOf(current), 1);
      if (layers.length === 0) release();
    };
  }, [takesBack]);
}

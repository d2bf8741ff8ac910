import { useEffect, useLayoutEffect, useRef } from 'react';
import { interceptBack } from '@/platform/back';

interface Layer {
  onBack: () => void;
  isHidden: boolean;
  isLeaving: boolean;
  /** Time of the last press that this layer handled. */
  pressedAt: number;
}

/** Maximum time between two presses that count as one, in milliseconds. */
const DOUBLE_PRESS = 250;

/** In the order of opening. */
const layers: Layer[] = [];
let release = () => {};

/**
 * Returns the handler of the top layer. Ignores the second press of a double press, which would otherwise close the
 * screen.
 */
function findAction() {
  const shown = layers.filter(({ isHidden }) => !isHidden);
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
  /** The exit animation is running. */
  isLeaving?: boolean;
  /** Another screen covers it. */
  isHidden?: boolean;
}

/**
 * Handles the phone's back button, the browser's Back and the escape key while this layer is on top. Without `onBack`
 * they go to the layer below.
 */
export function useBack(onBack?: () => void, { isLeaving = false, isHidden = false }: BackOptions = {}) {
  const layer = useRef<Layer>({ onBack: () => {}, isLeaving, isHidden, pressedAt: 0 });
  useLayoutEffect(() => {
    Object.assign(layer.current, { onBack, isLeaving, isHidden });
  });
  const takesBack = !!onBack;
  useEffect(() => {
    if (!takesBack) return;
    const { current } = layer;
    // Registered again with each first layer, so that it comes before the handlers of the screens.
    if (layers.push(current) === 1) release = interceptBack(findAction);
    return () => {
      layers.splice(layers.indexOf(current), 1);
      if (layers.length === 0) release();
    };
  }, [takesBack]);
}

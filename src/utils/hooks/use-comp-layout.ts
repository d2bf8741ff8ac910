import { type RefObject, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';

/**
 * Measures a view once, when its screen opens: in its parent (`x`, `y`) and on the screen (`pageX`, `pageY`). All
 * values are 0 until then.
 *
 *     const bar = useRef<View>(null);
 *     const { location } = useCompLayout(bar);
 *     const panelTop = location.pageY + location.height;
 */
export function useCompLayout(view: RefObject<View | null>) {
  const [location, setLocation] = useState({ x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 });
  useLayoutEffect(() => {
    view.current?.measure((x, y, width, height, pageX, pageY) =>
      setLocation({ x, y, width, height, pageX, pageY }),
    );
  }, [view]);
  return { location };
}

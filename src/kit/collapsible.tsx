import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';

/** Animates its height when its content appears or disappears, so that the content below doesn't jump. */
export function Collapsible({ children }: { children?: ReactNode }) {
  const open = Boolean(children);
  const [height] = useState(() => new Animated.Value(0));
  const [fullHeight, setFullHeight] = useState(0);
  const [gone, setGone] = useState(!open);
  if (open && gone) setGone(false);
  const lastContent = useRef(children);
  if (open) lastContent.current = children;

  useEffect(() => {
    const animation = Animated.timing(height, {
      toValue: open ? fullHeight : 0,
      duration: 160,
      useNativeDriver: false,
    });
    animation.start(({ finished }) => finished && !open && setGone(true));
    return () => animation.stop();
  }, [height, open, fullHeight]);

  if (gone) return null;
  const measure = (event: LayoutChangeEvent) => setFullHeight(event.nativeEvent.layout.height);
  return (
    <Animated.View aria-hidden={!open} style={{ height, overflow: 'hidden' }}>
      <View onLayout={measure} style={{ position: 'absolute', left: 0, right: 0 }}>
        {lastContent.current}
      </View>
    </Animated.View>
  );
}

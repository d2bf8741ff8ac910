import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { usePersistFn } from '@/platform/use-persist-fn';
import { adjustable } from '../adjustable';
import { isWeb } from '../platform';
import { type Size, SNAP_TIMING, ZoomPicture } from './zoom-picture';

const GAP = 16;

export interface ZoomPicturesProps {
  pictures: { url: string; label: string }[];
  index: number;
  onChange: (index: number) => void;
  onPress?: () => void;
  onLongPress?: (url: string) => void;
}

export function ZoomPictures({ pictures, index, onChange, onPress, onLongPress }: ZoomPicturesProps) {
  const [area, setArea] = useState<Size>(useWindowDimensions());
  const [current, setCurrent] = useState(index);
  const step = area.width + GAP;
  const track = useSharedValue(-index * step);
  const trackStyle = useAnimatedStyle(() => ({ transform: [{ translateX: track.value }] }));

  const jump = usePersistFn(() => track.set(-current * step));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the window was turned
  useEffect(() => jump(), [step]);

  const turn = (by: number) => {
    const next = clamp(current + by, 0, pictures.length - 1);
    if (next === current) return;
    track.set(withTiming(-next * step, SNAP_TIMING));
    setCurrent(next);
    onChange(next);
  };
  const turnByKey = usePersistFn((event: KeyboardEvent) => {
    if (event.key === 'ArrowLeft') turn(-1);
    if (event.key === 'ArrowRight') turn(1);
  });
  useEffect(() => {
    if (!isWeb) return;
    const listener = (event: KeyboardEvent) => turnByKey(event);
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, []);

  return (
    <GestureHandlerRootView
      onLayout={event => setArea(event.nativeEvent.layout)}
      {...(isWeb ? {} : adjustable({ text: `${current + 1} / ${pictures.length}`, onStep: turn }))}
      accessibilityLabel={pictures[current]?.label}
      style={styles.fill}
    >
      <Animated.View style={[styles.fill, trackStyle]}>
        {pictures.map(({ url, label }, place) =>
          Math.abs(place - current) > 1 ? null : (
            <View key={place} style={[styles.page, { left: place * step, width: area.width }]}>
              <ZoomPicture
                url={url}
                label={label}
                area={area}
                track={track}
                rest={-place * step}
                step={step}
                isCurrent={place === current}
                isFirst={place === 0}
                isLast={place === pictures.length - 1}
                onTurn={turn}
                onPress={() => onPress?.()}
                onLongPress={() => onLongPress?.(url)}
              />
            </View>
          ),
        )}
      </Animated.View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
});

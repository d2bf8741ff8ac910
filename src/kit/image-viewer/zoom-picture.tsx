import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/platform/use-persist-fn';
import { Icon } from '../icon/icon';

const MAX_ZOOM = 4;
const DOUBLE_TAP_ZOOM = 2.5;
/** Pictures are rendered at this scale, so that they stay sharp when zoomed. */
const RENDER_SCALE = 2;
export const SNAP_TIMING = { duration: 220 };

export interface Size {
  width: number;
  height: number;
}

interface ZoomPictureProps {
  url: string;
  label: string;
  area: Size;
  /** Horizontal offset of all pictures, and its value when this one is centred. */
  track: SharedValue<number>;
  rest: number;
  step: number;
  isCurrent: boolean;
  isFirst: boolean;
  isLast: boolean;
  onTurn: (by: number) => void;
  onPress: () => void;
  onLongPress: () => void;
}

/** One picture of the viewer. Swiping past its edge shows the next one. */
export function ZoomPicture({
  url,
  label,
  area,
  track,
  rest,
  step,
  isCurrent,
  isFirst,
  isLast,
  onTurn,
  onPress,
  onLongPress,
}: ZoomPictureProps) {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const { width, height } = area;
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const pictureSize = useSharedValue({ width, height });

  /** Returns how far the picture can move from the centre before its edge becomes visible. */
  const getMaxOffset = (zoom: number) => {
    'worklet';
    const picture = pictureSize.value;
    const factor = zoom * Math.min(width / picture.width, height / picture.height);
    return {
      x: Math.max(0, (picture.width * factor - width) / 2),
      y: Math.max(0, (picture.height * factor - height) / 2),
    };
  };
  const zoomTo = (zoom: number, atX = 0, atY = 0) => {
    'worklet';
    const maxOffset = getMaxOffset(zoom);
    scale.value = withTiming(zoom, SNAP_TIMING);
    x.value = withTiming(clamp(atX, -maxOffset.x, maxOffset.x), SNAP_TIMING);
    y.value = withTiming(clamp(atY, -maxOffset.y, maxOffset.y), SNAP_TIMING);
  };
  const resetZoom = usePersistFn(() => zoomTo(1));
  useEffect(() => {
    if (!isCurrent) resetZoom();
  }, [isCurrent]);

  const pan = Gesture.Pan()
    .withTestId(`pan ${url}`)
    .onChange(event => {
      const maxOffset = getMaxOffset(scale.value);
      y.value = clamp(y.value + event.changeY, -maxOffset.y, maxOffset.y);
      // First move the track back to its position, then the picture up to its edge, then the track again.
      const trackOffset = track.value - rest;
      const back =
        trackOffset > 0 ? clamp(event.changeX, -trackOffset, 0) : clamp(event.changeX, 0, -trackOffset);
      const wanted = x.value + event.changeX - back;
      x.value = clamp(wanted, -maxOffset.x, maxOffset.x);
      const pastEdge = event.numberOfPointers > 1 ? 0 : wanted - x.value;
      const atEnd = pastEdge > 0 ? isFirst : isLast;
      track.value += back + (atEnd ? pastEdge / 3 : pastEdge);
    })
    .onEnd(event => {
      const trackOffset = track.value - rest;
      const isFlick = Math.abs(event.velocityX) > 500 && event.velocityX * trackOffset > 0;
      const shouldTurn = isFlick || Math.abs(trackOffset) > width / 3;
      const by = shouldTurn && !(trackOffset > 0 ? isFirst : isLast) ? -Math.sign(trackOffset) : 0;
      track.value = withTiming(rest - by * step, SNAP_TIMING);
      if (by !== 0) {
        scheduleOnRN(onTurn, by);
      } else if (scale.value > 1) {
        const maxOffset = getMaxOffset(scale.value);
        x.value = withDecay({ velocity: event.velocityX, clamp: [-maxOffset.x, maxOffset.x] });
        y.value = withDecay({ velocity: event.velocityY, clamp: [-maxOffset.y, maxOffset.y] });
      }
    });

  const pinch = Gesture.Pinch()
    .onChange(event => {
      const zoom = clamp(scale.value * event.scaleChange, 0.7, MAX_ZOOM);
      const growth = zoom / scale.value;
      // The point between the fingers stays in place.
      const focusX = event.focalX - width / 2;
      const focusY = event.focalY - height / 2;
      x.value = focusX - (focusX - x.value) * growth;
      y.value = focusY - (focusY - y.value) * growth;
      scale.value = zoom;
    })
    .onEnd(() => zoomTo(Math.max(1, scale.value), x.value, y.value));

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(event => {
      if (scale.value > 1) zoomTo(1);
      else
        zoomTo(
          DOUBLE_TAP_ZOOM,
          (width / 2 - event.x) * DOUBLE_TAP_ZOOM,
          (height / 2 - event.y) * DOUBLE_TAP_ZOOM,
        );
    });
  const tap = Gesture.Tap()
    .withTestId(`tap ${url}`)
    .onEnd(() => scheduleOnRN(onPress));
  const longPress = Gesture.LongPress().onStart(() => scheduleOnRN(onLongPress));
  const gesture = Gesture.Race(
    Gesture.Simultaneous(pinch, pan),
    longPress,
    Gesture.Exclusive(doubleTap, tap),
  );

  const pictureStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value / RENDER_SCALE }],
  }));
  const renderSize = { width: width * RENDER_SCALE, height: height * RENDER_SCALE };
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={styles.area}>
        {/* Prevents the browser's drag and drop. */}
        <Animated.View style={[renderSize, pictureStyle, styles.untouched]}>
          <Image
            source={url}
            contentFit="contain"
            accessibilityLabel={label}
            onLoad={({ source }) => {
              pictureSize.set({ width: source.width, height: source.height });
              setStatus('loaded');
            }}
            onError={() => setStatus('failed')}
            style={renderSize}
          />
        </Animated.View>
        {status === 'loading' ? <ActivityIndicator color="#fff" style={styles.status} /> : null}
        {status === 'failed' ? <Icon name="picture" size={64} color="#666" style={styles.status} /> : null}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  untouched: { pointerEvents: 'none' },
  status: { position: 'absolute' },
});

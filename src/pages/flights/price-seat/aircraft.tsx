import { type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type ScrollView as NativeScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { inert } from '@/kit/inert';
import { isNative } from '@/kit/platform';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/** The screen width that the aircraft is designed for. Its cabins fill this width. */
const DESIGN_WIDTH = 375;
const MAX_WIDTH = 480;
/** Returns the length of one point of the design. */
const useUnit = () => Math.min(useWindowDimensions().width, MAX_WIDTH) / DESIGN_WIDTH;

/** Returns the distance from the aircraft's nose to its cabins. */
export const useCabinsTop = () => 320 * useUnit();

/** Scale at which the whole aircraft fits on the screen. */
const OVERVIEW_SCALE = 0.2735;

interface AircraftProps {
  /** False shows the whole aircraft, which can't be pressed. */
  isZoomed: boolean;
  /** Height of the scrolled content. */
  height: number;
  scrollRef: Ref<NativeScrollView>;
  onScroll: (y: number) => void;
  /** Called when the user drags the aircraft. */
  onDrag: () => void;
  /** Called for a press outside all buttons and seats. */
  onPress: () => void;
  /** Shown beside the cabins while the aircraft is small. */
  labels: ReactNode;
  /** The cabins. */
  children: ReactNode;
}

/** An aircraft from above, with its cabins. */
export function Aircraft({
  isZoomed,
  height,
  scrollRef,
  onScroll,
  onDrag,
  onPress,
  labels,
  children,
}: AircraftProps) {
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const unit = useUnit();
  const cabinsTop = useCabinsTop();
  const picture = { width: 2117 * unit, height: 3050 * unit };
  const column = { left: 871 * unit, width: DESIGN_WIDTH * unit };
  const [zoom] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isZoomed) return;
    const animation = Animated.timing(zoom, {
      toValue: 1,
      duration: 1000,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: isNative,
    });
    animation.start();
    return () => animation.stop();
  }, [zoom, isZoomed]);

  const between = (small: number, large: number) =>
    zoom.interpolate({ inputRange: [0, 1], outputRange: [small, large] });
  const transform = [
    { translateX: between(0, (window.width - column.width) / 2 - column.left) },
    { translateY: top },
    { scale: between(OVERVIEW_SCALE, 1) },
  ];
  return (
    <ScrollView
      ref={scrollRef}
      scrollEnabled={isZoomed}
      scrollEventThrottle={100}
      onScroll={event => onScroll(event.nativeEvent.contentOffset.y)}
    >
      <View {...inert(!isZoomed)} onTouchMove={onDrag}>
        <PressArea
          role="none"
          accessible={false}
          focusable={false}
          dims={false}
          onPress={onPress}
          style={[styles.sky, { height: Math.max(height, window.height) }]}
        >
          <Animated.View style={[styles.aircraft, picture, { transform }]}>
            <PureImage source={require('@/images/seat/aircraft.png')} style={[styles.picture, picture]} />
            <View
              style={[
                styles.hull,
                {
                  top: cabinsTop - 1,
                  left: column.left + 3.5 * unit,
                  width: 368 * unit,
                  height: 2000 * unit,
                  borderLeftWidth: 5 * unit,
                  borderRightWidth: 5 * unit,
                },
              ]}
            />
            <PureImage
              source={require('@/images/seat/cockpit.png')}
              style={[styles.cockpit, column, { height: cabinsTop }]}
            />
            <View style={[styles.labels, { top: cabinsTop, width: column.left }]}>{labels}</View>
            <View style={[styles.cabins, column, { top: cabinsTop, paddingHorizontal: 18 * unit }]}>
              {children}
            </View>
          </Animated.View>
        </PressArea>
      </View>
    </ScrollView>
  );
}

const styles = createStyle({
  sky: { overflow: 'hidden', cursor: 'auto' },
  aircraft: { position: 'absolute', top: 0, left: 0, transformOrigin: 'top left' },
  picture: { position: 'absolute' },
  // Sharp at full size, unlike the large picture.
  cockpit: { position: 'absolute', top: 0 },
  hull: {
    position: 'absolute',
    borderColor: '#B9C6E4',
    backgroundColor: '#FDFEFF',
  },
  cabins: { position: 'absolute' },
  labels: { position: 'absolute', left: 0 },
});

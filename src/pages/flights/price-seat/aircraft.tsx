import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { Animated, Easing, type ScrollView as NativeScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { outOfReach } from '@/kit/out-of-reach';
import { isNative } from '@/kit/platform';
import { PressArea } from '@/kit/press-area';
import { deviceHeight, deviceWidth } from '@/utils/constants/screen';
import { createStyle } from '@/utils/theme';

/** The aircraft is drawn for a screen of this width, which its cabins fill. */
const DESIGN_WIDTH = 375;
const WIDEST = 480;
const k = Math.min(deviceWidth, WIDEST) / DESIGN_WIDTH;

const PICTURE = { width: 2117 * k, height: 3050 * k };
const COLUMN = { left: 871 * k, width: DESIGN_WIDTH * k };
/** How far below the aircraft's nose its cabins begin. */
export const CABINS_TOP = 320 * k;
/** Of the whole aircraft on one screen. */
const SMALL = 0.2735;

interface AircraftProps {
  /** False: the whole aircraft, which takes no presses. */
  isZoomed: boolean;
  /** How far people can scroll. */
  height: number;
  scrollRef: Ref<NativeScrollView>;
  onScroll: (y: number) => void;
  /** A finger moves on it. */
  onDrag: () => void;
  /** A press beside everything that can be pressed. */
  onPress: () => void;
  /** Stand beside the cabins of the small aircraft. */
  labels: ReactNode;
  /** The cabins. */
  children: ReactNode;
}

/** An aircraft from above, with its cabins in it. */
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
    { translateX: between(0, (deviceWidth - COLUMN.width) / 2 - COLUMN.left) },
    { translateY: top },
    { scale: between(SMALL, 1) },
  ];
  return (
    <ScrollView
      ref={scrollRef}
      scrollEnabled={isZoomed}
      scrollEventThrottle={100}
      onScroll={event => onScroll(event.nativeEvent.contentOffset.y)}
    >
      <View {...outOfReach(!isZoomed)} onTouchMove={onDrag}>
        <PressArea
          role="none"
          accessible={false}
          focusable={false}
          dims={false}
          onPress={onPress}
          style={[styles.sky, { height: Math.max(height, deviceHeight) }]}
        >
          <Animated.View style={[styles.aircraft, { transform }]}>
            <PureImage source={require('@/images/seat/aircraft.png')} style={styles.picture} />
            <View style={styles.hull} />
            <PureImage source={require('@/images/seat/cockpit.png')} style={styles.cockpit} />
            <View style={styles.labels}>{labels}</View>
            <View style={styles.cabins}>{children}</View>
          </Animated.View>
        </PressArea>
      </View>
    </ScrollView>
  );
}

const styles = createStyle({
  sky: { overflow: 'hidden', cursor: 'auto' },
  aircraft: { position: 'absolute', top: 0, left: 0, ...PICTURE, transformOrigin: 'top left' },
  picture: { position: 'absolute', ...PICTURE },
  // What shows at full size has sharp edges, which the large picture lacks.
  cockpit: { position: 'absolute', top: 0, ...COLUMN, height: CABINS_TOP },
  hull: {
    position: 'absolute',
    top: CABINS_TOP - 1,
    left: COLUMN.left + 3.5 * k,
    width: 368 * k,
    height: 2000 * k,
    borderLeftWidth: 5 * k,
    borderRightWidth: 5 * k,
    borderColor: '#B9C6E4',
    backgroundColor: '#FDFEFF',
  },
  cabins: { position: 'absolute', top: CABINS_TOP, ...COLUMN, paddingHorizontal: 18 * k },
  labels: { position: 'absolute', top: CABINS_TOP, left: 0, width: COLUMN.left },
});

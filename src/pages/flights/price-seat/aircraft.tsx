import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { Animated, Easing, type ScrollView as NativeScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { inert } from '@/kit/inert';
import { isNative } from '@/kit/platform';
import { PressArea } from '@/kit/press-area';
import { deviceHeight, deviceWidth } from '@/utils/constants/screen';
import { createStyle } from '@/utils/theme';

/** The screen width that the aircraft is designed for. Its cabins fill this width. */
const DESIGN_WIDTH = 375;
const MAX_WIDTH = 480;
const UNIT = Math.min(deviceWidth, MAX_WIDTH) / DESIGN_WIDTH;

const PICTURE = { width: 2117 * UNIT, height: 3050 * UNIT };
const COLUMN = { left: 871 * UNIT, width: DESIGN_WIDTH * UNIT };
/** Distance from the aircraft's nose to its cabins. */
export const CABINS_TOP = 320 * UNIT;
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
  // Sharp at full size, unlike the large picture.
  cockpit: { position: 'absolute', top: 0, ...COLUMN, height: CABINS_TOP },
  hull: {
    position: 'absolute',
    top: CABINS_TOP - 1,
    left: COLUMN.left + 3.5 * UNIT,
    width: 368 * UNIT,
    height: 2000 * UNIT,
    borderLeftWidth: 5 * UNIT,
    borderRightWidth: 5 * UNIT,
    borderColor: '#B9C6E4',
    backgroundColor: '#FDFEFF',
  },
  cabins: { position: 'absolute', top: CABINS_TOP, ...COLUMN, paddingHorizontal: 18 * UNIT },
  labels: { position: 'absolute', top: CABINS_TOP, left: 0, width: COLUMN.left },
});

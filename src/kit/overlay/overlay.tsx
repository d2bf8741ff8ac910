import {
  Fragment,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type DimensionValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { useIsInFront } from '@/platform/navigation';
import { countTaps, isMeant } from '../double-tap';
import { belowDialog } from '../out-of-reach';
import { isWeb } from '../platform';
import { CoveredContext, Portal } from '../portal/portal';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { AnimatedBox } from './animated-box';
import type { Entrance } from './entrance';
import { holdKeys } from './hold-keys';
import { styleSheet } from './style';
import { useBack } from './use-back';
import { usePresence } from './use-presence';

/** What all overlays share. A value set here goes before an overlay's own, but for the animation. */
interface OverlayConfig {
  /** Without a mask and without `onPress` the whole layer lets touches through to the page. */
  mask?: boolean;
  opacity?: number;
  offset?: ViewStyle;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Time of the entrance in milliseconds. The exit takes half of it. */
  duration?: number;
  /** Anything but a name: there and gone at once. */
  animation?: Entrance | false | null;
}
let config: OverlayConfig = { duration: 500, animation: 'fadeIn' };

export interface OverlayHandle {
  /** Plays the exit, whatever `visible` says. */
  close(): void;
}

export interface OverlayProps extends OverlayConfig {
  visible?: boolean;
  /** Of the content. Its background colour is the mask's. */
  style?: StyleProp<ViewStyle>;
  /** False draws the overlay where it stands, for an owner that is in the host already. */
  portal?: boolean;
  /** Puts what lies below out of the reach of keyboard and screen reader. False: one can go on typing there. */
  modal?: boolean;
  /** False holds Back while the overlay shows. */
  allowGoBack?: boolean;
  /** A press on the mask, or on content that doesn't keep its presses to itself as a `DialogBox` does. */
  onPress?: () => void;
  /** Back while this lies on top. By default `onPress`; without either it passes to what lies below. */
  onBack?: () => void;
  animateRef?: RefObject<View | null>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<OverlayHandle>;
  children?: ReactNode;
}

const stay = () => {};

/**
 * The layer that everything draws in which floats above a screen: a mask and, over it, the content. It is out of
 * sight while another screen lies over its own.
 */
export function Overlay({
  visible = false,
  portal = true,
  modal = true,
  allowGoBack = true,
  onPress,
  onBack = onPress,
  ref,
  ...props
}: OverlayProps) {
  const styles = useStyles(styleSheet, props.styles);
  const windowWidth = useWindowDimensions().width;
  const { mask = true, opacity = 0.8, offset, height, duration = 500 } = { ...props, ...config };
  // On a desktop the content keeps the width of a phone.
  const width = config.width ?? props.width ?? (isWeb && windowWidth > 480 ? 400 : '100%');
  const animation = props.animation === undefined ? config.animation : props.animation;
  const entrance = animation || false;

  const { state, leave } = usePresence(visible, entrance ? duration / 2 : 0);
  const isLeaving = state === 'leaving';
  useImperativeHandle(ref, () => ({ close: leave }));

  const isOut = !useIsInFront();
  useBack(state === 'hidden' ? undefined : allowGoBack ? onBack : stay, { isLeaving, isOut });

  const takesTouches = state === 'shown' && !isOut && Boolean(mask || onPress);
  const holdsKeys = isWeb && takesTouches && !modal;
  useEffect(() => (holdsKeys ? holdKeys() : undefined), [holdsKeys]);

  // Owners often clear the content together with `visible`; what leaves is what was shown.
  const shown = useRef({ children: props.children, isOpen: false, times: 0 }).current;
  if (visible) shown.children = props.children;
  // What is opened again while it still leaves begins anew: it may be for something else.
  if (visible && !shown.isOpen) shown.times++;
  shown.isOpen = visible;

  if (state === 'hidden') return null;

  const { backgroundColor = mask ? `rgba(0, 0, 0, ${opacity})` : undefined, ...style } =
    StyleSheet.flatten(props.style) ?? {};
  const layer = (
    <Layer
      leaving={isLeaving}
      testID={props.testID}
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[
        styles.wrapper,
        { height, cursor: 'auto', pointerEvents: takesTouches ? 'auto' : 'none' },
        offset,
        isOut && { display: 'none' },
      ]}
    >
      {backgroundColor ? (
        <AnimatedBox
          testID="overlay-mask"
          entrance={entrance && 'fadeIn'}
          duration={duration}
          leaving={isLeaving}
          style={[StyleSheet.absoluteFill, { backgroundColor }]}
        />
      ) : null}
      <AnimatedBox
        testID="overlay"
        boxRef={props.animateRef}
        entrance={entrance}
        duration={duration}
        leaving={isLeaving}
        style={[{ width, height: '100%' }, style]}
      >
        <Fragment key={shown.times}>{shown.children}</Fragment>
      </AnimatedBox>
    </Layer>
  );
  return portal ? <Portal covers={modal && takesTouches}>{layer}</Portal> : layer;
}

interface LayerProps extends Omit<PressableProps, 'onPress'> {
  leaving: boolean;
  onPress?: () => void;
}

function Layer({ leaving, onPress, ...props }: LayerProps) {
  const covered = useContext(CoveredContext);
  const [tapsBefore] = useState(countTaps);
  return (
    <Pressable
      {...props}
      onPress={onPress && (event => isMeant(event, tapsBefore) && onPress())}
      // What leaves takes no keys either, or a second "enter" answers it twice.
      {...belowDialog(covered || leaving)}
    />
  );
}

Overlay.configs = (record: OverlayConfig) => {
  config = { ...config, ...record };
};

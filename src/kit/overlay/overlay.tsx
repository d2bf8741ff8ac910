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
import { getTapCount, isIntendedTap } from '../double-tap';
import { inertBelowDialog, pressContainer } from '../inert';
import { isWeb } from '../platform';
import { CoveredContext, Portal } from '../portal/portal';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { AnimatedBox } from './animated-box';
import { blockKeys } from './block-keys';
import type { Entrance } from './entrance';
import { styleSheet } from './style';
import { useBack } from './use-back';
import { usePresence } from './use-presence';

/**
 * Settings that `Overlay.configs` can set for all overlays. They override an overlay's own props, except `animation`.
 */
interface OverlayConfig {
  /** Without a mask and `onPress`, touches reach the page below. */
  mask?: boolean;
  opacity?: number;
  offset?: ViewStyle;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Duration of the entrance in milliseconds. The exit takes half of it. */
  duration?: number;
  /** False or null for no animation. */
  animation?: Entrance | false | null;
}
let config: OverlayConfig = { duration: 500, animation: 'fadeIn' };

export interface OverlayHandle {
  /** Closes the overlay even if `visible` is true. */
  close(): void;
}

export interface OverlayProps extends OverlayConfig {
  visible?: boolean;
  /** Style of the content. Its background colour is applied to the mask. */
  style?: StyleProp<ViewStyle>;
  /** False renders in place, for parents that are already in the portal's host. */
  portal?: boolean;
  /** Makes everything below inert. False lets the user keep typing there. */
  modal?: boolean;
  /** False disables the back button. */
  allowGoBack?: boolean;
  /** Called for presses on the mask and on content outside a `DialogBox`. */
  onPress?: () => void;
  /** Called by the back button, by default `onPress`. Without either, Back goes to the layer below. */
  onBack?: () => void;
  animateRef?: RefObject<View | null>;
  testID?: string;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<OverlayHandle>;
  children?: ReactNode;
}

const stay = () => {};

/** Shows a mask and content above the screen. Hidden while another screen covers its own. */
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
  // Keeps the width of a phone on desktops.
  const width = config.width ?? props.width ?? (isWeb && windowWidth > 480 ? 400 : '100%');
  const animation = props.animation === undefined ? config.animation : props.animation;
  const entrance = animation || false;

  const { state, leave } = usePresence(visible, entrance ? duration / 2 : 0);
  const isLeaving = state === 'leaving';
  useImperativeHandle(ref, () => ({ close: leave }));

  const isHidden = !useIsInFront();
  useBack(state === 'hidden' ? undefined : allowGoBack ? onBack : stay, { isLeaving, isHidden });

  const takesTouches = state === 'shown' && !isHidden && Boolean(mask || onPress);
  const holdsKeys = isWeb && takesTouches && !modal;
  useEffect(() => (holdsKeys ? blockKeys() : undefined), [holdsKeys]);

  // Parents often clear the content together with `visible`, so the exit shows the last content.
  const shown = useRef({ children: props.children, isOpen: false, times: 0 }).current;
  if (visible) shown.children = props.children;
  // Reopening during the exit resets the content's state, because it can be for something else.
  if (visible && !shown.isOpen) shown.times++;
  shown.isOpen = visible;

  if (state === 'hidden') return null;

  const { backgroundColor = mask ? `rgba(0, 0, 0, ${opacity})` : undefined, ...style } =
    StyleSheet.flatten(props.style) ?? {};
  const layer = (
    <Layer
      leaving={isLeaving}
      testID={props.testID}
      {...pressContainer}
      onPress={onPress}
      style={[
        styles.wrapper,
        { height, cursor: 'auto', pointerEvents: takesTouches ? 'auto' : 'none' },
        offset,
        isHidden && { display: 'none' },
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
  const [tapsBefore] = useState(getTapCount);
  return (
    <Pressable
      {...props}
      onPress={onPress && (event => isIntendedTap(event, tapsBefore) && onPress())}
      // Also inert during the exit. Otherwise a second Enter would answer twice.
      {...inertBelowDialog(covered || leaving)}
    />
  );
}

Overlay.configs = (record: OverlayConfig) => {
  config = { ...config, ...record };
};

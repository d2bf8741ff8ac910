import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type DimensionValue,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from '@/platform/drawing';
import { useIsInFront } from '@/platform/navigation';
import { Picture } from '@/platform/picture';
import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { useWords } from '../locale/use-words';
import { Portal } from '../portal/portal';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { SpeedControl } from './speed-control';
import { styleSheet } from './style';
import type { VideoSurfaceHandle, VideoSurfaceProps } from './surface-types';
import { VideoSurface } from './video-surface';

export interface VideoHandle extends VideoSurfaceHandle {
  play(): void;
  pause(): void;
  /** The same as `pause`: the position stays. */
  stop(): void;
}

interface VideoProps extends Partial<Omit<VideoSurfaceProps, 'rate' | 'onPausedChange' | 'style' | 'ref'>> {
  /** Address of a picture that is shown until the video plays. */
  poster?: string;
  /** Pauses or plays when it changes. In between, the controls and the ref do. */
  paused?: boolean;
  /** Shows the platform's controls and, while paused, a play button. */
  controls?: boolean;
  /** The same as `repeat`. */
  loop?: boolean;
  /** Shows a button to change the playback rate. */
  speed?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  locale?: ComponentLocale<'Video'>;
  styles?: StyleOverrides<typeof styleSheet>;
  ref?: Ref<VideoHandle>;
}

/** `<Video src={address} poster={picture} width={width} height={200} />`. Starts paused. */
export function Video({
  src = '',
  poster,
  paused: given = true,
  controls = true,
  loop = false,
  speed = false,
  muted = false,
  id = 'video',
  width,
  height,
  style,
  locale,
  styles: overrides,
  ref,
  ...surface
}: VideoProps) {
  const styles = useStyles(styleSheet, overrides);
  const texts = useComponentLocale('Video', locale);
  const word = useWords();
  const usualSize = Math.round((useWindowDimensions().width * 233) / 414);
  const own = StyleSheet.flatten(style) ?? {};

  const [lastGiven, setLastGiven] = useState(given);
  const [paused, setPaused] = useState(given);
  const [started, setStarted] = useState(!given);
  const [hasSpeed, setHasSpeed] = useState(!poster);
  const [rate, setRate] = useState(1);
  if (given !== lastGiven) {
    setLastGiven(given);
    setPaused(given);
    if (poster) setHasSpeed(false);
  }
  if (!paused && !started) setStarted(true);
  // Otherwise the sound would go on while another screen is in front.
  const isInFront = useIsInFront();
  if (!paused && !isInFront) setPaused(true);

  const player = useRef<VideoSurfaceHandle>(null);
  useImperativeHandle(ref, () => ({
    play: () => setPaused(false),
    pause: () => setPaused(true),
    stop: () => setPaused(true),
    seek: time => player.current?.seek(time),
    requestFullScreen: () => player.current?.requestFullScreen(),
    exitFullScreen: () => player.current?.exitFullScreen(),
  }));

  return (
    <View
      style={[
        styles.player,
        own,
        { width: width ?? own.width ?? usualSize, height: height ?? own.height ?? usualSize },
      ]}
    >
      <Portal.Host>
        <VideoSurface
          repeat={loop}
          {...surface}
          src={src}
          muted={muted}
          id={id}
          paused={paused}
          rate={rate}
          ref={player}
          controls={controls && started}
          onPausedChange={setPaused}
          style={styles.surface}
        />
        {poster && !started ? (
          <Picture source={poster} accessibilityLabel="" style={styles.poster as ImageStyle} />
        ) : null}
        {paused && controls ? (
          <PressArea
            aria-label={word('play')}
            onPress={() => {
              setPaused(false);
              setHasSpeed(true);
            }}
            style={({ pressed }) => [styles.playArea, pressed && styles.pressed]}
          >
            <View style={styles.play}>
              <Svg viewBox="0 0 24 24" width={28} height={28}>
                <Path d="M8 5v14l11-7z" fill="#fff" />
              </Svg>
            </View>
          </PressArea>
        ) : null}
        {speed && hasSpeed ? (
          <SpeedControl rate={rate} texts={texts} styles={styles} onChange={setRate} />
        ) : null}
      </Portal.Host>
    </View>
  );
}

import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Shared by the players for phones and browsers. */
export interface VideoSurfaceProps {
  src: string;
  paused: boolean;
  /** Shows the platform's controls. */
  controls: boolean;
  repeat: boolean;
  muted: boolean;
  rate: number;
  /** Id of the element in browsers. */
  id?: string;
  /** Called when the first frame is visible. */
  onReady?: () => void;
  onLoad?: (video: { duration: number }) => void;
  /** Called during playback, in seconds. */
  onProgress?: (progress: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: () => void;
  /**
   * Called when the video pauses or plays without a change of `paused`: by its controls, or because the browser
   * blocks autoplay.
   */
  onPausedChange: (paused: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoSurfaceHandle>;
}

export interface VideoSurfaceHandle {
  /** In seconds. */
  seek(time: number): void;
  requestFullScreen(): void;
  exitFullScreen(): void;
}

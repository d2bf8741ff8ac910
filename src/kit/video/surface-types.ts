import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What phone and browser play a video with. */
export interface VideoSurfaceProps {
  src: string;
  paused: boolean;
  /** The platform's own controls. */
  controls: boolean;
  repeat: boolean;
  muted: boolean;
  rate: number;
  /** In a browser, of the element. */
  id?: string;
  /** The first frame can be seen. */
  onReady?: () => void;
  onLoad?: (video: { duration: number }) => void;
  /** Called while the video plays, in seconds. */
  onProgress?: (progress: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: () => void;
  /** The video was paused or went on without `paused`: by its controls, or because a browser doesn't let it play. */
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

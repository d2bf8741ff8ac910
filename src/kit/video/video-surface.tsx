import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { onAppReturn } from '@/platform/app-return';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { VideoSurfaceProps } from './surface-types';

export function VideoSurface({
  src,
  paused,
  controls,
  repeat,
  muted,
  rate,
  onReady,
  onLoad,
  onProgress,
  onEnd,
  onError,
  onPausedChange,
  style,
  ref,
}: VideoSurfaceProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(src || null, created => {
    created.timeUpdateEventInterval = 0.25;
    // By default it loads up to 50 seconds, also of videos that never play. In a feed that could fill the memory.
    created.bufferOptions = { preferredForwardBufferDuration: 1 };
  });
  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    player.playbackRate = rate;
  }, [player, repeat, muted, rate]);
  const play = usePersistFn(() => {
    // After an error, such as a lost connection, the player only continues with a new source.
    if (player.status === 'error') player.replaceAsync(src);
    player.bufferOptions = {};
    player.play();
  });
  useEffect(() => (paused ? player.pause() : play()), [player, paused]);
  // Android pauses videos when the user leaves the app. Without controls, nothing would show it.
  useEffect(() => {
    if (!paused && !controls) return onAppReturn(play);
  }, [paused, controls]);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());
  useEventListener(player, 'playToEnd', () => {
    onEnd?.();
    if (repeat) return;
    // Goes back to the start, as in browsers.
    player.currentTime = 0;
    onPausedChange(true);
  });

  useImperativeHandle(ref, () => ({
    seek(time) {
      player.currentTime = time;
    },
    requestFullScreen: () => void view.current?.enterFullscreen().catch(() => {}),
    exitFullScreen: () => void view.current?.exitFullscreen().catch(() => {}),
  }));

  return (
    <VideoView
      ref={view}
      player={player}
      nativeControls={controls}
      contentFit="cover"
      // The default surface ignores rounded corners and covers elements above it.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
      style={style}
    />
  );
}

import { type CSSProperties, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoSurfaceProps } from './surface-types';

export function VideoSurface({
  src,
  paused,
  controls,
  repeat,
  muted,
  rate,
  id,
  onReady,
  onLoad,
  onProgress,
  onEnd,
  onError,
  onPausedChange,
  style,
  ref,
}: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new video goes on as the last one
  useEffect(() => {
    if (paused) video.current?.pause();
    else video.current?.play().catch(error => error.name === 'NotAllowedError' && onPausedChange(true));
  }, [paused, src]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new video starts at its usual rate
  useEffect(() => {
    if (video.current) video.current.playbackRate = rate;
  }, [rate, src]);

  useImperativeHandle(ref, () => ({
    seek(time) {
      if (video.current) video.current.currentTime = time;
    },
    requestFullScreen: () => void video.current?.requestFullscreen?.().catch(() => {}),
    exitFullScreen: () => void (document.fullscreenElement && document.exitFullscreen()),
  }));

  return (
    <video
      ref={video}
      id={id}
      src={src || undefined}
      controls={controls}
      loop={repeat}
      muted={muted}
      playsInline
      preload="metadata"
      onLoadedMetadata={event => onLoad?.({ duration: event.currentTarget.duration })}
      onLoadedData={onReady}
      onTimeUpdate={event => onProgress?.({ currentTime: event.currentTarget.currentTime })}
      onEnded={onEnd}
      onError={onError}
      onPlay={() => onPausedChange(false)}
      onPause={() => onPausedChange(true)}
      style={{ objectFit: 'cover', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}

import { EventEmitter } from 'expo';
import { useState } from 'react';
import { View } from 'react-native';

/** The phone's video player, which Jest lacks. A test reads and steers it as the `player` of the view "video". */
class Player extends EventEmitter<{ playToEnd(): void }> {
  playing = false;
  currentTime = 0;
  playbackRate = 1;
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
}

export const useVideoPlayer = () => useState(() => new Player())[0];
export const VideoView = (props: { player: Player }) => <View testID="video" {...props} />;

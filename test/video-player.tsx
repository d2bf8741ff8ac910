import { EventEmitter } from 'expo';
import { useState } from 'react';
import { View } from 'react-native';

/** A mock of the video player. Tests can access it through the `player` prop of the view "video". */
class Player extends EventEmitter<{ playToEnd(): void }> {
  playing = false;
  currentTime = 0;
  playbackRate = 1;
  status = 'readyToPlay';
  play() {
    this.playing = this.status !== 'error';
  }
  pause() {
    this.playing = false;
  }
  async replaceAsync() {
    this.status = 'loading';
  }
}

export const useVideoPlayer = () => useState(() => new Player())[0];
export const VideoView = (props: { player: Player }) => <View testID="video" {...props} />;

import { useRef } from 'react';
import { Button } from '../button/button';
import { Video, type VideoHandle } from '../video/video';
import { Row, Section } from './parts';
import { addressOf, cities, takeoff } from './pictures';

export const title = 'Video';

const poster = addressOf(cities[0]);

export default function VideoStory() {
  const player = useRef<VideoHandle>(null);
  return (
    <>
      <Section name="with a choice of playback rates">
        <Video src={takeoff} speed width="100%" height={200} />
      </Section>
      <Section name="a poster until it plays">
        <Video src={takeoff} poster={poster} speed width="100%" height={200} />
      </Section>
      <Section name="without controls, worked by its owner">
        <Video
          ref={player}
          src={takeoff}
          controls={false}
          muted
          loop
          paused={false}
          height={160}
          width="100%"
        />
        <Row>
          <Button size="small" onPress={() => player.current?.play()}>
            play
          </Button>
          <Button size="small" onPress={() => player.current?.pause()}>
            pause
          </Button>
          <Button size="small" onPress={() => player.current?.seek(0)}>
            seek(0)
          </Button>
          <Button size="small" onPress={() => player.current?.requestFullScreen()}>
            full screen
          </Button>
        </Row>
      </Section>
      <Section name="without any size">
        <Video src={takeoff} />
      </Section>
    </>
  );
}

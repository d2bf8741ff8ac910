import { useState } from 'react';
import { Button } from '../button/button';
import { VideoViewer } from '../video-viewer/video-viewer';
import { Section, useSay } from './parts';
import { addressOf, cities, takeoff } from './pictures';

export const title = 'Video viewer';

export default function VideoViewerStory() {
  const say = useSay();
  const [opened, setOpened] = useState<'one' | 'several'>();
  const close = () => setOpened(undefined);
  const video = {
    type: 'video',
    url: takeoff,
    describeContent: say('起飞，穿过云层', 'Take-off through the clouds'),
  };
  const picture = { type: 'image', url: addressOf(cities[0]), describeContent: say('上海', 'Shanghai') };
  return (
    <>
      <Section name="one video, no page number">
        <Button onPress={() => setOpened('one')}>{say('播放视频', 'Play the video')}</Button>
      </Section>
      <Section name="a picture and two videos, starts on the second">
        <Button onPress={() => setOpened('several')}>{say('查看全部', 'View all')}</Button>
      </Section>
      {opened === 'one' ? (
        <VideoViewer data={[video]} isShowPageNum={false} height={220} onClose={close} />
      ) : null}
      {opened === 'several' ? <VideoViewer data={[picture, video, video]} index={1} onClose={close} /> : null}
    </>
  );
}

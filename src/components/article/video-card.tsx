import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { Video } from '@/kit/video/video';
import { formatVideoTime } from '@/kit/video-viewer/format-video-time';
import { VideoViewer } from '@/kit/video-viewer/video-viewer';
import { useScaledSize } from '@/utils/design-sizes';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { Touchable } from '../layout/touchable';
import { Wrapper } from '../layout/wrapper';
import { useArticleWidth } from './article-item';

export interface VideoEntry {
  src?: string;
  title?: string;
  videoFrame?: string;
}

/** Card of a video, for a list with two columns. A press plays it full screen. */
export const VideoCard = memo(function VideoCard({ item: { src = '', title } }: { item: VideoEntry }) {
  const [duration, setDuration] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const width = useArticleWidth();
  const height = useScaledSize(200);
  const viewerHeight = useScaledSize(220);
  const url = formatImgOssPath(src);
  return (
    <>
      <Touchable aria-label={title} onPress={() => setIsOpen(true)} style={[styles.card, { width }]}>
        <View style={styles.video}>
          <Video
            src={url}
            controls={false}
            muted
            width={width}
            height={height}
            onLoad={video => setDuration(video.duration)}
          />
        </View>
        <View style={styles.badge}>
          <Icon type="right-fills" size={6} color={themes.$white} />
          <Text style={styles.duration}>{formatVideoTime(duration)}</Text>
        </View>
        <Wrapper start="rgba(0,0,0,0)" end="rgba(0,0,0,0.6)" style={styles.shade}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Wrapper>
      </Touchable>
      {isOpen ? (
        <VideoViewer
          data={[{ type: 'video', url, describeContent: title }]}
          isShowPageNum={false}
          height={viewerHeight}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
});

const styles = createStyle({
  card: {
    marginBottom: 8,
    borderRadius: '$radius_common',
    backgroundColor: '#000',
    overflow: 'hidden',
  },
  // Passes taps on to the card.
  video: { pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    top: 8,
    left: 7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 16,
    paddingHorizontal: 6,
    borderRadius: '$radius_common',
    backgroundColor: '$shade',
  },
  duration: { text: 'tiny', color: '$white' },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingTop: 24, paddingHorizontal: 8 },
  title: { marginBottom: 10, color: '$white', lineHeight: 20, textAlign: 'center' },
});

import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { ProductImage } from '@/components/image/product-image';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Video } from '@/kit/video/video';
import { useIsInFront } from '@/platform/navigation';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';

interface ItemVideoProps {
  src: string;
  /** Shown until the video is started. */
  poster: string;
  isPlaying: boolean;
  onChange: (isPlaying: boolean) => void;
}

/** Video of an item. A press anywhere plays or pauses it. */
export function ItemVideo({ src, poster, isPlaying, onChange }: ItemVideoProps) {
  const { formatMessage } = useIntl();
  const isInFront = useIsInFront();
  const { width } = useWindowDimensions();
  const [isStarted, setIsStarted] = useState(false);
  const [duration, setDuration] = useState(0);
  const [position, setPosition] = useState(0);
  const progress = Math.min(1, Math.floor(position) / Math.floor(duration) || 0);
  return (
    <PressArea
      aria-label={
        isPlaying
          ? formatMessage({ id: 'app.video.pause', defaultMessage: '暂停' })
          : formatMessage({ id: 'app.video.play', defaultMessage: '播放' })
      }
      dims={false}
      onPress={() => {
        setIsStarted(true);
        onChange(!isPlaying);
      }}
      style={{ width, height: width }}
    >
      {isStarted ? (
        <View style={styles.film}>
          <Video
            src={formatImgOssPath(src)}
            paused={!isPlaying || !isInFront}
            controls={false}
            loop
            width={width}
            height={width}
            onLoad={film => setDuration(film.duration)}
            onProgress={({ currentTime }) => setPosition(currentTime)}
          />
        </View>
      ) : null}
      {isPlaying ? null : (
        <View style={styles.cover}>
          {isStarted ? null : (
            <ProductImage src={poster} size={width} resizeMode="cover" style={styles.poster} />
          )}
          <View style={styles.play}>
            <Icon type="right-fills" size={26} color={themes.$white} />
          </View>
        </View>
      )}
      <View style={[styles.progress, { width: progress * width }]} />
    </PressArea>
  );
}

const styles = createStyle({
  // Presses go to the slide, not to the player.
  film: { pointerEvents: 'none' },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  poster: { position: 'absolute' },
  play: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 4,
    borderRadius: 32,
    backgroundColor: '$shade',
  },
  progress: { position: 'absolute', bottom: 0, left: 0, height: 3, backgroundColor: '$primaryColor' },
});

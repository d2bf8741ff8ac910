/*
 * Shows the item's media in a square carousel, with a video first if there is one. The carousel
 * and the full-size viewer share selected, so closing the viewer leaves the carousel at the
 * picture seen last. The carousel counts the video while the viewer and the counter don't, and
 * videoCount converts between the two.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { useIntl } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { ImageViewer } from '@/kit/image-viewer/image-viewer';
import { PressArea } from '@/kit/press-area';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';
import { ItemVideo } from './item-video';

/**
 * Goes by the ending, in lower case and at the very end: "a/clip.mp4" passes, "a/clip.mp4?x=1"
 * doesn't.
 */
const isVideo = (address = '') => /\w\.(flv|rvmb|mp4|avi|wmv)$/.test(address);

/** Carousel with the item's video and pictures. Pictures open in full size. */
export function Images() {
  const { formatMessage } = useIntl();
  const { itemInfo, images } = useItemDetail().staticData;
  const { mainImage = '', videoUrl = '' } = itemInfo;
  const { width } = useWindowDimensions();
  // Height equals width, and both follow the window when it is resized or rotated.
  const frame = [styles.frame, { width, height: width }];
  const [selected, setSelected] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  // The main picture leads, so images holds just the further ones.
  const pictures = [mainImage, ...images];
  /** The video comes first and isn't counted. */
  const videoCount = isVideo(videoUrl) ? 1 : 0;
  // Index among the pictures, or -1 on the video. With a video and 3 pictures, selected 2 gives 1
  // and the counter reads 2/3; selected 0 hides the counter.
  const shown = selected - videoCount;
  return (
    <View style={frame}>
      <Carousel
        selectedIndex={selected}
        afterChange={index => {
          // Moving to another slide also stops the video, which would otherwise play on out of
          // sight.
          setSelected(index);
          setIsPlaying(false);
        }}
        sliderWidth={width}
        style={frame}
      >
        {videoCount ? (
          <ItemVideo src={videoUrl} poster={mainImage} isPlaying={isPlaying} onChange={setIsPlaying} />
        ) : null}
        {pictures.map((src, index) => (
          <PressArea
            key={index}
            aria-label={formatMessage(
              { id: 'app.picture.open', defaultMessage: '查看图片{number}' },
              { number: index + 1 },
            )}
            dims={false}
            onPress={() => setIsOpen(true)}
          >
            <ProductImage src={src} size={width} resizeMode="cover" />
          </PressArea>
        ))}
      </Carousel>
      {shown >= 0 ? (
        <View style={styles.counter}>
          <Text style={styles.count}>
            {shown + 1}/{pictures.length}
          </Text>
        </View>
      ) : null}
      {isOpen ? (
        <ImageViewer
          data={pictures.map(url => ({ url: formatImgOssPath(url) }))}
          index={Math.max(0, shown)}
          onChange={index => setSelected(index + videoCount)}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </View>
  );
}

/**
 * The counter ignores touches, so a press on it still opens the picture underneath.
 */
const styles = createStyle({
  frame: { backgroundColor: '$white' },
  counter: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: '$shade',
    pointerEvents: 'none',
  },
  count: { text: 'small', color: '$white', fontVariant: ['tabular-nums'] },
});

/*
 * Shows a post's pictures in a carousel with a position badge such as "2/5" on top. Each slide
 * reports its height once it is laid out, and the carousel takes the height stored for the
 * selected slide.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { AutoHeightImage } from '@/components/product/auto-height-image';
import { Carousel } from '@/kit/carousel/carousel';
import { createStyle } from '@/utils/theme';

/** Carousel with the pictures of a post. Its height follows the current picture. */
export function PostPictures({ files = [] }: { files?: { url: string }[] }) {
  const { width } = useWindowDimensions();
  // The slides centre their picture, so this leaves 12 on either side: a window 375 wide gives
  // pictures 351 wide.
  const pictureWidth = width - 24;
  const [index, setIndex] = useState(0);
  // Slide heights by picture index. A slide that hasn't been measured, or measured 0, falls back
  // to `pictureWidth`, so the carousel starts out square. The functional update keeps the heights
  // of slides that report in the same batch.
  const [heights, setHeights] = useState<Record<number, number>>({});
  if (!files.length) return null;
  return (
    <View>
      <Carousel
        selectedIndex={index}
        afterChange={setIndex}
        dots={files.length > 1}
        dotStyle={styles.dot}
        dotActiveStyle={styles.activeDot}
        style={{ width, height: heights[index] || pictureWidth }}
      >
        {files.map(({ url }, pictureIndex) => (
          <View
            key={pictureIndex}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights(current => ({ ...current, [pictureIndex]: layout.height }))
            }
            style={styles.slide}
          >
            <AutoHeightImage src={url} width={pictureWidth} style={styles.picture} />
          </View>
        ))}
      </Carousel>
      <View style={styles.badge}>
        <Text style={styles.position}>{`${index + 1}/${files.length}`}</Text>
      </View>
    </View>
  );
}

const styles = createStyle({
  slide: { alignItems: 'center' },
  picture: { borderRadius: '$radius_common' },
  dot: { width: 4, height: 4, borderRadius: 2 },
  activeDot: { backgroundColor: '$primaryColor' },
  badge: {
    position: 'absolute',
    top: 8,
    right: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '$shade',
  },
  position: { text: 'small', color: '$white' },
});

/*
 * Shows the pictures of a comment in a scrolling row and remembers the index of the opened one. A
 * press sets the index, which mounts the viewer, and closing clears it again. The row and the
 * viewer are built from the same filtered list, so an index means the same picture in both.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { ImageViewer } from '@/kit/image-viewer/image-viewer';
import { PressArea } from '@/kit/press-area';
import type { OrderComment } from '@/services/types/content';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';

interface CommentPicturesProps {
  comment: Pick<OrderComment, 'images' | 'content'>;
  size?: number;
}

/** Row with the pictures of a comment. A press opens them full screen. */
export function CommentPictures({ comment: { images, content }, size = 96 }: CommentPicturesProps) {
  const { formatMessage } = useIntl();
  // Undefined means closed. The first picture has index 0, so this must be compared with undefined
  // and not tested for truth.
  const [opened, setOpened] = useState<number>();
  // Files without an address are dropped, since an empty array adds nothing in `flatMap`: "a",
  // undefined and "b" give two pictures, and "b" has index 1.
  const urls = images?.files?.flatMap(({ url }) => url || []) ?? [];
  // Stays below the hooks, which have to run in the same order on each render.
  if (!urls.length) return null;
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {urls.map((url, index) => (
          <PressArea
            key={index}
            aria-label={formatMessage(
              { id: 'app.picture.open', defaultMessage: '查看图片{number}' },
              { number: index + 1 },
            )}
            onPress={() => setOpened(index)}
          >
            <ProductImage src={url} size={size} resizeMode="cover" style={styles.picture} />
          </PressArea>
        ))}
      </ScrollView>
      {opened === undefined ? null : (
        <ImageViewer
          data={urls.map(url => ({ url: formatImgOssPath(url), description: content }))}
          index={opened}
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

const styles = createStyle({
  row: { gap: 8 },
  picture: { borderRadius: 4 },
});

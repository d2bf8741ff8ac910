/*
 * Divides a block of fixed height into rows or columns of pictures, using relative sizes from the
 * configuration. Proportions are parsed into numbers that become flex values, first for the lines
 * and then for the pictures within each line. A tap follows the picture's link or, if previews are
 * enabled, stores the picture in state, which opens a viewer over the pictures of all lines.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { ImageViewer } from '@/kit/image-viewer/image-viewer';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { SectionHeader, type SectionHeaderConfig } from '../section-header/section-header';

export interface LayoutConfig extends SectionHeaderConfig {
  /** Total height for a window width of 375. */
  height: number;
  /** "x" for rows, any other value for columns. */
  structure: string;
  data: {
    /** Relative sizes of the rows or columns, such as "1:2". */
    proportion?: string;
    /** Pictures per row or column, with their relative sizes. */
    children?: { proportion?: string; images?: DesignPicture[] }[];
  };
  /** Gap between pictures. */
  margin: number;
  /** A tap on a picture without a link shows it in full size. */
  showPreview: boolean;
  titleFontSize: number;
  moreFontSize: number;
}

/**
 * "1:2" becomes [1, 2]. A part that is not a number becomes 0, and an empty string gives [0]; the
 * layout below replaces each 0 with a share of 1.
 */
const toShares = (proportion = '') => proportion.split(':').map(share => Number.parseInt(share, 10) || 0);

/** Shows pictures of different sizes in rows or columns. */
export function Layout({ designContext, gotoPage }: DesignComponentProps<LayoutConfig>) {
  const { structure = 'x', data = {}, margin = 0, showPreview, ...header } = designContext;
  const height = useScaledSize(designContext.height ?? 0);
  // Holds the picture object itself, not its index. The viewer finds its start position with
  // indexOf, which compares by identity, so pass on the original objects and not copies.
  const [viewed, setViewed] = useState<DesignPicture>();
  const inRows = structure === 'x';
  const shares = toShares(data.proportion);
  const { children = [] } = data;
  // In rows, the proportion also limits the number of lines: "1:2" with three children shows the
  // first two, and no proportion shows none. Columns show every child, with a share of 1 where
  // none is given.
  const lines = inRows ? children.slice(0, data.proportion ? shares.length : 0) : children;
  const pictures = children.flatMap(({ images = [] }) => images);

  function press(picture: DesignPicture) {
    // A link takes precedence over the preview. Without a link and with previews off, gotoPage is
    // called with undefined.
    if (!picture.link && showPreview) setViewed(picture);
    else gotoPage(picture.link);
  }

  // Outer and inner directions are opposite: rows are stacked in a column, and their pictures run
  // sideways. With a height of 300, no margin and "1:2", the rows are 100 and 200 high. The viewer
  // keeps an entry for pictures without src, so that its index matches the list.
  return (
    <>
      <SectionHeader {...header} gotoPage={gotoPage} headerWrapStyle={styles.header} />
      <View style={[{ height, gap: margin }, inRows ? styles.column : styles.row]}>
        {lines.map(({ proportion, images = [] }, line) => {
          const parts = toShares(proportion);
          return (
            <View
              key={line}
              style={[{ flex: shares[line] || 1, gap: margin }, inRows ? styles.row : styles.column]}
            >
              {images.map((picture, index) => (
                <PressArea
                  key={index}
                  aria-label={picture.title}
                  onPress={() => press(picture)}
                  style={{ flex: parts[index] || 1 }}
                >
                  <CommonImage
                    source={cdnPathForDesign({ src: picture.src, height })}
                    resizeMode="stretch"
                    style={styles.picture}
                  />
                </PressArea>
              ))}
            </View>
          );
        })}
      </View>
      {viewed ? (
        <ImageViewer
          data={pictures.map(({ src }) => ({ url: src ? formatImgOssPath(src) : '' }))}
          index={pictures.indexOf(viewed)}
          onClose={() => setViewed(undefined)}
        />
      ) : null}
    </>
  );
}

const styles = createStyle({
  header: { paddingHorizontal: 0 },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  picture: { width: '100%', height: '100%' },
});

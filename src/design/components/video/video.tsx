/*
 * Shows the block's video with its poster in a horizontally centred player. An uploaded video
 * takes precedence over a typed URL, and without either the block renders nothing.
 */
import { useWindowDimensions, View } from 'react-native';
import { Video as KitVideo } from '@/kit/video/video';
import { formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { useInnerWidth } from '../widths';

export interface VideoConfig {
  video: string;
  /** URL, used if no video was uploaded. */
  sourceInput: string;
  poster: DesignPicture;
  /** Width divided by height. */
  _rate: number;
}

export function Video({ designContext }: DesignComponentProps<VideoConfig>) {
  // A missing or zero `_rate` counts as 1 below, since dividing by it would give no finite height.
  const { video, sourceInput, poster, _rate } = designContext;
  const window = useWindowDimensions();
  const width = useInnerWidth(designContext);
  const address = video || sourceInput;
  // Comes after the hooks, because React needs the same hooks on each render.
  if (!address) return null;
  return (
    <View style={styles.middle}>
      <KitVideo
        src={formatImgOssPath(address)}
        poster={poster?.src && formatImgOssPath(poster.src)}
        width={width}
        height={window.width / (_rate || 1)}
      />
    </View>
  );
}

const styles = createStyle({ middle: { alignItems: 'center' } });

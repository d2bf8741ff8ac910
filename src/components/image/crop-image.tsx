import { View } from 'react-native';
import { type PictureSource, PureImage } from './pure-image';

interface CropImageProps {
  source: PictureSource;
  /** Rendered width of the whole picture. */
  width: number;
  height: number;
  /** Visible part of the rendered picture, by default all of it. */
  crop?: { top?: number; left?: number; width?: number; height?: number };
}

/** Shows a part of a picture, such as a sprite sheet. */
export function CropImage({ source, width, height, crop = {} }: CropImageProps) {
  const { top = 0, left = 0 } = crop;
  return (
    <View style={{ width: crop.width ?? width, height: crop.height ?? height, overflow: 'hidden' }}>
      <PureImage source={source} style={{ width, height, marginTop: -top, marginLeft: -left }} />
    </View>
  );
}

import { View } from 'react-native';
import { type PictureSource, PureImage } from './pure-image';

interface CropImageProps {
  source: PictureSource;
  /** Of the whole picture as it is drawn. */
  width: number;
  height: number;
  /** The part that shows, in points of the drawn picture; all of it when absent. */
  crop?: { top?: number; left?: number; width?: number; height?: number };
}

/** A window onto a larger picture that holds several small ones. */
export function CropImage({ source, width, height, crop = {} }: CropImageProps) {
  const { top = 0, left = 0 } = crop;
  return (
    <View style={{ width: crop.width ?? width, height: crop.height ?? height, overflow: 'hidden' }}>
      <PureImage source={source} style={{ width, height, marginTop: -top, marginLeft: -left }} />
    </View>
  );
}

import { StyleSheet } from 'react-native';
import { cdnPath } from '@/utils/image-address';
import { getLayoutStyle } from '@/utils/theme';
import { CommonImage } from './common-image';
import type { PureImageProps } from './pure-image';

interface ProductImageProps extends PureImageProps {
  src?: string | null;
  /** 96 by 96 unless these or the style say otherwise. */
  size?: number;
  width?: number;
  height?: number;
}

/** A picture of an item, loaded in the size at which it shows: `<ProductImage src={item.mainImage} size={88} />`. */
export function ProductImage({ src, size, width, height, style, ...props }: ProductImageProps) {
  const box = getLayoutStyle({ size, width, height, style: StyleSheet.flatten(style) }, 96, 96);
  return <CommonImage source={{ uri: cdnPath({ src, ...box }) }} {...props} style={[box, style]} />;
}

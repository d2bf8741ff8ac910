import { StyleSheet } from 'react-native';
import { cdnPath } from '@/utils/image-address';
import { getLayoutStyle } from '@/utils/theme';
import { CommonImage } from './common-image';
import type { PureImageProps } from './pure-image';

interface ProductImageProps extends PureImageProps {
  src?: string | null;
  /** Width and height. By default the size in the style, or else 96. */
  size?: number;
  width?: number;
  height?: number;
}

/** Picture of an item, requested in its rendered size: `<ProductImage src={item.mainImage} size={88} />`. */
export function ProductImage({ src, size, width, height, style, ...props }: ProductImageProps) {
  const box = getLayoutStyle({ size, width, height, style: StyleSheet.flatten(style) }, 96, 96);
  return <CommonImage source={{ uri: cdnPath({ src, ...box }) }} {...props} style={[box, style]} />;
}

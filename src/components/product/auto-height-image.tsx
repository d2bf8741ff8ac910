import { useState } from 'react';
import { CommonImage } from '../image/common-image';
import type { PureImageProps } from '../image/pure-image';

/** Ratio of height to width of loaded pictures, by address. */
const rates = new Map<string, number>();

interface AutoHeightImageProps extends Omit<PureImageProps, 'source'> {
  src?: string;
  width: number;
  /** Used until the picture has loaded. */
  height?: number;
}

/** Picture with a fixed width and the height that its aspect ratio requires. */
export function AutoHeightImage({ src = '', width, height = width, style, ...props }: AutoHeightImageProps) {
  const [, setLoaded] = useState('');
  const uri = src && !/^https?:/.test(src) ? `https://${src.replace(/^\/\//, '')}` : src;
  const rate = rates.get(uri);
  return (
    <CommonImage
      {...props}
      source={{ uri }}
      // Don't use `Image.getSize`: it would send the user's login to any address.
      onLoad={({ source }) => {
        rates.set(uri, source.height / source.width);
        setLoaded(uri);
      }}
      style={[style, { width, height: rate ? width * rate : height }]}
    />
  );
}

import { useState } from 'react';
import { CommonImage } from '../image/common-image';
import type { PureImageProps } from '../image/pure-image';

/** Height divided by width of the pictures that have loaded, by address. */
const rates = new Map<string, number>();

interface AutoHeightImageProps extends Omit<PureImageProps, 'source'> {
  src?: string;
  width: number;
  /** Until the picture has loaded. */
  height?: number;
}

/** A picture as high as its width asks for. */
export function AutoHeightImage({ src = '', width, height = width, style, ...props }: AutoHeightImageProps) {
  const [, setLoaded] = useState('');
  const uri = src && !/^https?:/.test(src) ? `https://${src.replace(/^\/\//, '')}` : src;
  const rate = rates.get(uri);
  return (
    <CommonImage
      {...props}
      source={{ uri }}
      // React Native's own way to measure a picture sends the login to whatever address somebody gave it.
      onLoad={({ source }) => {
        rates.set(uri, source.height / source.width);
        setLoaded(uri);
      }}
      style={[style, { width, height: rate ? width * rate : height }]}
    />
  );
}

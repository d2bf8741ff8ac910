import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import type { PureImageProps } from '@/components/image/pure-image';

/** Height divided by width of the pictures that were measured, by address. */
const rates = new Map<string, number>();

interface AutoHeightImageProps extends Omit<PureImageProps, 'source'> {
  src?: string;
  width: number;
  /** Until the picture has been measured. */
  height?: number;
}

/** A picture as high as its width asks for. */
export function AutoHeightImage({ src = '', width, height = width, style, ...props }: AutoHeightImageProps) {
  const [, setMeasured] = useState('');
  const uri = src && !/^https?:/.test(src) ? `https://${src.replace(/^\/\//, '')}` : src;
  const rate = rates.get(uri);
  useEffect(() => {
    if (!uri || rate) return;
    let isShown = true;
    Image.getSize(
      uri,
      (pictureWidth, pictureHeight) => {
        rates.set(uri, pictureHeight / pictureWidth);
        if (isShown) setMeasured(uri);
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [uri, rate]);
  return (
    <CommonImage
      {...props}
      source={{ uri }}
      style={[style, { width, height: rate ? width * rate : height }]}
    />
  );
}

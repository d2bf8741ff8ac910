import { ImageBackground, type ImageBackgroundProps } from 'expo-image';
import { type PictureSource, toSource } from './pure-image';

interface CommonImageBackgroundProps extends Omit<ImageBackgroundProps, 'source'> {
  source?: PictureSource;
}

/** A picture behind its children. */
export function CommonImageBackground({ source, ...props }: CommonImageBackgroundProps) {
  return <ImageBackground accessibilityLabel="" {...props} source={toSource(source)} />;
}

import type { ImageBackgroundProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture';
import { type PictureSource, toSource } from './pure-image';

interface CommonImageBackgroundProps extends Omit<ImageBackgroundProps, 'source'> {
  source?: PictureSource;
}

export function CommonImageBackground({
  source,
  style,
  imageStyle,
  children,
  ...picture
}: CommonImageBackgroundProps) {
  return (
    <View style={style}>
      <Picture
        accessibilityLabel=""
        {...picture}
        source={toSource(source)}
        style={[StyleSheet.absoluteFill, imageStyle]}
      />
      {children}
    </View>
  );
}

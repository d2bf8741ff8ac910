import { Image, type ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

/** The image component behind all pictures of the app. */
export const Picture: ComponentType<ImageProps> = Image;

import { Image, type ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

/** What draws every picture. */
export const Picture: ComponentType<ImageProps> = Image;

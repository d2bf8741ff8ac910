import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea, type PressAreaProps } from '@/kit/press-area';

interface TouchableProps extends PressAreaProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card, a row or a picture to press that doesn't dim, since what it opens comes at once. */
export const Touchable = (props: TouchableProps) => <PressArea {...props} />;

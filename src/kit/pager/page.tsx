import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { outOfReach } from '../out-of-reach';

interface PageProps extends ComponentProps<typeof Animated.View> {
  hidden: boolean;
}

/** Out of reach while it is hidden, wherever it is drawn. */
export const Page = ({ hidden, ...props }: PageProps) => <Animated.View {...props} {...outOfReach(hidden)} />;

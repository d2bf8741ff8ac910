import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { inert } from '../inert';

interface PageProps extends ComponentProps<typeof Animated.View> {
  hidden: boolean;
}

export const Page = ({ hidden, ...props }: PageProps) => <Animated.View {...props} {...inert(hidden)} />;

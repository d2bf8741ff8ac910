import type { ComponentProps } from 'react';
import { Animated, type View } from 'react-native';
import { isWeb } from '../platform';

interface PageProps extends ComponentProps<typeof Animated.View> {
  hidden: boolean;
}

/** Screen readers and the tab key pass over a hidden page, wherever it is drawn. */
export function Page({ hidden, ...props }: PageProps) {
  return (
    <Animated.View
      {...props}
      ref={(node: View | null) => {
        if (isWeb && node) (node as unknown as HTMLElement).inert = hidden;
      }}
      aria-hidden={hidden}
    />
  );
}

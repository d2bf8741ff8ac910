import { type ReactNode, useState } from 'react';
import { ScrollView } from '@/components/layout/scroll-view';
import { RefreshControl } from '@/components/list/refresh-control';
import { createStyle } from '@/utils/theme';

interface OrderScrollProps {
  /** What shows. Each answer is another one. */
  answer: unknown;
  isReloading: boolean;
  onReload: () => void;
  children: ReactNode;
}

/** The sections of an order, which load anew when they are pulled down. */
export function OrderScroll({ answer, isReloading, onReload, children }: OrderScrollProps) {
  const [pulled, setPulled] = useState<unknown>();
  return (
    <ScrollView
      refreshControl={
        <RefreshControl
          // Loading that nobody pulled for goes unseen.
          refreshing={isReloading && pulled === answer}
          onRefresh={() => {
            setPulled(answer);
            onReload();
          }}
        />
      }
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
});

import type { ReactNode } from 'react';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { RefreshControl } from '../list/refresh-control';
import { usePull } from '../list/use-pull';

interface OrderScrollProps {
  /** Result of `useRecord`. */
  record: { refetching: boolean; refresh: () => void };
  children: ReactNode;
}

/** Scrolling sections of an order, with pull-to-refresh. */
export function OrderScroll({ record, children }: OrderScrollProps) {
  const pull = usePull(record.refetching, () => {
    // Other records of the page, such as the extras on offer.
    refetchScreen({ isPulled: true });
    record.refresh();
  });
  return (
    <ScrollView refreshControl={<RefreshControl {...pull} />} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
});

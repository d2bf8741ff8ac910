import type { ReactNode } from 'react';
import { createStyle } from '@/utils/theme';
import { ScrollView } from '../layout/scroll-view';
import { RefreshControl } from '../list/refresh-control';
import { usePull } from '../list/use-pull';

interface OrderScrollProps {
  /** What `useRecord` gives. */
  record: { renewing: boolean; refresh: () => void };
  children: ReactNode;
}

/** The sections of an order, which load anew when they are pulled down. */
export function OrderScroll({ record, children }: OrderScrollProps) {
  const pull = usePull(record.renewing, record.refresh);
  return (
    <ScrollView refreshControl={<RefreshControl {...pull} />} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
});

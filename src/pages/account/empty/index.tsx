import { SafeAreaView } from '@/app/shell/safe-area-view';
import { EmptyLayout } from '@/components/product/empty-layout';

/** Opened by links to deleted items. */
export default function Empty() {
  return (
    <SafeAreaView>
      <EmptyLayout />
    </SafeAreaView>
  );
}

import { PageContainer } from '@/app/shell/page-container';
import { EmptyLayout } from '@/components/product/empty-layout';

/** Opened by links to deleted items. */
export default function Empty() {
  return (
    <PageContainer>
      <EmptyLayout />
    </PageContainer>
  );
}

import { PageContainer } from '@/app/shell/page-container';
import { EmptyLayout } from '@/components/product/empty-layout';

/** For links to items that are gone. */
export default function Empty() {
  return (
    <PageContainer>
      <EmptyLayout />
    </PageContainer>
  );
}

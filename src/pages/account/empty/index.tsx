import { PageContainer } from '@/app/shell/page-container';
import { EmptyLayout } from '@/components/product/empty-layout';

/** Where links to items lead that are gone. */
export default function Empty() {
  return (
    <PageContainer>
      <EmptyLayout />
    </PageContainer>
  );
}

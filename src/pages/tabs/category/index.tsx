import { PageContainer } from '@/app/shell/page-container';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useIntl } from '@/i18n/intl';
import { CategoryHeader } from './category-header';

export default function Category() {
  const title = useIntl().formatMessage({ id: 'common.category.headTitle', defaultMessage: '分类' });
  return (
    <PageContainer trackTitle={title} forceInset={{ bottom: 'never' }}>
      <CategoryHeader />
      <BusinessDesignPage path="/category" currentPageName={title} />
    </PageContainer>
  );
}

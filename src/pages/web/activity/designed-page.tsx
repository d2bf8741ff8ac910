import { PageContainer } from '@/app/shell/page-container';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage, useDesignPlace } from '@/design/business-design-page';
import { shopOf } from '@/design/design-data';
import { useDesign } from '@/design/plugin';
import { formatUrl } from '@/utils/url';

/** A page that the back end designs, under the title that it gives itself. */
export function DesignedPage({ link }: { link: string }) {
  const { pathname, search } = formatUrl(link);
  const address = {
    path: pathname,
    search,
    preview: new URLSearchParams(search).get('_pre_') === '1' || undefined,
  };
  const place = useDesignPlace(address);
  const { usePageData, refreshPageData } = useDesign();
  const { title, name } = usePageData(place)?.page ?? {};
  const shownTitle = title || name || ' ';
  return (
    // A shop's page has a header of its own.
    <PageContainer title={shopOf(pathname) ? undefined : shownTitle} trackTitle={shownTitle}>
      <PageScroll onRefresh={() => refreshPageData(place)}>
        <BusinessDesignPage {...address} currentPageName={shownTitle} />
      </PageScroll>
    </PageContainer>
  );
}

import { PageContainer } from '@/app/shell/page-container';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage, useDesignPlace } from '@/design/business-design-page';
import { getShopId } from '@/design/design-data';
import { hasScrollingBlock } from '@/design/designed-part';
import { useDesign } from '@/design/plugin';
import { formatUrl } from '@/utils/url';

/** Shows a page that is designed in the back end, with its own title. */
export function DesignedPage({ link }: { link: string }) {
  const { pathname, search } = formatUrl(link);
  const draft = new URLSearchParams(search).get('_pre_');
  // If the link doesn't contain it, the screen's parameters decide.
  const address = { path: pathname, search, preview: draft === null ? undefined : draft === '1' };
  const place = useDesignPlace(address);
  const { usePageData, refreshPageData } = useDesign();
  const data = usePageData(place);
  const { title, name } = data?.page ?? {};
  const shownTitle = title || name || ' ';
  const page = <BusinessDesignPage {...address} currentPageName={shownTitle} />;
  return (
    // A shop's page has its own header.
    <PageContainer title={data && getShopId(pathname) ? undefined : shownTitle} trackTitle={shownTitle}>
      {data && hasScrollingBlock(data) ? (
        page
      ) : (
        <PageScroll onRefresh={() => refreshPageData(place)}>{page}</PageScroll>
      )}
    </PageContainer>
  );
}

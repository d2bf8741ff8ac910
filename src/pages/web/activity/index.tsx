import { webAddress } from '@/app/env/web-sites';
import { useEnv } from '@/app/shell/contexts';
import InPreparation from '@/app/shell/in-preparation';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { formatUrl } from '@/utils/url';
import { PageView } from '../web-page/page-view';

/** Where links end for which the app has no screen: on a page of another web site, or on one that was designed. */
export default function Activity() {
  const { path = '' } = useRouteParams({ path: text });
  const { host, url } = useEnv();
  const { hostname } = formatUrl(path);
  if (!hostname || hostname === host) return <InPreparation />;
  return (
    <PageContainer title=" ">
      <PageView key={path} url={webAddress(path, url)} mayOpen={address => /^https?:/i.test(address)} />
    </PageContainer>
  );
}

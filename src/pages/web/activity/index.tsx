import { webAddress } from '@/app/env/web-sites';
import { useEnv } from '@/app/shell/contexts';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { formatUrl } from '@/utils/url';
import { DesignedPage } from './designed-page';
import { OtherSite } from './other-site';

export const params = { path: needed(text) };

/** Opens links for which the app has no screen: other web sites and designed pages. */
export default function Activity() {
  const { path = '' } = useRouteParams(params);
  const { host, url } = useEnv();
  const { hostname } = formatUrl(path);
  if (!hostname || hostname === host) return <DesignedPage key={path} link={path} />;
  return <OtherSite key={path} address={webAddress(path, url)} />;
}

import { webAddress } from '@/app/env/web-sites';
import { useEnv } from '@/app/shell/contexts';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { formatUrl } from '@/utils/url';
import { DesignedPage } from './designed-page';
import { OtherSite } from './other-site';

export const params = { path: needed(text) };

/** Where links end for which the app has no screen: on a page of another web site, or on one that was designed. */
export default function Activity() {
  const { path = '' } = useRouteParams(params);
  const { host, url } = useEnv();
  const { hostname } = formatUrl(path);
  if (!hostname || hostname === host) return <DesignedPage key={path} link={path} />;
  return <OtherSite key={path} address={webAddress(path, url)} />;
}

import { useEffect } from 'react';
import { useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { needed, useRouteParams } from '@/app/shell/route-params';
import { NavigationService, useLeave } from '@/platform/navigation';
import { returnPath } from './return-path';

export const params = { redirect_uri: needed(returnPath) };

/** Opens the web site's signature page in landscape mode. */
export default function Signature() {
  const { redirect_uri = '' } = useRouteParams(params);
  const { url = '' } = useEnv();
  const leave = useLeave();
  useEffect(() => {
    const page = `${url}/signature?redirect_uri=${encodeURIComponent(redirect_uri)}`;
    loggedInAddress(page, url).then(address =>
      leave(() => NavigationService.replace('WebPageLandscape', { url: address })),
    );
  }, [url, redirect_uri, leave]);
  return null;
}

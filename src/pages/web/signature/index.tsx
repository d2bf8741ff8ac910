import { useEffect } from 'react';
import { useEnv } from '@/app/shell/contexts';
import { loggedInAddress } from '@/app/shell/logged-in-pages';
import { useRouteParams } from '@/app/shell/route-params';
import { NavigationService, useLeave } from '@/platform/navigation';
import { returnPath } from './return-path';

/** People sign on a page of the web site, which a phone shows on its side. */
export default function Signature() {
  const { redirect_uri = '' } = useRouteParams({ redirect_uri: returnPath });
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

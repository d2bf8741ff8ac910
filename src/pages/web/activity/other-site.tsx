import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { PageView } from '../web-page/page-view';
import { SiteTitle } from '../web-page/site-title';

/** Shows another web site, which can't call the app. The header contains the site's name. */
export function OtherSite({ address }: { address?: string }) {
  const [shown, setShown] = useState(address);
  return (
    <PageContainer title={<SiteTitle address={shown} />} titleType="site" trackTitle=" ">
      <PageView
        url={address}
        mayOpen={next => /^https?:/i.test(next)}
        onNavigate={({ url }) => setShown(url)}
      />
    </PageContainer>
  );
}

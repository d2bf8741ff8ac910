import { useCommonData } from '@/app/shell/common-data/common-data';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { PageContainer } from '@/app/shell/page-container';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useFixedTop } from '@/utils/hooks/use-fixed-top';
import { createStyle } from '@/utils/theme';
import { VisitorCover } from '../visitor-cover';
import { InviterRow } from './inviter-row';
import { OrdersPanel } from './orders-panel';
import { TopArea } from './top-area';

/** The user's own tab. For visitors every press opens the login. */
export default function UserCenter() {
  const { distributorInfo } = useCommonData();
  const isTopFixed = useFixedTop();
  useRefreshOnFocus(['orderStats', 'memberInfo', 'user', 'distributorInfo']);
  const top = (
    <>
      <TopArea />
      <OrdersPanel />
      <InviterRow />
    </>
  );
  return (
    <PageContainer trackTitle="User Center" forceInset={{ bottom: 'never' }}>
      {isTopFixed ? top : null}
      <PageScroll contentStyle={styles.content}>
        {isTopFixed ? null : top}
        <BusinessDesignPage path="/mine" themePrefix="UserCenter" distributorInfo={distributorInfo} />
      </PageScroll>
      <VisitorCover />
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingBottom: 24 },
});

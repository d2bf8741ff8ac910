import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useFocus } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { VisitorCover } from '../visitor-cover';
import { InviterRow } from './inviter-row';
import { OrdersPanel } from './orders-panel';
import { TopArea } from './top-area';

/** The user's own tab. For a visitor every press leads to the login. */
export default function UserCenter() {
  const { distributorInfo, refresh } = useCommonData();
  useFocus(() => {
    refresh(['orderStats', 'memberInfo', 'user']);
  });
  return (
    <PageContainer trackTitle="User Center" forceInset={{ bottom: 'never' }}>
      <PageScroll contentStyle={styles.content}>
        <TopArea />
        <OrdersPanel />
        <InviterRow />
        <BusinessDesignPage path="/mine" themePrefix="UserCenter" distributorInfo={distributorInfo} />
        <VisitorCover />
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingBottom: 24 },
});

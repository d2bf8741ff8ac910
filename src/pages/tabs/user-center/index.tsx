import { useWindowDimensions } from 'react-native';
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

/** From this height on, in letters of the usual size, the page below the top area has room to scroll. */
const TALL = 640;

/** The user's own tab. For a visitor every press leads to the login. */
export default function UserCenter() {
  const { distributorInfo, refresh } = useCommonData();
  const { height, fontScale } = useWindowDimensions();
  const isTall = height / fontScale >= TALL;
  useFocus(() => {
    refresh(['orderStats', 'memberInfo', 'user']);
  });
  const top = (
    <>
      <TopArea />
      <OrdersPanel />
      <InviterRow />
    </>
  );
  return (
    <PageContainer trackTitle="User Center" forceInset={{ bottom: 'never' }}>
      {isTall ? top : null}
      <PageScroll contentStyle={styles.content}>
        {isTall ? null : top}
        <BusinessDesignPage path="/mine" themePrefix="UserCenter" distributorInfo={distributorInfo} />
      </PageScroll>
      <VisitorCover />
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingBottom: 24 },
});

import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { PageContainer } from '@/app/shell/page-container';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { useFocus } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { InviterRow } from './inviter-row';
import { OrdersPanel } from './orders-panel';
import { TopArea } from './top-area';

/** The user's own tab. For a visitor every press leads to the login. */
export default function UserCenter() {
  const { formatMessage } = useIntl();
  const { user, distributorInfo, refresh } = useCommonData();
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
        {user && !user.id ? (
          <PressArea
            aria-label={formatMessage({ id: 'user.home.loginOrSignUp', defaultMessage: '登录/注册' })}
            onPress={() => loginIntercept(true)}
            style={styles.mask}
          />
        ) : null}
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingBottom: 24 },
  mask: { position: 'absolute', inset: 0, zIndex: 100 },
});

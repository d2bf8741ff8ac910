import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { LightStatusBar } from '@/app/shell/light-status-bar';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { LoginPrompt } from '../login-prompt';
import { MemberInfoCard } from './member-info-card';
import { PlusMember } from './plus-member';

export default function MemberCenter() {
  const { top } = useSafeAreaInsets();
  const user = useCommonRecord('user');
  useRefreshOnFocus(['user', 'memberInfo']);
  return (
    <PageContainer
      trackTitle="member-center"
      forceInset={{ bottom: 'never' }}
      style={user.answer?.id ? styles.page : styles.visitors}
    >
      <RecordView record={user}>
        {({ id }) =>
          id ? (
            <>
              <LightStatusBar />
              <View style={{ height: top }} />
              <MemberInfoCard />
              <PageScroll contentStyle={styles.content}>
                <PlusMember />
                <BusinessDesignPage
                  path="/member-center"
                  currentPageName="会员中心"
                  themePrefix="MemberCenter"
                />
              </PageScroll>
            </>
          ) : (
            <>
              <TopImgBg source={require('@/images/trip-bg.png')} />
              <LoginPrompt
                text={
                  <FormattedMessage
                    id="app.login.noneForMore"
                    defaultMessage="您尚未登录，登录后解锁更多服务"
                  />
                }
              />
            </>
          )
        }
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { backgroundColor: '$memberBackground' },
  visitors: { backgroundColor: '$grayBackground' },
  content: { paddingTop: 24, paddingBottom: 24 },
});

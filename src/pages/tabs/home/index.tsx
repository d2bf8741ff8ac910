import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRefreshOnFocus } from '@/app/shell/common-data/use-refresh-on-focus';
import { useEnv } from '@/app/shell/contexts';
import { reopenEnglishSite } from '@/app/shell/logged-in-pages';
import { explainLostPhoto } from '@/app/shell/lost-photo';
import { OnlineChat } from '@/app/shell/online-chat';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage, useDesignPlace } from '@/design/business-design-page';
import { useDesign } from '@/design/plugin';
import { useThemes } from '@/design/themes';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { VisitorCover } from '../visitor-cover';
import { NewsNotice } from './news-notice';

/** The home tab: the latest news above a page that is designed in the back end. */
export default function Home() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { baseBgUrl } = useThemes();
  const { usePageData, refreshPageData } = useDesign();
  const { url = '' } = useEnv();
  const place = useDesignPlace({ path: '/index' });
  const page = usePageData(place);
  const title = formatMessage({ id: 'home.common.title', defaultMessage: '首页' });

  useRefreshOnFocus(['user', 'memberInfo']);
  useEffect(() => {
    explainLostPhoto();
  }, []);
  useEffect(() => {
    reopenEnglishSite(url).catch(() => console.warn('The language of the site could not be read'));
  }, [url]);

  return (
    <PageContainer trackTitle={title} forceInset={{ bottom: 'never' }}>
      <TopImgBg source={{ uri: baseBgUrl }} />
      <View style={[styles.top, { paddingTop: top }]}>
        <NewsNotice style={styles.news} />
        <OnlineChat />
      </View>
      <PageScroll onRefresh={() => refreshPageData(place)}>
        <BusinessDesignPage path={place.path} currentPageName={title} themePrefix="Home" />
        {page ? <VisitorCover /> : null}
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  top: { flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  news: { flex: 1, marginRight: 12 },
});

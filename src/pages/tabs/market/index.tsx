import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage, useDesignPlace } from '@/design/business-design-page';
import { useDesign } from '@/design/plugin';
import { useThemes } from '@/design/themes';
import { MarketHeader } from './market-header';

/** The tab with the mall's start page. */
export default function Market() {
  const { top } = useSafeAreaInsets();
  const { marketBgUrl } = useThemes();
  const { refreshPageData } = useDesign();
  const place = useDesignPlace({ path: '/market' });
  return (
    <PageContainer forceInset={{ bottom: 'never' }}>
      <TopImgBg source={{ uri: marketBgUrl }} />
      <MarketHeader style={{ marginTop: top }} />
      <PageScroll onRefresh={() => refreshPageData(place)}>
        <BusinessDesignPage path={place.path} currentPageName="好物" themePrefix="Market" />
      </PageScroll>
    </PageContainer>
  );
}

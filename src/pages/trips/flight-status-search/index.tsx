import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { SearchFlightForm } from './search-flight-form';

/** Searches the status of a flight, by its number or route. */
export default function FlightStatusSearch() {
  const { formatMessage } = useIntl();
  return (
    <PageContainer
      title={formatMessage({ id: 'app.home.service.status', defaultMessage: '航班动态' })}
      trackTitle="Flight Status Search"
      forceInset={{ bottom: 'never' }}
      headerStyle={styles.header}
    >
      <TopImgBg source={require('@/images/trip-bg.png')} />
      <PageScroll contentStyle={styles.content}>
        <SearchFlightForm />
        <BusinessDesignPage path="/flight-status-search" currentPageName="航班动态搜索页" isBlock />
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 32 },
});

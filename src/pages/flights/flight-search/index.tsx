import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { FlightProvider } from '@/components/flight/flight-context';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useThemes } from '@/design/themes';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import type { TicketType } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { searchParams } from '../trip-params';
import { PoliceNotice } from './police-notice';
import { SearchFlightForm } from './search-flight-form';

const TITLES: Partial<Record<TicketType, MessageDescriptor>> = {
  POLICE: { id: 'flights.search.policeTitle', defaultMessage: '军警残购票' },
  UPGRADE: { id: 'flights.search.veteranTitle', defaultMessage: '优待证购票' },
};
const TITLE: MessageDescriptor = { id: 'flights.search.title', defaultMessage: '搜索机票' };

export const params = {
  ...searchParams,
  depCityCode: text,
  arrCityCode: text,
  depCityName: text,
  arrCityName: text,
  org: text,
  dst: text,
};

/** The search form for flights. */
export default function FlightSearch() {
  const { formatMessage } = useIntl();
  const { baseBgUrl } = useThemes();
  const { ticketType = 'memberActive', ...search } = useRouteParams(params);
  return (
    <FlightProvider>
      <PageContainer
        title={formatMessage(TITLES[ticketType] ?? TITLE)}
        trackTitle="Flight Search"
        forceInset={{ bottom: 'never' }}
        headerStyle={styles.header}
      >
        <TopImgBg source={{ uri: baseBgUrl }} />
        <PageScroll contentStyle={styles.content}>
          <SearchFlightForm key={ticketType} ticketType={ticketType} {...search} />
          {ticketType === 'POLICE' ? (
            <PoliceNotice />
          ) : (
            <BusinessDesignPage path="/flight-search" currentPageName="机票搜索页" isBlock />
          )}
        </PageScroll>
      </PageContainer>
    </FlightProvider>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 32 },
});

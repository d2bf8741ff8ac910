import { useEffect, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, oneOf, type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { fetchFlightStatus } from '@/services/flight/flight';
import type { FlightStatusQuery } from '@/services/types/flight/trips';
import { useRecord } from '@/utils/hooks/use-record';
import { useToday } from '@/utils/hooks/use-today';
import { createStyle } from '@/utils/theme';
import { isMoment } from '../flight-status';
import { getDateList } from '../status-days';
import { DayStrip } from './day-strip';
import { FlightItem } from './flight-item';

const airportCode: Reader<string> = value => /^[A-Z]{3}$/.exec(String(value))?.[0];

export const params = {
  searchType: oneOf('OrgDst', 'FlightNo'),
  orgCode: airportCode,
  dstCode: airportCode,
  // Only from the search form. A link could set misleading names.
  names: handedOver<{ org: string; dst: string }>(),
  time: text,
  flightNo: text,
};

/** Lists the flights that a search found, for one of the days around today. */
export default function FlightStatusList() {
  const { formatMessage } = useIntl();
  const { time, ...search } = useRouteParams(params);
  const { searchType, orgCode = '', dstCode = '', names, flightNo } = search;
  const today = useToday();
  const [openedOn] = useState(today);
  const [chosen, setChosen] = useState(isMoment(time) ? time.slice(0, 10) : today);
  const days = getDateList();
  // After some days in the background, the chosen day is no longer offered.
  const day = today !== openedOn && chosen < String(days[0]) ? today : chosen;

  function toQuery(): FlightStatusQuery | undefined {
    if (searchType === 'FlightNo') return flightNo ? { flightNo, flyDate: day } : undefined;
    return searchType && orgCode && dstCode ? { arrApt: dstCode, depApt: orgCode, flyDate: day } : undefined;
  }
  const query = toQuery();
  const flights = useRecord(fetchFlightStatus, query, { isOnShow: true });
  const { resultCode, resultData, msg } = flights.answer ?? {};
  useEffect(() => {
    if (resultCode === 200 && !resultData && msg) Toast.info(msg);
  }, [resultCode, resultData, msg]);

  const [{ org, dst } = {}] = resultData ?? [];
  const title = {
    OrgDst: names
      ? `${names.org}-${names.dst}`
      : `${org?.airportName ?? orgCode}-${dst?.airportName ?? dstCode}`,
    // Some users type the carrier code, too.
    FlightNo: `QZ${flightNo?.replace(/^\s*QZ|\W/gi, '').slice(0, 6)}`,
  };
  return (
    <PageContainer
      title={
        query && searchType
          ? title[searchType]
          : formatMessage({ id: 'app.home.service.status', defaultMessage: '航班动态' })
      }
      trackTitle="Flight Status List"
      forceInset={{ bottom: 'never' }}
    >
      {query ? <DayStrip days={days} value={day} onChange={setChosen} /> : null}
      <RecordView record={flights} empty={<StartOver to="FlightStatusSearch" />}>
        {({ resultData: found }) => (
          <ScrollView contentContainerStyle={styles.rows}>
            {found?.map((flight, index) => (
              <FlightItem key={index} flightInfo={flight} activeDate={day} />
            ))}
          </ScrollView>
        )}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({ rows: { gap: 12, padding: 12, paddingBottom: 32 } });

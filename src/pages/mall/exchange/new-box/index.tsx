/*
 * Lets the user choose the days for a new box, whose cities are fixed and only displayed. The box
 * is loaded first, and its legs and travel dates then lead to the available days. A search opens
 * the flight picker with the chosen days added to the exchange, along with the available outbound
 * days.
 */
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { type Box, loadNewBox, toExchange, useBox } from '../box';
import type { Exchange } from '../exchange';
import { NoExchange } from '../no-exchange';
import { findDays, legsOf } from '../search-flights';
import { FixedCity, TripForm } from '../trip-form';

export { params } from '../box';

/** Form for the dates of a flight with a new box. */
export default function OrderNewRandomExchange() {
  const { formatMessage } = useIntl();
  const box = useBox();
  return (
    <PageContainer title={formatMessage({ id: 'exchange.trip.title', defaultMessage: '兑换航班' })}>
      {box ? <NewBox box={box} /> : <NoExchange />}
    </PageContainer>
  );
}

/**
 * Rendered only if there is a box, so `box.query` needs no check.
 */
function NewBox({ box }: { box: Box }) {
  const record = useRecord(loadNewBox, box.query);
  return (
    <RecordView record={record}>
      {({ info, rule }) => <Trip exchange={toExchange(box, info, { kind: 'NEW_RANDOM_PRODUCT', rule })} />}
    </RecordView>
  );
}

function Trip({ exchange }: { exchange: Exchange }) {
  const { orderId, info, isOneWay } = exchange;
  // A box without travel dates passes an empty list to `findDays`.
  const { onwardInfo, travelDateList = [], searchPageDesc } = info;
  // Without `onwardInfo` there is neither a query nor a `route` for the form. Otherwise `route` is
  // a constant, because the cities can't change on this page.
  const days = useRecord(findDays, onwardInfo && { legs: legsOf(exchange), days: travelDateList });
  return (
    <TripForm
      showsTripType
      isOneWay={isOneWay}
      from={<FixedCity name={onwardInfo?.departCity.cityNameCn} />}
      to={<FixedCity isAtEnd name={onwardInfo?.arriveCity.cityNameCn} />}
      route={onwardInfo && 'box'}
      days={days}
      onSearch={(goDay, backDay) =>
        NavigationService.push('FlyFreelyFlightPicker', {
          exchange: { ...exchange, goDay, backDay, goDays: days.answer?.goDays },
          orderId,
        })
      }
    >
      {searchPageDesc ? <Text style={styles.tip}>{searchPageDesc}</Text> : null}
    </TripForm>
  );
}

const styles = createStyle({ tip: { text: 'hint', lineHeight: 20 } });

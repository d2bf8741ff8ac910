import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { keepFreeSeats } from '@/components/flight/find-seat';
import { SeatLegend } from '@/components/flight/seat-map/seat-legend';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { createStyle } from '@/utils/theme';
import { Cabins } from '../cabins';
import { type NamedTicket, params } from '../check-in-ticket';
import { CheckInButtons } from './check-in-buttons';
import { FlightHeader } from './flight-header';
import { useCurrentTicket } from './use-current-ticket';
import { useSeatMap } from './use-seat-map';

export { params };

/** Checks a passenger in for a flight, or reserves a seat before check-in opens. */
export default function SeatSelection() {
  const { formatMessage } = useIntl();
  const { ticket } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'tickets.seat.title', defaultMessage: '选座' })}>
      {ticket ? (
        // Remounts if the open screen gets another ticket.
        <SeatChoice key={JSON.stringify(ticket)} ticket={ticket} />
      ) : (
        <StartOver to="CheckSeatSelection" />
      )}
    </PageContainer>
  );
}

function SeatChoice({ ticket: found }: { ticket: NamedTicket }) {
  const ticket = useCurrentTicket(found);
  const map = useSeatMap(ticket);
  const [chosen, setChosen] = useState('');
  const cabins = map?.seatMapInfo?.airModel?.cabinModels ?? [];
  // Somebody else may have taken the seat before the check-in.
  const isAvailable = chosen === ticket.seatNo || keepFreeSeats([{ seatNo: chosen }], cabins).length > 0;
  const picked = isAvailable ? chosen : '';
  return (
    <>
      <FlightHeader ticket={ticket} picked={picked} />
      {map ? (
        <>
          <View style={styles.map}>
            <Cabins cabins={cabins} current={ticket.seatNo} picked={picked} onPick={setChosen} />
          </View>
          <CheckInButtons
            ticket={ticket}
            map={map}
            picked={picked}
            top={
              <>
                <SeatLegend statuses={['chosen', 'free', 'current', 'taken']} />
                <FormattedMessage
                  id="flights.seat.animals"
                  defaultMessage="温馨提示：最后一排靠窗区域，可能会有小动物，感谢您的包容与爱护！"
                  style={styles.tip}
                />
              </>
            }
          />
        </>
      ) : null}
      <Loading toast visible={!map} />
    </>
  );
}

const styles = createStyle({
  map: { flex: 1, marginTop: 8, marginHorizontal: 12 },
  tip: { text: 'note', color: '$primaryColor', textAlign: 'center' },
});

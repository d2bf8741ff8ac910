import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { transparentTime } from '../flight-dates';
import { flightItemStyle } from '../flight-item-style';
import { clockOf, daysOnTheWay, lastLegOf, placeOf, type ShownFlight, terminalOf } from '../journey';

interface FlightTimesProps {
  info: ShownFlight;
  /** Names the cities beside their airports. */
  showsCities?: boolean;
}

/** When and where a journey begins and ends, with what lies between. */
export function FlightTimes({ info, showsCities }: FlightTimesProps) {
  const last = lastLegOf(info);
  const days = daysOnTheWay(info);
  const place = ({ cityName, airportName }: ShownFlight['orgAirport'], terminal?: string) =>
    placeOf({ cityName: showsCities ? cityName : undefined, airportName }, terminal);
  return (
    <View style={styles.times}>
      <View style={styles.end}>
        <Text style={styles.clock}>{clockOf(info.departTime)}</Text>
        <Text style={styles.place}>{place(info.orgAirport, info.depTerminal)}</Text>
      </View>
      <View style={styles.middle}>
        {info.totalFlightTime ? (
          <FormattedMessage
            id="flights.detail.total"
            defaultMessage="总{time}"
            values={{ time: transparentTime(info.totalFlightTime) }}
            style={styles.note}
          />
        ) : null}
        <StopKind info={info} />
        <StopNote info={info} />
      </View>
      <View style={styles.end}>
        <View style={styles.arrival}>
          <Text style={styles.clock}>{clockOf(last.arrivalTime)}</Text>
          {days ? (
            <FormattedMessage
              id="flights.detail.daysLater"
              defaultMessage="+{days}天"
              values={{ days }}
              style={styles.days}
            />
          ) : null}
        </View>
        <Text style={[styles.place, styles.toTheRight]}>{place(last.dstAirport, last.arrTerminal)}</Text>
      </View>
    </View>
  );
}

function StopKind({ info: { moreFlights, stopInfos } }: { info: ShownFlight }) {
  const kind = moreFlights?.length
    ? ({ id: 'flights.detail.connection', defaultMessage: '中转' } as const)
    : stopInfos?.length
      ? ({ id: 'flights.detail.stopOver', defaultMessage: '经停' } as const)
      : ({ id: 'flights.detail.direct', defaultMessage: '直飞' } as const);
  return (
    <View style={styles.kind}>
      <FormattedMessage {...kind} style={styles.kindText} />
      <View style={[flightItemStyle.divideLine, styles.arrow]}>
        <View style={flightItemStyle.divideArrow} />
      </View>
    </View>
  );
}

/** Where people change, or how long they wait where the flight stops. */
function StopNote({ info: { moreFlights, stopInfos, dstAirport, arrTerminal } }: { info: ShownFlight }) {
  const [stop] = stopInfos ?? [];
  if (moreFlights?.length) {
    return (
      <Text style={styles.note}>
        {dstAirport.airportName} {terminalOf(arrTerminal)}
      </Text>
    );
  }
  if (!stop) return null;
  return (
    <>
      <Text style={styles.note}>{stop.airportName}</Text>
      <FormattedMessage
        id="flights.detail.stay"
        defaultMessage="停留{time}"
        values={{ time: transparentTime(stop.time ?? 0) }}
        style={styles.note}
      />
    </>
  );
}

const styles = createStyle({
  times: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  end: { flex: 1 },
  arrival: { flexDirection: 'row', justifyContent: 'flex-end' },
  clock: { fontSize: 24, fontWeight: '500', lineHeight: 32, color: '$colorText' },
  days: { fontSize: 10, lineHeight: 16, color: '$primaryColorRed' },
  place: { fontSize: 12, lineHeight: 16, color: '$colorBtnText' },
  toTheRight: { textAlign: 'right' },
  middle: { alignItems: 'center', width: 84 },
  note: { fontSize: 11, lineHeight: 15, textAlign: 'center', color: '$colorBtnText' },
  kind: { alignItems: 'center', marginVertical: 3 },
  kindText: {
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderColor: '$colorTextAssist',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 14,
    color: '$colorBtnText',
  },
  arrow: { width: 76, marginTop: 5 },
});

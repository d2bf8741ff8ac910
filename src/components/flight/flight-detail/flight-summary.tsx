import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { FlightJourney } from '@/services/types/flight/search';
import { Icon } from '../../icon/icon';
import { CornerBadges } from '../corner-badges';
import { getWeekDate, transparentTime } from '../flight-dates';
import { daysOnTheWay, flightNameOf, lastLegOf, terminalOf } from '../journey';
import { flightDetailStyles as styles } from './flight-detail-styles';

/** The page's title: `<PageContainer titleType="flight" title={<FlightTitle journey={journey} />}>`. */
export const FlightTitle = ({ journey }: { journey: FlightJourney }) => (
  <Text role="heading" numberOfLines={1} style={styles.headerTitle}>
    {journey.orgAirport.cityName}{' '}
    <Icon type="icon-qifei_take-off-one" size={16} color="#0F2063" style={styles.headerIcon} />{' '}
    {lastLegOf(journey).dstAirport.cityName}
  </Text>
);

interface FlightSummaryProps {
  journey: FlightJourney;
  /** Marks a journey that is sold through. */
  showThroughBadge?: boolean;
}

/** When and where a journey leaves and lands, and who flies it. */
export function FlightSummary({ journey, showThroughBadge = false }: FlightSummaryProps) {
  const { formatMessage } = useIntl();
  const {
    departDate,
    departTime,
    totalFlightTime = 0,
    stopInfos = [],
    moreFlights = [],
    planeType,
  } = journey;
  const last = lastLegOf(journey);
  const days = daysOnTheWay(journey);

  return (
    <View style={styles.detailHeader}>
      <CornerBadges journey={journey} showThroughBadge={showThroughBadge} />
      <Text style={styles.time}>
        {departDate} {getWeekDate(departDate)}
      </Text>
      <View style={styles.detailTimeContainer}>
        <View style={styles.startPlaceContainer}>
          <Text style={styles.flightTime}>{departTime}</Text>
          <Text style={styles.flightCity}>{journey.orgAirport.cityName}</Text>
          <Text style={styles.flightPlace}>
            {journey.orgAirport.airportName} {terminalOf(journey.depTerminal)}
          </Text>
        </View>
        <View style={styles.markedContainer}>
          <Text style={styles.flightTotalTime}>
            {formatMessage(
              { id: 'flights.detail.total', defaultMessage: '总{time}' },
              { time: transparentTime(totalFlightTime) },
            )}
          </Text>
          <Arrow type={stopInfos.length} isTransfer={moreFlights.length > 0} />
          <StopLine journey={journey} />
        </View>
        <View style={styles.endPlaceContainer}>
          <View style={styles.detailFlightTime}>
            <Text style={styles.flightTime}>{last.arrivalTime}</Text>
            {days === 0 ? null : (
              <Text style={styles.moreDays}>
                {formatMessage({ id: 'flights.detail.daysLater', defaultMessage: '+{days}天' }, { days })}
              </Text>
            )}
          </View>
          <Text style={[styles.flightCity, styles.toTheRight]}>{last.dstAirport.cityName}</Text>
          <Text style={[styles.flightPlace, styles.toTheRight]}>
            {last.dstAirport.airportName} {terminalOf(last.arrTerminal)}
          </Text>
        </View>
      </View>
      <View style={styles.detailFlightType}>
        <Text style={styles.itemFlightType}>{flightNameOf(journey)}</Text>
        {planeType ? (
          <>
            <Text style={styles.typeDivide}>/</Text>
            <Text style={styles.itemFlightType}>
              {formatMessage(
                { id: 'flights.detail.aircraft', defaultMessage: '机型{type}' },
                { type: planeType },
              )}
            </Text>
          </>
        ) : null}
      </View>
    </View>
  );
}

/** Where people change, or how long they stay where the flight stops on its way. */
function StopLine({ journey: { moreFlights, stopInfos, dstAirport } }: { journey: FlightJourney }) {
  const [stop] = stopInfos ?? [];
  if (moreFlights?.length) {
    return (
      <View style={styles.stopOverContainer}>
        <Text style={styles.stopOver}>{dstAirport.airportName}</Text>
      </View>
    );
  }
  if (!stop) return null;
  return (
    <View style={styles.stopOverContainer}>
      <Text style={styles.stopOver}>{stop.airportName}</Text>
      <FormattedMessage
        id="flights.detail.stay"
        defaultMessage="停留{time}"
        values={{ time: transparentTime(stop.time ?? 0) }}
        style={styles.stopOverDuration}
      />
    </View>
  );
}

interface ArrowProps {
  /** How often the flight stops on its way. */
  type?: number;
  isTransfer?: boolean;
}

export function Arrow({ type = 0, isTransfer }: ArrowProps) {
  const kind = isTransfer
    ? ({ id: 'flights.detail.connection', defaultMessage: '中转' } as const)
    : type > 0
      ? ({ id: 'flights.detail.stopOver', defaultMessage: '经停' } as const)
      : ({ id: 'flights.detail.direct', defaultMessage: '直飞' } as const);
  return (
    <>
      <View style={styles.divideLine}>
        <View style={styles.divideArrow} />
      </View>
      <FormattedMessage {...kind} style={styles.divideFlightType} />
    </>
  );
}

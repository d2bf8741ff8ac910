import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { textColumn } from '@/kit/inert';
import { convertMinutesToDHM } from '@/utils/dates';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { transparentTime } from './flight-dates';
import { joinedPlaceOf, type ShownFlight, terminalOf, travelTimeOf } from './journey';

interface JourneyPathProps {
  journey: ShownFlight;
  /** Shows the type of the journey below the arrow instead of above. */
  showsTypeBelow?: boolean;
  /** Shows a clock icon and formats the duration with days. */
  hasClock?: boolean;
  /** Also shows the city of a stop. */
  showsCity?: boolean;
  /** Also shows the terminal of a transfer. */
  showsTerminal?: boolean;
  /** Must set the width. */
  style: StyleProp<ViewStyle>;
}

/** Shows the duration, the type and the stop or transfer of a journey. */
export function JourneyPath({
  journey,
  showsTypeBelow,
  hasClock,
  showsCity,
  showsTerminal,
  style,
}: JourneyPathProps) {
  const minutes = travelTimeOf(journey);
  return (
    <View {...textColumn} style={[styles.path, style]}>
      {!minutes ? null : hasClock ? (
        <View style={styles.time}>
          <Icon type="shijian-xianxing" size="xxs" color={themes.$lightGray} />
          <Text style={styles.note}>{convertMinutesToDHM(minutes)}</Text>
        </View>
      ) : (
        <FormattedMessage
          id="flights.detail.total"
          defaultMessage="总{time}"
          values={{ time: transparentTime(minutes) }}
          style={styles.note}
        />
      )}
      <View style={[styles.kind, showsTypeBelow && styles.upsideDown]}>
        <FormattedMessage {...kindOf(journey)} style={styles.name} />
        <PathArrow style={styles.arrow} />
      </View>
      <StopNote journey={journey} showsCity={showsCity} showsTerminal={showsTerminal} />
    </View>
  );
}

export const PathArrow = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]}>
    <View style={styles.head} />
  </View>
);

function kindOf({ moreFlights, stopInfos }: ShownFlight) {
  if (moreFlights?.length) return { id: 'flights.detail.connection', defaultMessage: '中转' } as const;
  if (stopInfos?.length) return { id: 'flights.detail.stopOver', defaultMessage: '经停' } as const;
  return { id: 'flights.detail.direct', defaultMessage: '直飞' } as const;
}

function StopNote({
  journey: { moreFlights, stopInfos, dstAirport, arrTerminal },
  showsCity,
  showsTerminal,
}: Pick<JourneyPathProps, 'journey' | 'showsCity' | 'showsTerminal'>) {
  const [stop] = stopInfos ?? [];
  if (moreFlights?.length) {
    return (
      <Text style={styles.note}>
        {dstAirport.airportName} {showsTerminal ? terminalOf(arrTerminal) : null}
      </Text>
    );
  }
  if (!stop) return null;
  return (
    <>
      <Text style={styles.note}>{showsCity ? joinedPlaceOf(stop) : stop.airportName}</Text>
      {stop.time ? (
        <FormattedMessage
          id="flights.detail.stay"
          defaultMessage="停留{time}"
          values={{ time: transparentTime(stop.time) }}
          style={styles.note}
        />
      ) : null}
    </>
  );
}

const styles = createStyle({
  line: { width: 100, height: 1, backgroundColor: '$colorTextPlaceholder' },
  head: {
    position: 'absolute',
    right: 0,
    bottom: 2,
    width: 7,
    height: 1,
    backgroundColor: '$colorTextPlaceholder',
    transform: [{ rotate: '40deg' }],
  },
  path: { alignItems: 'center' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  note: { text: 'tiny', textAlign: 'center' },
  kind: { alignSelf: 'stretch', alignItems: 'center', gap: 5, marginVertical: 3 },
  upsideDown: { flexDirection: 'column-reverse' },
  name: {
    text: 'tiny',
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderColor: '$colorTextAssist',
    borderRadius: 2,
  },
  arrow: { width: '90%' },
});

import { View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { ExternalStatusRecord } from '@/services/types/flight/status';
import { createStyle, themes } from '@/utils/theme';
import { type StatusLook, statusKeyOf, statusLookInFull } from '../flight-status';
import { type GroundCell, KnownGroundCells } from '../ground-cells';
import { FlightTimes } from './flight-times';

/** The other source has words of its own. */
const SAME_WORDS: Partial<Record<string, string>> = { 起飞: '已起飞', 到达: '已到达' };

const lookOf = (word = ''): StatusLook | undefined =>
  word === '计划'
    ? { label: { id: 'trips.status.plan', defaultMessage: '计划' }, color: themes.$statusBasic }
    : statusLookInFull(statusKeyOf(SAME_WORDS[word] ?? word));

/** What another source says of the flight, with what follows when it had to land elsewhere. */
export function ThirdData({ flightInfo: flight = {} }: { flightInfo?: ExternalStatusRecord }) {
  const cells: GroundCell[] = [
    { name: { id: 'trips.status.alternate', defaultMessage: '备降机场' }, value: flight.alternateAirport },
    {
      name: { id: 'trips.status.leavesAgain', defaultMessage: '备降返航后起飞时间' },
      value: flight.deptAlternateTime,
    },
    {
      name: { id: 'trips.status.arrivesThen', defaultMessage: '备降返航后到达时间' },
      value: flight.destAlternateTime,
    },
  ];
  return (
    <>
      <FormattedMessage
        id="trips.status.external"
        defaultMessage="下方为第三方提供的航班动态数据："
        role="heading"
        style={styles.heading}
      />
      <View style={styles.card}>
        <FlightTimes flight={flight} status={lookOf(flight.status)} />
        <KnownGroundCells cells={cells} />
        <FormattedMessage
          id="trips.status.source"
          defaultMessage="数据来源：航旅纵横"
          style={styles.source}
        />
      </View>
    </>
  );
}

const styles = createStyle({
  heading: { text: 'note', marginTop: 4 },
  card: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  source: {
    text: 'tiny',
    paddingHorizontal: 12,
    paddingBottom: 10,
    color: '$colorTextAssist',
    textAlign: 'right',
  },
});

import { Section } from '@/components/page/section';
import type { StateInfo } from '@/components/page/state';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { ExternalStatusRecord } from '@/services/types/flight/status';
import { createStyle } from '@/utils/theme';
import { flightStateInFull, statusKeyOf } from '../flight-status';
import { type GroundCell, KnownGroundCells } from '../ground-cells';
import { FlightTimes } from './flight-times';

/** Maps the other source's texts to ours. */
const STATUS_SYNONYMS: Partial<Record<string, string>> = { 起飞: '已起飞', 到达: '已到达' };

const lookOf = (word = ''): StateInfo | undefined =>
  word === '计划'
    ? { name: () => translate('trips.status.plan', '计划'), tone: 'waiting' }
    : flightStateInFull(statusKeyOf(STATUS_SYNONYMS[word] ?? word));

/** The flight's data from another source, and the further flight after a diversion. */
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
      <Section isFull>
        <FlightTimes flight={flight} status={lookOf(flight.status)} />
        <KnownGroundCells cells={cells} />
        <FormattedMessage
          id="trips.status.source"
          defaultMessage="数据来源：航旅纵横"
          style={styles.source}
        />
      </Section>
    </>
  );
}

const styles = createStyle({
  heading: { text: 'note', marginTop: 4 },
  source: {
    text: 'tiny',
    paddingHorizontal: 12,
    paddingBottom: 10,
    color: '$colorTextAssist',
    textAlign: 'right',
  },
});

/*
 * Draws a card for one flight, with its number, plane type, times and an info card for the
 * airline. A full flight stays visible but can't be pressed, and a translucent mask with a warning
 * covers it. Whether a flight is full is decided by the caller.
 */
import { Text, View } from 'react-native';
import { FlightTimes } from '@/components/flight/flight-info/flight-times';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { ProductRule } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { FlightInfoCard } from './flight-info-card';

interface FlightRowProps {
  flight: FlightJourney;
  /**
   * Only passed on to the info card, which also gets the airline code: `realAirlineCode`, or
   * `airlineCode` if that is empty.
   */
  rule?: ProductRule;
  /**
   * Adds the note that times are local. A missing value counts as false.
   */
  isInter?: boolean;
  /** Fewer seats are left than there are passengers. */
  isFull: boolean;
  /**
   * Not called for a full flight, because its press area is disabled.
   */
  onSelect: () => void;
}

/** Shows a flight that a product can be exchanged for. */
export const FlightRow = ({ flight, rule, isInter, isFull, onSelect }: FlightRowProps) => (
  <PressArea
    disabled={isFull}
    onPress={onSelect}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Text style={styles.name}>{[flight.flightNo, flight.planeType].filter(Boolean).join(' / ')}</Text>
    <FlightTimes info={flight} cities="above" />
    {isInter ? (
      <FormattedMessage
        id="flights.list.localTimes"
        defaultMessage="注：所有出发到达时间均为当地时间"
        style={styles.note}
      />
    ) : null}
    <FlightInfoCard realAirlineCode={flight.realAirlineCode || flight.airlineCode} productRule={rule} />
    {isFull ? (
      <View style={styles.mask}>
        <View style={styles.warning}>
          <Icon type="icon-information" size={14} color={ORANGE} />
          <FormattedMessage
            id="exchange.flights.tooFewSeats"
            defaultMessage="剩余座位数小于订单乘机人数量，请选择其他航班"
            style={styles.warningText}
          />
        </View>
      </View>
    ) : null}
  </PressArea>
);

/**
 * Has to stand above `styles`, which reads it while the module loads. `FlightRow` may stand before
 * it, since it reads the color only when it renders.
 */
const ORANGE = '#FB6404';

/**
 * The zero offsets of `mask` stretch it over the whole card, and the hidden overflow of `card`
 * clips it to the rounded corners.
 */
const styles = createStyle({
  card: { padding: 12, borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  pressed: { backgroundColor: '$panelBackground' },
  name: { text: 'note', marginBottom: 16 },
  note: { text: 'tiny', marginTop: 8, color: '$colorTextNote' },
  mask: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    padding: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingHorizontal: 6,
    borderRadius: '$radius_sm',
    backgroundColor: '#FFE6D7',
  },
  warningText: { text: 'small', flex: 1, color: ORANGE },
});

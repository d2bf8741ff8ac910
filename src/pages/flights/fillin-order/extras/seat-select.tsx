import { useState } from 'react';
import { Text, View } from 'react-native';
import type { ChosenPassenger } from '@/components/flight/booking-records';
import { DirectionHeading } from '@/components/flight/direction-heading';
import { useFlightBooking } from '@/components/flight/flight-context';
import { savedPassengerName } from '@/components/flight/passenger-name';
import { PelsaCommonModal } from '@/components/flight/pelsa-common-modal';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import { createStyle, themes } from '@/utils/theme';
import { MissingMark } from '../missing';
import { extrasStyles } from './extras-styles';

type Id = ChosenPassenger['id'];

/** Assigns the seats included in the fares to passengers. */
export function SeatSelect() {
  const { formatMessage } = useIntl();
  const { order, flightStore, updateSelectSeat } = useFlightBooking();
  const { passengers = [], onePriceSeatInfo } = order;
  const { goSeatList = [], backSeatList = [] } = onePriceSeatInfo ?? {};
  const seated = passengers.filter(({ passengerType }) => passengerType !== 'INF');

  const directions = [
    { direction: 'go', seats: goSeatList, flight: flightStore.goFlightDetail },
    { direction: 'back', seats: backSeatList, flight: flightStore.backFlightDetail },
  ] as const;
  const sold = directions.filter(({ seats }) => seats.length > 0);
  if (!seated.length || !sold.length) return null;
  return (
    <MissingMark place="seats">
      <Section title={formatMessage({ id: 'flights.seats.title', defaultMessage: '座位信息' })}>
        {sold.map(({ direction, seats, flight }) => (
          <View key={direction}>
            <DirectionHeading direction={direction} from={flight ?? undefined} to={flight ?? undefined} />
            {seated.map(passenger => (
              <SeatRow
                key={passenger.id}
                passenger={passenger}
                seats={seats}
                onChange={seatNo => updateSelectSeat(assign(seats, seatNo, passenger.id), direction)}
              />
            ))}
          </View>
        ))}
      </Section>
    </MissingMark>
  );
}

/** A passenger has one seat. Choosing it again frees it. */
const assign = (seats: readonly SeatMapSeat[], seatNo: string | undefined, passengerId: Id) =>
  seats.map(seat => {
    if (seat.passengerId === passengerId) return { ...seat, passengerId: undefined };
    return seat.seatNo === seatNo ? { ...seat, passengerId } : seat;
  });

interface SeatRowProps {
  passenger: ChosenPassenger;
  seats: readonly SeatMapSeat[];
  onChange: (seatNo?: string) => void;
}

function SeatRow({ passenger, seats, onChange }: SeatRowProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const own = seats.find(({ passengerId }) => passengerId === passenger.id);
  return (
    <>
      <PressArea onPress={() => setIsOpen(true)} style={extrasStyles.field}>
        <Text numberOfLines={1} style={[extrasStyles.label, styles.name]}>
          {savedPassengerName(passenger)}
        </Text>
        <Text style={[extrasStyles.label, !own && styles.placeholder]}>
          {own?.seatNo ?? formatMessage({ id: 'flights.seats.none', defaultMessage: '请选择座位' })}
        </Text>
        <Icon type="right" size={12} color={themes.$colorTextNote} />
      </PressArea>
      <PelsaCommonModal
        visible={isOpen}
        title={formatMessage({ id: 'flights.seats.choose', defaultMessage: '选择座位' })}
        closeable
        onClose={close}
      >
        {seats.map(({ seatNo, passengerId }) => {
          const isOwn = passengerId === passenger.id;
          const isTaken = !!passengerId && !isOwn;
          return (
            <PressArea
              key={seatNo}
              role="checkbox"
              aria-checked={!!passengerId}
              aria-disabled={isTaken}
              dims={!isTaken}
              onPress={() => {
                if (isTaken) return;
                onChange(seatNo);
                close();
              }}
              style={styles.seat}
            >
              <Text style={[styles.seatNo, isTaken && styles.placeholder]}>{seatNo}</Text>
              <Icon
                type={passengerId ? 'finish' : 'circle'}
                size={18}
                color={isOwn ? themes.$primaryColor : themes.$colorTextPlaceholder}
              />
            </PressArea>
          );
        })}
      </PelsaCommonModal>
    </>
  );
}

const styles = createStyle({
  name: { flex: 1 },
  placeholder: { color: '$colorTextPlaceholder' },
  seat: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 48 },
  seatNo: { text: 'large', minWidth: 40, textAlign: 'center' },
});

/*
 * Shows an extra that is chosen per passenger and flight, with its total price and a summary of
 * the choices. The choosing itself happens on another screen: a press passes it the booking and a
 * `choice` tied to `updatePassengers`. The chosen extras are read from the passengers in the
 * booking context, not from state of this row. The meal and checked baggage rows both use it and
 * differ only in their props.
 */
import { Text } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { useRouteParams } from '@/app/shell/route-params';
import { amountText, listExtras, ofFlight } from '@/components/extras/chosen-extras';
import { useFlightBooking } from '@/components/flight/flight-context';
import { tripTypeParams } from '@/components/flight/use-booked-directions';
import { Row } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import type { ExtraType } from '@/services/types/codes';
import { extrasStyles as styles } from './extras-styles';
import { TripSummary } from './trip-summary';

interface PassengerExtrasProps {
  /** "CS" or "XL". */
  type: ExtraType;
  title: string;
  note?: string;
  /** Toast shown while no passenger is chosen. */
  noPassenger: string;
  /** Shown for infants, who can't have this extra. */
  notForInfants: string;
  /** The screen that chooses the extra. */
  screen: 'Meal' | 'CheckedBaggage';
}

/** The row of an extra that is chosen per passenger and flight, with the current choice. */
export function PassengerExtras({
  type,
  title,
  note,
  noPassenger,
  notForInfants,
  screen,
}: PassengerExtrasProps) {
  const { formatMessage } = useIntl();
  const { ancilInfo, order, updatePassengers, getBooking } = useFlightBooking();
  // Links the screen's result to `updatePassengers`, so the row needs no code of its own for
  // storing it.
  const choice = useChoice(updatePassengers);
  const { tripType } = useRouteParams(tripTypeParams);
  const { passengers = [] } = order;
  // Asks for nothing but `productType`, so the same test fits the products on offer and the extras
  // already chosen.
  const isOfType = ({ productType }: { productType?: ExtraType }) => productType === type;
  // One flight that offers this type is enough to show the row. A flight without a product list
  // counts as offering none.
  if (!ancilInfo.flightProducts.some(({ anclProducts }) => anclProducts?.some(isOfType))) return null;
  // Gathers the extras of all passengers on all flights: two passengers with a meal on each of two
  // flights give four lines, and the total covers them all. While it is empty, neither the total
  // nor the summary is shown.
  const chosen = passengers.flatMap(({ anclProducts = [] }) => anclProducts).filter(isOfType);

  return (
    <Row
      label={title}
      note={note}
      value={
        chosen.length > 0 ? (
          <Text style={styles.label}>
            <FormattedMessage id="flights.extras.total" defaultMessage="已选合计：" />
            <Text style={styles.price}>{amountText(chosen)}</Text>
          </Text>
        ) : null
      }
      onPress={() =>
        passengers.length > 0
          ? NavigationService.navigate(screen, { booking: getBooking(), choice, tripType })
          : Toast.info(noPassenger)
      }
    >
      {chosen.length > 0 ? (
        <TripSummary
          describe={({ passengerType, anclProducts }, { flightNo }) => {
            // Narrows the passenger's extras to this type and this flight. The list can be empty
            // even though the summary is shown, because someone else or another flight may have
            // the extra.
            const lines = ofFlight(anclProducts, type, flightNo);
            const text = lines.length
              ? formatMessage(
                  { id: 'flights.extras.chosen', defaultMessage: '已选：{list}' },
                  { list: listExtras(lines) },
                )
              : formatMessage({ id: 'flights.extras.none', defaultMessage: '未选择' });
            // For infants the explanation replaces the list, so they don't appear as passengers
            // who simply haven't chosen yet.
            return { text: passengerType === 'INF' ? notForInfants : text, amount: amountText(lines) };
          }}
        />
      ) : null}
    </Row>
  );
}

import { useRouteParams } from '@/app/shell/route-params';
import { ofFlight } from '@/components/extras/chosen-extras';
import { ExtrasPage } from '@/components/extras/extras-page';
import { MealCard } from '@/components/extras/meal-card';
import { NoOffer } from '@/components/extras/no-offer';
import { FlightProvider } from '@/components/flight/flight-context';
import { savedPassengerName } from '@/components/flight/passenger-name';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { NoFlight } from '../no-flight';
import { extrasParams, useChosenExtras } from '../use-chosen-extras';

export const params = extrasParams;

/** Chooses meals for a trip that is being booked. */
export default function Meal() {
  const { booking } = useRouteParams(params);
  return booking ? (
    <FlightProvider booking={booking}>
      <Meals />
    </FlightProvider>
  ) : (
    <NoFlight trackTitle="餐食" />
  );
}

function Meals() {
  const { formatMessage } = useIntl();
  const { passengers, directions, offeredOn, total, change, confirm } = useChosenExtras(ANCL_TYPE.CS);
  return (
    <ExtrasPage
      title={formatMessage({ id: 'flights.price.meals', defaultMessage: '餐食' })}
      directions={directions}
      total={total}
      onConfirm={confirm}
    >
      {({ flightNo }) => {
        const meals = offeredOn(flightNo);
        return (
          <>
            {meals.length > 0 ? null : (
              <NoOffer>
                <FormattedMessage id="flights.meals.empty" defaultMessage="当前航段暂不提供餐食购买" />
              </NoOffer>
            )}
            {passengers.map(passenger => (
              <MealCard
                key={passenger.id}
                name={savedPassengerName(passenger)}
                isInfant={passenger.passengerType === 'INF'}
                meals={meals}
                chosen={ofFlight(passenger.anclProducts, ANCL_TYPE.CS, flightNo)}
                onChange={(meal, count) => change(passenger, meal, { flightNo, count })}
              />
            ))}
          </>
        );
      }}
    </ExtrasPage>
  );
}

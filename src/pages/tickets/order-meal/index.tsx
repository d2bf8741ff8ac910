import { ofFlight } from '@/components/extras/chosen-extras';
import { MealCard } from '@/components/extras/meal-card';
import { NoOffer } from '@/components/extras/no-offer';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import type { ServicedPassenger } from '@/services/types/flight/ancillaries';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { PurchasePage } from '../purchase-page';
import { servedName, useExtrasPurchase } from '../use-extras-purchase';

/** Passengers who have refunded or changed their tickets need no meal. Without a flight, one valid ticket is enough. */
const isTicketed = ({ tickets = [] }: ServicedPassenger, flight?: string) =>
  !tickets.length ||
  tickets.some(({ status, flightNo }) => status === 'TICKETED' && (!flight || flightNo === flight));

export { params } from '../use-extras-purchase';

/** Sells meals for an issued ticket. */
export default function OrderMeal() {
  const { formatMessage } = useIntl();
  const purchase = useExtrasPurchase(ANCL_TYPE.CS, { isServed: isTicketed });
  const { isTicket, passengers, offeredOn, choosers, change } = purchase;
  return (
    <PurchasePage
      title={formatMessage({ id: 'flights.price.meals', defaultMessage: '餐食' })}
      purchase={purchase}
      sumText={formatMessage(
        { id: 'tickets.purchase.mealSum', defaultMessage: '共{count}人选择 合计： ' },
        { count: choosers },
      )}
    >
      {({ flightNo }) => {
        const meals = offeredOn(flightNo);
        if (!meals.length)
          return (
            <NoOffer>
              <FormattedMessage id="flights.meals.empty" defaultMessage="当前航段暂不提供餐食购买" />
            </NoOffer>
          );
        return passengers
          .filter(passenger => isTicket || isTicketed(passenger, flightNo))
          .map((passenger, index) => (
            <MealCard
              key={passenger.passengerInfo?.passengerId ?? index}
              name={servedName(passenger)}
              isInfant={passenger.passengerInfo?.type === 'INF'}
              isIssued
              meals={meals}
              chosen={ofFlight(passenger.anclProducts, ANCL_TYPE.CS, flightNo)}
              onChange={(meal, count) => change(passenger, meal, { flightNo, count })}
            />
          ));
      }}
    </PurchasePage>
  );
}

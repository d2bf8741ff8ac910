/*
 * Shows the free meals that come with the chosen fares and lets the user decline them. The row
 * appears if at least one fare in either direction has such a meal. The parent owns the answer and
 * gets changes through `onChange`, while the passengers and fares come from the booking context.
 * Unless the meals are declined, a summary tells what is given to the passengers on their flights.
 */
import { Text } from 'react-native';
import { amountText, listExtras } from '@/components/extras/chosen-extras';
import { hasFreeMeal, isFreeMeal } from '@/components/flight/fare-facts';
import { useFlightBooking } from '@/components/flight/flight-context';
import { RowBox } from '@/components/form/row-box';
import { PureImage } from '@/components/image/pure-image';
import { Row } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { extrasStyles } from './extras-styles';
import { TripSummary } from './trip-summary';

interface FreeMealItemProps {
  /**
   * Stores the refusal, so the checkbox shows the opposite: false means ticked, and unticking
   * reports true.
   */
  refusemeal: boolean;
  onChange: (refusemeal: boolean) => void;
}

/** Free meals of a campaign fare, which can be declined. */
export function FreeMealItem({ refusemeal, onChange }: FreeMealItemProps) {
  const { formatMessage } = useIntl();
  const { brands, order } = useFlightBooking();
  // Both directions are searched together, so a meal on the return flight alone is enough to show
  // the row.
  if (![...brands.goBrand, ...brands.backBrand].some(hasFreeMeal)) return null;
  const title = formatMessage({ id: 'flights.freeMeal.title', defaultMessage: '赠送餐食' });
  return (
    <Row
      label={
        <>
          <PureImage source={require('@/images/free-cs/1111.png')} style={styles.picture} />
          <Text style={extrasStyles.title}>{title}</Text>
        </>
      }
      note={formatMessage({
        id: 'flights.freeMeal.note',
        defaultMessage: '您已获得双11赠送餐食，如不需要可取消勾选',
      })}
      value={
        <RowBox checked={!refusemeal} onChange={isWanted => onChange(!isWanted)} accessibilityLabel={title} />
      }
    >
      {!refusemeal && order.passengers?.length ? (
        <>
          <TripSummary
            describe={({ passengerType }, _leg, fare) => {
              // Infants take no part in the campaign, as the terms below the summary say, so there
              // is nothing to describe for them.
              if (passengerType === 'INF') return undefined;
              const meal = fare?.anclProducts?.find(isFreeMeal);
              // The quantity included in the fare becomes the `count`, so the meal can be listed
              // like a chosen extra: a `saleQuantity` of 2 is shown as two. A flight without a
              // free meal gives an empty list and falls back to the "none" text.
              const given = meal ? [{ ...meal, count: meal.saleQuantity }] : [];
              const none = formatMessage({ id: 'flights.freeMeal.none', defaultMessage: '该航段不赠送' });
              return { text: listExtras(given) || none, amount: amountText(given) };
            }}
          />
          <FormattedMessage
            id="flights.freeMeal.terms"
            defaultMessage="本次活动适用于成人儿童旅客，婴儿不参加本次活动"
            style={styles.terms}
          />
        </>
      ) : null}
    </Row>
  );
}

const styles = createStyle({
  picture: { width: 29, height: 20 },
  terms: { text: 'tiny', marginTop: 8, color: '$primaryColorRed' },
});

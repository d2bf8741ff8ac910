/*
 * Shows the old trip, the new trip and the costs per passenger, and submits the change when the
 * user confirms. It needs a change that already holds a flight and a fare, and shows a placeholder
 * otherwise. The cost rows and the sum in the foot bar read the same sale prices of the fare,
 * matched by passenger type. Submitting is left to a hook, whose busy state disables the button
 * and shows the loading toast.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { FlightInfo } from '@/components/flight/flight-info/flight-info';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { NoticeBox } from '@/components/page/notice-box';
import { Row, Section } from '@/components/page/section';
import { FormatFee } from '@/components/price/format-fee';
import { ticketFor, toFare, toJourney } from '@/components/ticket-order/order-trip';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import type { FlightBrand } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { type NewFlight, useChange } from '../flight-change';
import { NoChange } from '../no-change';
import { ReschedulePassenger } from '../reschedule-passenger';
import { getChangePrice, getChangeTotal } from './change-price';
import { useSubmitChange } from './use-submit-change';

export { params } from '../flight-change';

/** Shows a change with its price, and submits it. */
export default function RequestReschedulePreOrder() {
  const { formatMessage } = useIntl();
  const started = useChange();
  // A change starts out with neither a flight nor a fare, so both have to be checked before the
  // confirmation can be drawn.
  const { flight, fare } = started?.change ?? {};
  return (
    <PageContainer title={formatMessage({ id: 'tickets.change.confirm', defaultMessage: '确认订单' })}>
      {started && flight && fare ? <Confirmation {...started} flight={flight} fare={fare} /> : <NoChange />}
    </PageContainer>
  );
}

/**
 * Declares the flight and the fare as required, although they are optional in the change. The
 * check in the parent then holds for all the code below.
 */
interface ConfirmationProps extends NonNullable<ReturnType<typeof useChange>> {
  flight: NewFlight;
  fare: FlightBrand;
}

/**
 * Draws both trips with the same component: the old one from the legs of the order, the new one
 * from the picked flight with its fare as the single brand. The new fare takes isInter from the
 * order, so both trips are treated alike.
 */
function Confirmation({ change, part, oldFlight, flight, fare }: ConfirmationProps) {
  const { formatMessage } = useIntl();
  const { order, passengers } = change;
  const { goJourneys = [], itemInfo } = order;
  // Compares with the text '0', so an order without itemInfo or isCn gives false.
  const isInter = itemInfo?.isCn === '0';
  // Takes the first ticket found for the old flight among all passengers of the order, not just
  // those who change. Passengers without such a ticket are dropped by the empty array. If nobody
  // has one, describe uses its default and shows the flight number alone.
  const [oldTicket] = (order.passengers ?? []).flatMap(passenger => ticketFor(passenger, oldFlight) ?? []);
  // Two adults with a changePrice of 100 and a changeFee of 50 put 100, 50, 100 and 50 into the
  // sum.
  const totalPrice = getChangeTotal(fare, passengers);

  // Leaves out missing parts instead of leaving gaps: flight QZ5742 without a brand name but with
  // cabin Y becomes "QZ5742 Y舱" in the default text.
  const describe = (
    flightNo: string,
    { brandInfo, cabinCode }: Pick<FlightBrand, 'brandInfo' | 'cabinCode'> = {},
  ) =>
    [
      flightNo,
      brandInfo?.brandName,
      cabinCode &&
        formatMessage({ id: 'flights.fare.cabin', defaultMessage: '{code}舱' }, { code: cabinCode }),
    ]
      .filter(Boolean)
      .join(' ');

  // The hook works out the total again from this fare and these passengers. Both places must keep
  // using getChangeTotal, or the amount sent could differ from the amount shown.
  const [submit, isSubmitting] = useSubmitChange(change, part, flight, fare);

  return (
    <>
      {fare.tip ? <NoticeBox>{fare.tip}</NoticeBox> : null}
      <ScrollView contentContainerStyle={styles.content}>
        <Section
          isFull
          title={formatMessage({ id: 'tickets.change.before', defaultMessage: '变更前行程' })}
          aside={describe(oldFlight.flightNo, oldTicket)}
        >
          <FlightInfo
            flightStore={{ goFlightDetail: toJourney(goJourneys) }}
            brands={{ goBrand: goJourneys.map(leg => toFare(leg, passengers, isInter)) }}
            tripType="OW"
          />
        </Section>
        <Section
          isFull
          title={formatMessage({ id: 'tickets.change.after', defaultMessage: '变更后行程' })}
          aside={describe(flight.flightNo, fare)}
        >
          <FlightInfo
            flightStore={{ goFlightDetail: flight }}
            brands={{ goBrand: [{ ...fare, isInter }] }}
            tripType="OW"
          />
        </Section>
        {passengers.map((passenger, index) => {
          // A passenger without a type is priced as ADT. If the fare has no price for the type,
          // both amounts are undefined here and add no number to the total.
          const { changePrice, changeFee } = getChangePrice(fare, passenger) ?? {};
          return (
            <View key={passenger.passengerInfo.passengerId ?? index} style={styles.passenger}>
              <ReschedulePassenger passengers={[passenger]} />
              <Section
                isList
                title={formatMessage({ id: 'tickets.change.costs', defaultMessage: '改期费用' })}
              >
                <Row
                  label={formatMessage({ id: 'tickets.change.difference', defaultMessage: '变更差价' })}
                  value={<FormatFee fee={changePrice} padFloat={false} bold />}
                />
                <Row
                  label={formatMessage({ id: 'tickets.change.fee', defaultMessage: '变更手续费' })}
                  value={<FormatFee fee={changeFee} padFloat={false} bold />}
                />
              </Section>
            </View>
          );
        })}
      </ScrollView>
      <FootBar
        sum={
          <FootSum
            amount={totalPrice}
            label={formatMessage(
              { id: 'tickets.change.sum', defaultMessage: '共{count}人，合计' },
              { count: passengers.length },
            )}
          />
        }
      >
        <Button type="primary" disabled={isSubmitting} onPress={submit}>
          {formatMessage({ id: 'tickets.change.confirmChange', defaultMessage: '确认变更' })}
        </Button>
      </FootBar>
      <Loading toast visible={isSubmitting} allowGoBack={false} />
    </>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  passenger: { gap: 8 },
});

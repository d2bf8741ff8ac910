/*
 * Shows the last step of an exchange: the flights, the passengers, the prices per flight and the
 * total, with a button to pay. It needs an exchange with an outbound flight. The selected
 * passengers and the agreement are the state of `PreOrder`, and the prices are derived from that
 * selection on each render. Paying hands the passengers and the total to the callback of
 * `useCreateTicket`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { DashedLine } from '@/components/layout/dashed-line';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { passenger as passengerTypes } from '@/utils/constants/travellers';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';
import { type ChosenFlight, type Exchange, params } from '../exchange';
import { ExchangeFlight } from '../exchange-flight';
import { ExchangePassengers } from '../exchange-passengers';
import { NoExchange } from '../no-exchange';
import { Notices } from './notices';
import { amountOf, columnName, columnsOf, countTypes, totalOf } from './price';
import { useCreateTicket } from './use-create-ticket';

export { params };

/** Shows the flights a product is exchanged for, and the amount due. */
export default function OrderRandomExchangePreOrder() {
  const { formatMessage } = useIntl();
  const { exchange } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'exchange.order.title', defaultMessage: '产品兑换' })}>
      {exchange?.go ? <PreOrder exchange={exchange} go={exchange.go} /> : <NoExchange />}
    </PageContainer>
  );
}

/**
 * Takes `go` separately because it is optional in `Exchange`. The caller has checked it, so it is
 * certain to be set here.
 */
function PreOrder({ exchange, go }: { exchange: Exchange; go: ChosenFlight }) {
  const { formatMessage } = useIntl();
  const { kind, info, rule, back, isInter } = exchange;
  // All passengers of the product are selected at first. The selection can change only if the rule
  // has `changePassenger`, as `ExchangePassengers` gets no `onChange` otherwise.
  const [passengers, setPassengers] = useState(info.passengerList ?? []);
  const [isAgreed, setIsAgreed] = useState(false);
  // Used for both the total and the rows of each flight, so the two cover the same parts of the
  // price. Two columns and a round trip give four rows.
  const columns = columnsOf(exchange);
  // Holds the flight objects themselves, not copies: the label of a row depends on `flight ===
  // back`.
  const flights = back ? [go, back] : [go];
  // Not kept in state, so the sum in the section, the foot bar and the amount passed to `create`
  // can't differ within a render.
  const total = totalOf(flights, passengers, columns);
  // While a ticket is being created, `isCreating` disables the button and shows a loading toast
  // with `allowGoBack` off.
  const [create, isCreating] = useCreateTicket(exchange, go);
  const tip = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  // Checks the agreement first and the passengers second, and shows only the first message that
  // applies. With no agreement and no passengers, the user is asked to agree.
  function pay() {
    if (!isAgreed) {
      errorModal(
        tip,
        formatMessage({ id: 'exchange.order.agree', defaultMessage: '请同意并勾选底部相关协议' }),
      );
    } else if (!passengers.length) {
      // Reached if the product has no passengers or the user has deselected all of them.
      errorModal(tip, formatMessage({ id: 'exchange.order.nobody', defaultMessage: '请至少选择一位乘机人' }));
    } else if (kind === 'LUCKY_BAG') {
      // A lucky bag shows its terms for changes and refunds first, and `create` is called only
      // from the callback of the dialog. The other kinds create the ticket at once.
      showConfirmDialog(
        tip,
        formatMessage({
          id: 'exchange.order.bagTerms',
          defaultMessage: '兑换出票后客票可付费改期，自愿退票仅退税费。',
        }),
        () => create(passengers, total),
        { maskClosable: true },
      );
    } else create(passengers, total);
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ExchangeFlight cities={info.onwardInfo} flight={go} rule={rule} />
        {back ? <ExchangeFlight isReturn cities={info.returnInfo} flight={back} rule={rule} /> : null}
        <ExchangePassengers
          passengers={info.passengerList}
          selected={passengers}
          onChange={rule?.changePassenger ? setPassengers : undefined}
        />
        <Section>
          {flights.map(flight => (
            <View key={flight.flightInfoKey} style={styles.flight}>
              <Fact
                label={
                  flight === back
                    ? formatMessage({ id: 'flights.calendar.back', defaultMessage: '返程' })
                    : formatMessage({ id: 'flights.calendar.go', defaultMessage: '去程' })
                }
              />
              {columns.map(column => (
                <Fact key={column} isSmall label={columnName(column, isInter)}>
                  {countTypes(passengers)
                    .map(([type, count]) =>
                      formatMessage(
                        { id: 'exchange.price.people', defaultMessage: '{amount}x{count}{type}' },
                        {
                          amount: yuan(amountOf(flight, type, column)),
                          count,
                          type: passengerTypes[type]?.() ?? '',
                        },
                      ),
                    )
                    .join('  ')}
                </Fact>
              ))}
            </View>
          ))}
          <DashedLine style={styles.cut} />
          <Fact label={formatMessage({ id: 'app.page.sum', defaultMessage: '合计：' })}>
            <Text style={styles.sum}>{yuan(total)}</Text>
          </Fact>
        </Section>
        <Notices info={info} isAgreed={isAgreed} onChange={setIsAgreed} />
      </ScrollView>
      <FootBar sum={<FootSum amount={total} />}>
        <Button type="primary" disabled={isCreating} onPress={pay}>
          {formatMessage({ id: 'exchange.order.pay', defaultMessage: '去支付' })}
        </Button>
      </FootBar>
      <Loading toast visible={isCreating} allowGoBack={false} />
    </>
  );
}

/**
 * The negative margin of `cut` extends the dashed line by 12 on both sides.
 */
const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  flight: { gap: 8 },
  cut: { marginHorizontal: -12 },
  sum: { size: 'large' },
});

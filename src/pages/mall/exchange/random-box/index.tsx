/*
 * Loads the exchange of a box, settles its flights and hands both to the pre-order page. The load
 * gives either fixed flights or an exchange with the dates to choose from. In the second case the
 * flight picker is opened for one direction at a time and returns its flight through a choice.
 * Confirming requires a complete set of flights, and the pre-order page then takes the place of
 * this screen.
 */
import { useEffect, useState } from 'react';
import { useChoice } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useIsInFront } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getExchangeInfo } from '@/services/exchange';
import type { ExchangeQuery } from '@/services/types/exchange';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { type Box, type BoxFlights, findBoxDays, findFixedFlights, toExchange, useBox } from '../box';
import { BoxPage } from '../box-page';
import type { ChosenFlight, Exchange } from '../exchange';
import { NoExchange } from '../no-exchange';
import { fareCodesOf } from '../search-flights';
import { useExchangeLog } from '../use-exchange-log';
import { confirmFlights } from './confirm-flights';

export { params } from '../box';

/** Shows the flights of a mystery box, which are either fixed or chosen by the user. */
export default function OrderRandomExchange() {
  const { formatMessage } = useIntl();
  const box = useBox();
  return (
    <PageContainer title={formatMessage({ id: 'exchange.order.title', defaultMessage: '产品兑换' })}>
      {box ? <RandomBox box={box} /> : <NoExchange />}
    </PageContainer>
  );
}

function RandomBox({ box }: { box: Box }) {
  const load = async (query: ExchangeQuery) => {
    const exchange = toExchange(box, await getExchangeInfo(query), { kind: 'RANDOM_PRODUCT' });
    const { info } = exchange;
    // onwardReturnFlight decides the mode. `fixed` is set only in this branch, and its presence is
    // what later turns off the search.
    if (info.onwardReturnFlight) return { exchange, fixed: await findFixedFlights(info, fareCodesOf(info)) };
    return { exchange: { ...exchange, ...(await findBoxDays(exchange)) } };
  };
  const record = useRecord<ExchangeQuery, { exchange: Exchange; fixed?: BoxFlights }>(load, box.query);
  return (
    <RecordView record={record}>
      {({ exchange, fixed }) => <Flights exchange={exchange} fixed={fixed} />}
    </RecordView>
  );
}

function Flights({ exchange, fixed }: { exchange: Exchange; fixed?: BoxFlights }) {
  const { formatMessage } = useIntl();
  const log = useExchangeLog();
  const { orderId, isOneWay } = exchange;
  const [chosen, setChosen] = useState<BoxFlights>({});
  // Both flights come from the same source: once `fixed` exists, the user's choice is ignored,
  // even for a direction that `fixed` leaves empty.
  const { go, back } = fixed ?? chosen;
  const facts = { selectedGoJourney: go, selectedBackJourney: back, orderId };

  const isInFront = useIsInFront();
  const enter = usePersistFn(() => log('ENTER_EXCHANGE', '进入兑换页', facts));
  // biome-ignore lint/correctness/useExhaustiveDependencies: logs each change of the flights
  useEffect(() => {
    // Logs again when the screen returns to the front or a flight changes. A flight picked while
    // the picker is in front is logged once, on return.
    if (isInFront) enter();
  }, [isInFront, go, back]);

  // Another outbound flight resets the return flight.
  const outbound = useChoice((flight: ChosenFlight) => setChosen({ go: flight }));
  // Handed out only by the return branch of search(), where `go` is set, so the outbound flight is
  // kept.
  const inbound = useChoice((flight: ChosenFlight) => setChosen({ go, back: flight }));
  const askForOutbound = () =>
    Toast.info(formatMessage({ id: 'exchange.box.goFirst', defaultMessage: '请选择去程航班' }));

  function search(direction: 'go' | 'back') {
    if (direction === 'go') {
      log('CLICK_QUERY_GO_FLIGHT', '点击查询航班(去程)', 'CLICK_QUERY_GO_FLIGHT');
      // Suggests the day of the flight chosen before, or else the first available day.
      const next = { ...exchange, goDay: go?.departDate ?? exchange.goDays?.[0] };
      NavigationService.navigate('FlightPicker', { exchange: next, orderId, choice: outbound });
    } else if (go) {
      log('CLICK_QUERY_BACK_FLIGHT', '点击查询航班(返程)', 'CLICK_QUERY_BACK_FLIGHT');
      // With `go` in the exchange, searchOf and daysOf work on the return direction. That is why
      // the outbound search above doesn't add it.
      const next = { ...exchange, go, backDay: back?.departDate };
      NavigationService.navigate('FlightPicker', { exchange: next, orderId, choice: inbound });
    } else askForOutbound();
  }

  // The outbound flight is asked for first, because the return flight can't be searched without
  // it. A one-way exchange passes with `go` alone.
  const confirm = useOneTap(() => {
    if (!go) return askForOutbound();
    if (!back && !isOneWay) {
      Toast.info(formatMessage({ id: 'exchange.box.backFirst', defaultMessage: '请选择返程航班' }));
      return;
    }
    log('CLICK_EXCHANGE', '点击确认兑换按钮', facts);
    // Replaces this screen instead of stacking on it, so going back doesn't lead to flights that
    // are already confirmed.
    confirmFlights({ go, back }, () =>
      NavigationService.replace('OrderRandomExchangePreOrder', {
        exchange: { ...exchange, go, back },
        orderId,
      }),
    );
  });

  return (
    <BoxPage
      exchange={exchange}
      go={go}
      back={back}
      onSearch={fixed ? undefined : search}
      onConfirm={confirm}
    />
  );
}

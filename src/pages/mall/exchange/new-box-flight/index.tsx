/*
 * Shows the flights that are already fixed for a new box and lets the user confirm them. The box
 * and its flights load as one record, from which an exchange is made. Confirming adds the flights
 * to it and replaces this page with the pre-order page.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { ExchangeQuery } from '@/services/types/exchange';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { type Box, type BoxFlights, findFixedFlights, loadNewBox, toExchange, useBox } from '../box';
import { BoxPage } from '../box-page';
import type { Exchange } from '../exchange';
import { NoExchange } from '../no-exchange';

export { params } from '../box';

/** Shows the fixed flights of a new box before the exchange. */
export default function OrderNewRandomExchangeFlight() {
  const { formatMessage } = useIntl();
  const box = useBox();
  return (
    <PageContainer title={formatMessage({ id: 'exchange.trip.title', defaultMessage: '兑换航班' })}>
      {box ? <FixedBox box={box} /> : <NoExchange />}
    </PageContainer>
  );
}

/**
 * The flights are looked up with the `info` of the box, so the two requests can't run in parallel.
 */
async function loadFlights(query: ExchangeQuery) {
  const { info, rule } = await loadNewBox(query);
  const flights = await findFixedFlights(info);
  return { info, rule, flights };
}

function FixedBox({ box }: { box: Box }) {
  const record = useRecord(loadFlights, box.query);
  return (
    <RecordView record={record}>
      {({ info, rule, flights }) => (
        <Confirmation
          exchange={toExchange(box, info, { kind: 'NEW_RANDOM_PRODUCT', rule })}
          flights={flights}
        />
      )}
    </RecordView>
  );
}

function Confirmation({ exchange, flights }: { exchange: Exchange; flights: BoxFlights }) {
  const { orderId } = exchange;
  // Spreading `flights` gives the exchange its `go`, without which the pre-order page shows
  // `NoExchange`.
  const confirm = useOneTap(() =>
    NavigationService.replace('OrderRandomExchangePreOrder', {
      exchange: { ...exchange, ...flights },
      orderId,
    }),
  );
  // Without an outbound flight there is nothing to confirm, and `onConfirm` gets no callback.
  return <BoxPage exchange={exchange} {...flights} onConfirm={flights.go && confirm} />;
}

/*
 * Shows the outbound flight, the return flight unless the trip is one-way, the passengers and an
 * optional note, with the confirm button below. Flights and callbacks come from the caller, and
 * the page keeps no state. If the exchange has fixed flights but no outbound flight was passed, it
 * shows a refusal whose callback leaves the page.
 */
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { translate, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { useLeave } from '@/platform/navigation';
import { showRefusal } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';
import type { BoxFlights } from './box';
import type { Exchange } from './exchange';
import { ExchangeFlight } from './exchange-flight';
import { ExchangePassengers } from './exchange-passengers';
import { Tips } from './trip-form';

interface BoxPageProps extends BoxFlights {
  exchange: Exchange;
  /** Opens the flight search of a direction. Omitted if the flights are fixed. */
  onSearch?: (direction: 'go' | 'back') => void;
  /** The button is disabled without it. */
  onConfirm?: () => void;
}

/** Shows the flights and passengers of a box before the exchange is confirmed. */
export function BoxPage({ exchange, go, back, onSearch, onConfirm }: BoxPageProps) {
  const { formatMessage } = useIntl();
  const { info, isOneWay } = exchange;
  const leave = useLeave();
  // Without fixed flights, a missing `go` only means that none is chosen yet. With them it means
  // sold out, so the caller must finish looking them up before rendering this page.
  // `findFixedFlights` returns neither flight if one is missing, so a full return flight is
  // noticed here too.
  const isSoldOut = !!info.onwardReturnFlight && !go;
  // A dialog is a side effect and can't be opened while rendering. Depending on the boolean keeps
  // ordinary renders from opening it again.
  useEffect(() => {
    if (isSoldOut) {
      showRefusal(translate('exchange.box.soldOut', '太火爆啦，座位已经全部被抢光啦！'), () => leave());
    }
  }, [isSoldOut, leave]);
  // `onSearch && ...` passes undefined on when there is no search, instead of a handler that would
  // fail when called.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ExchangeFlight cities={info.onwardInfo} flight={go} onSearch={onSearch && (() => onSearch('go'))} />
        {isOneWay ? null : (
          <ExchangeFlight
            isReturn
            cities={info.returnInfo}
            flight={back}
            onSearch={onSearch && (() => onSearch('back'))}
          />
        )}
        <ExchangePassengers passengers={info.passengerList} />
        {info.searchPageDesc ? (
          <Tips>
            <Text style={styles.tip}>{info.searchPageDesc}</Text>
          </Tips>
        ) : null}
      </ScrollView>
      <FootBar>
        <Button type="primary" disabled={!onConfirm} onPress={onConfirm}>
          {formatMessage({ id: 'exchange.box.confirm', defaultMessage: '确认兑换' })}
        </Button>
      </FootBar>
    </>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  tip: { text: 'hint', lineHeight: 20 },
});

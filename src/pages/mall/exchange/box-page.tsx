import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';
import type { BoxFlights } from './box';
import { type Exchange, showProduct } from './exchange';
import { ExchangeFlight } from './exchange-flight';
import { ExchangePeople } from './exchange-people';

interface BoxPageProps extends BoxFlights {
  exchange: Exchange;
  /** Leads to the flights of a direction, where they are open to choice. */
  onSearch?: (direction: 'go' | 'back') => void;
  onConfirm: () => void;
  children?: ReactNode;
}

/** The flights of a box with who flies, to be confirmed. */
export function BoxPage({ exchange, go, back, onSearch, onConfirm }: BoxPageProps) {
  const { formatMessage } = useIntl();
  const { info, isOneWay } = exchange;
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
        <ExchangePeople people={info.passengerList} />
        {info.searchPageDesc ? (
          <Section title={formatMessage({ id: 'flights.detail.kindReminder', defaultMessage: '温馨提示' })}>
            <Text style={styles.tip}>{info.searchPageDesc}</Text>
          </Section>
        ) : null}
      </ScrollView>
      <FootBar>
        <Button type="primary" onPress={onConfirm}>
          {formatMessage({ id: 'exchange.box.confirm', defaultMessage: '确认兑换' })}
        </Button>
      </FootBar>
    </>
  );
}

/** In place of flights that are full by now. */
export const BoxSoldOut = ({ orderId }: Pick<Exchange, 'orderId'>) => (
  <StartOver
    text={{ id: 'exchange.box.soldOut', defaultMessage: '太火爆啦，座位已经全部被抢光啦！' }}
    action={{ id: 'exchange.box.toOrder', defaultMessage: '返回订单' }}
    onPress={() => showProduct(orderId)}
  />
);

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  tip: { text: 'hint', lineHeight: 20 },
});

import { Text, View } from 'react-native';
import { PagedList } from '@/components/list/paged-list';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getCheckTicketsPage, getWaitTicketsListPage } from '@/services/flight/documents';
import type { PendingTicket } from '@/services/types/flight/documents';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import type { TicketQuery } from './issue-tab';

/** The member's tickets without a document. */
export function WaitingTab({ onPick }: { onPick: (ticket: Partial<TicketQuery>) => void }) {
  const leave = useLeave();
  const tickets = usePagination({ getData: getWaitTicketsListPage });
  const [issue, isChecking] = useSubmit(async ({ ticketNo, docId, docType }: PendingTicket) => {
    const { resultData: open } = await getCheckTicketsPage({ ticketNo });
    const query = { ticketNo, personId: docId, personType: docType };
    onPick(query);
    leave(() => {
      if (open?.invoiceNo) NavigationService.navigate('RedFlushRe', { invoiceNo: open.invoiceNo });
      else NavigationService.navigate('WriteMsgDetail', query);
    });
  });
  return (
    <>
      <PagedList
        pages={tickets}
        empty={false}
        keyExtractor={({ ticketNo }, index) => `${ticketNo}${index}`}
        renderItem={({ item }) => <WaitingTicket ticket={item} onIssue={() => issue(item)} />}
        contentContainerStyle={styles.list}
      />
      <Loading toast visible={isChecking} />
    </>
  );
}

function WaitingTicket({ ticket, onIssue }: { ticket: PendingTicket; onIssue: () => void }) {
  const { formatMessage } = useIntl();
  const { orderNo, flightNo, depAirportInfo, arrAirportInfo, createTime } = ticket;
  const facts = [
    [formatMessage({ id: 'trips.receipt.passengerLabel', defaultMessage: '乘机人：' }), ticket.passengerName],
    [formatMessage({ id: 'trips.receipt.ticketNumber', defaultMessage: '客票号码：' }), ticket.ticketNo],
    [formatMessage({ id: 'trips.receipt.price', defaultMessage: '金额：' }), ticket.price],
  ];
  return (
    <Section style={styles.card}>
      <Fact isSmall label={formatMessage({ id: 'trips.receipt.order', defaultMessage: '机票订单号：' })}>
        {orderNo}
      </Fact>
      <Text style={styles.fact}>{flightNo}</Text>
      <View style={styles.route}>
        <Text style={styles.airport}>{depAirportInfo.airportName}</Text>
        <Text style={styles.dashes}>————</Text>
        <Text style={[styles.airport, styles.arrival]}>{arrAirportInfo.airportName}</Text>
      </View>
      <Text style={styles.fact}>{createTime}</Text>
      {facts.map(([label, value]) => (
        <Fact isSmall key={label} label={label}>
          {value}
        </Fact>
      ))}
      <Button type="primary" size="small" capsule onPress={onIssue} style={styles.button}>
        {formatMessage({ id: 'trips.receipt.toIssue', defaultMessage: '去开具' })}
      </Button>
    </Section>
  );
}

const styles = createStyle({
  list: { paddingHorizontal: 12, paddingTop: 12 },
  card: { marginBottom: 12 },
  fact: { text: 'small' },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  airport: { text: 'heading', flex: 1, lineHeight: 22 },
  arrival: { textAlign: 'right' },
  dashes: { text: 'small', color: '$colorBtnBorder' },
  button: { alignSelf: 'flex-end' },
});

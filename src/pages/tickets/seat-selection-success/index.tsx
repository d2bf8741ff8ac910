import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { describeFlight, params as ticketParams } from '../check-in-ticket';

export const params = { ...ticketParams, isASR: needed(text) };

/** Confirms the new seat. */
export default function SeatSelectionSuccess() {
  const { formatMessage } = useIntl();
  const { isASR, ticket } = useRouteParams(params);
  const { date, route } = describeFlight(ticket?.flightInfo, ' - ');
  const time = ticket?.flightInfo?.departTime ?? '';
  return (
    <PageContainer title={formatMessage({ id: 'tickets.seat.doneTitle', defaultMessage: '值机/选座' })}>
      {ticket ? (
        <ScrollView contentContainerStyle={styles.content}>
          <PureImage source={require('@/images/seat/success.png')} style={styles.picture} />
          {isASR === 'TRUE' ? (
            <FormattedMessage id="tickets.seat.reserved" defaultMessage="订座成功" style={styles.done} />
          ) : (
            <FormattedMessage id="tickets.seat.checkedIn" defaultMessage="值机成功" style={styles.done} />
          )}
          <Section title={formatMessage({ id: 'tickets.seat.info', defaultMessage: '订座信息' })}>
            <Text style={styles.route}>{route}</Text>
            <View style={styles.box}>
              <Text style={styles.line}>
                {formatMessage(
                  { id: 'tickets.seat.line', defaultMessage: '{date}  {route} {time}起飞' },
                  { date, route, time },
                )}
              </Text>
              <Text style={styles.line}>
                {formatMessage(
                  { id: 'tickets.seat.guest', defaultMessage: '{name}：' },
                  { name: ticket.guestName },
                )}
                <Text style={styles.seat}>{ticket.seatNo}</Text>
              </Text>
            </View>
          </Section>
        </ScrollView>
      ) : (
        <StartOver to="CheckSeatSelection" />
      )}
    </PageContainer>
  );
}

const styles = createStyle({
  content: { padding: 12 },
  picture: { alignSelf: 'center', width: 98, height: 98, marginTop: 28 },
  done: { text: 'heading', marginTop: 12, marginBottom: 28, textAlign: 'center' },
  route: { text: 'title' },
  box: { gap: 6, padding: 12, borderRadius: 6, backgroundColor: '$panelBackground' },
  line: { text: 'note' },
  seat: { color: '$statusFinish', fontWeight: '600' },
});

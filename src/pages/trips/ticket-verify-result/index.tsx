import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import type { VerifiedTicket } from '@/services/types/flight/verification';
import { TICKET_STATUS_MAP2 } from '@/utils/constants/coupon-status';
import { createStyle } from '@/utils/theme';
import { VerifiedFlightCard } from './verified-flight-card';

export const params = { ticket: needed(handedOver<VerifiedTicket>()) };

/** Shows a ticket that was verified as genuine. */
export default function TicketVerifyResult() {
  const { formatMessage } = useIntl();
  const { ticket } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'trips.verify.result', defaultMessage: '客票验真结果' })}>
      {ticket?.ticketNo ? <Ticket ticket={ticket} /> : <StartOver to="TicketVerify" />}
    </PageContainer>
  );
}

function Ticket({ ticket: { ticketNo, status = 'OPEN FOR USE', flights = [] } }: { ticket: VerifiedTicket }) {
  const { formatMessage } = useIntl();
  const words: Partial<Record<string, () => string>> = TICKET_STATUS_MAP2;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <PureImage source={require('@/images/ticket-verify/success.png')} style={styles.picture} />
        <FormattedMessage id="trips.verify.genuine" defaultMessage="验真结果：真票" style={styles.title} />
        <Text selectable style={styles.number}>
          {formatMessage(
            { id: 'trips.verify.ticketNumber', defaultMessage: '电子票号：{number}' },
            { number: ticketNo },
          )}
        </Text>
        <Button capsule onPress={() => NavigationService.navigate('Home')} style={styles.home}>
          {formatMessage({ id: 'trips.verify.home', defaultMessage: '返回首页' })}
        </Button>
      </View>
      <Section
        title={formatMessage({ id: 'trips.verify.ticket', defaultMessage: '客票信息' })}
        aside={
          <Text style={styles.status}>
            {status === 'OPEN FOR USE'
              ? formatMessage({ id: 'trips.verify.unused', defaultMessage: '未使用' })
              : words[status]?.()}
          </Text>
        }
      >
        {flights.map((flight, index) => (
          <VerifiedFlightCard key={index} flight={flight} />
        ))}
      </Section>
    </ScrollView>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  head: { alignItems: 'center', paddingVertical: 12 },
  picture: { width: 98, height: 98 },
  title: { text: 'figure', marginTop: 12 },
  number: { text: 'quiet', marginTop: 4 },
  home: { minWidth: 120, marginTop: 16 },
  status: { text: 'body', marginLeft: 'auto', color: '$done' },
});

import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { flag, needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { describeFlight, params as ticketParams } from '../check-in-ticket';
import { PassButton } from '../pass-button';

export const params = { ...ticketParams, isASR: needed(text), disEBoardingPass: flag };

/** Tells people which seat they have now, and shows the boarding pass of who is checked in. */
export default function SeatSelectionSuccess() {
  const { formatMessage } = useIntl();
  const { isASR, ticket, disEBoardingPass } = useRouteParams(params);
  const isReserved = isASR === 'TRUE';
  const { date, route } = describeFlight(ticket?.flightInfo, ' - ');
  const time = ticket?.flightInfo?.departTime ?? '';
  return (
    <PageContainer title={formatMessage({ id: 'tickets.seat.doneTitle', defaultMessage: '值机/选座' })}>
      {ticket ? (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <PureImage source={require('@/images/seat/success.png')} style={styles.picture} />
            {isReserved ? (
              <FormattedMessage id="tickets.seat.reserved" defaultMessage="订座成功" style={styles.done} />
            ) : (
              <FormattedMessage id="tickets.seat.checkedIn" defaultMessage="值机成功" style={styles.done} />
            )}
            <Section>
              <Text style={styles.seat}>{ticket.seatNo}</Text>
              <Text style={styles.name}>{ticket.guestName}</Text>
              <Text style={styles.line}>
                {formatMessage(
                  { id: 'tickets.seat.line', defaultMessage: '{date}  {route} {time}起飞' },
                  { date, route, time },
                )}
              </Text>
            </Section>
          </ScrollView>
          <FootBar>
            {isReserved ? (
              <Button type="primary" onPress={() => NavigationService.navigate('Trip')}>
                {formatMessage({ id: 'trips.detail.toTrips', defaultMessage: '查看行程' })}
              </Button>
            ) : (
              <PassButton type="primary" disabled={disEBoardingPass} ticket={ticket} />
            )}
          </FootBar>
        </>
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
  seat: { text: 'display', color: '$primaryColor', fontSize: 48, lineHeight: 56, textAlign: 'center' },
  name: { text: 'title', textAlign: 'center' },
  line: { text: 'quiet', textAlign: 'center' },
});

import { useEffect } from 'react';
import { Text } from 'react-native';
import { loadFailureText } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { FlightProvider } from '@/components/flight/flight-context';
import { CommonImage } from '@/components/image/common-image';
import { Touchable } from '@/components/layout/touchable';
import { Fact, Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { BusinessDesignPage } from '@/design/business-design-page';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { canRetry } from '@/services/request-error';
import { getTicketInfo } from '@/services/ticket-link';
import type { TicketInfoQuery, TicketSegmentInfo } from '@/services/types/ticket-link';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { readTicketQuery } from '../ticket-query';
import { CertificationBanner } from './certification-banner';
import { ExtraTiles } from './extra-tiles';
import { FraudNotice } from './fraud-notice';
import { ReturnFlight } from './return-flight';
import { Rules } from './rules';
import { SegmentCard } from './segment-card';

export const params = { link: text, passongerCheck: text };

/** Shows the ticket behind a link, after a check of the passenger's document. */
export default function TicketInfo() {
  const { formatMessage } = useIntl();
  const { link, passongerCheck } = useRouteParams(params);
  const leave = useLeave();
  const check = usePersistFn(() =>
    leave(() => NavigationService.replace('TicketInfoCheck', { link: JSON.stringify({ link }) })),
  );
  const isChecked = !!passongerCheck;
  useEffect(() => {
    if (!isChecked) check();
  }, [isChecked]);
  return (
    <FlightProvider>
      <PageContainer title={formatMessage({ id: 'trips.ticket.title', defaultMessage: '行程信息' })}>
        {isChecked ? <Ticket query={readTicketQuery(passongerCheck)} /> : null}
      </PageContainer>
    </FlightProvider>
  );
}

function Ticket({ query }: { query?: TicketInfoQuery }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const ticket = useRecord(getTicketInfo, query, { isOnShow: true });
  const { answer: segments = [], error } = ticket;
  const [first] = segments;
  return (
    <>
      <PageScroll contentStyle={styles.content}>
        {first ? (
          <Account />
        ) : ticket.loading ? (
          <Section>
            <Loading styles={styles.empty} />
          </Section>
        ) : (
          <Section style={styles.empty}>
            <Text style={styles.note}>
              {error
                ? loadFailureText(error)
                : formatMessage({
                    id: 'trips.ticket.syncing',
                    defaultMessage: '机票数据同步中，请稍后再来。',
                  })}
            </Text>
            {canRetry(error) ? null : (
              // The user may have entered a wrong number.
              <Button type="primary" capsule onPress={() => leave()} style={styles.retry}>
                {formatMessage({ id: 'trips.ticket.correct', defaultMessage: '返回修改' })}
              </Button>
            )}
            {error ? (
              <Button
                type={canRetry(error) ? 'primary' : undefined}
                capsule
                onPress={ticket.refresh}
                style={styles.retry}
              >
                {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
              </Button>
            ) : null}
          </Section>
        )}
        <CertificationBanner userName={first?.chineseName} />
        {first ? <Passenger ticket={first} /> : null}
        {segments.map((segment, index) => (
          <SegmentCard key={index} ticketInfo={segment} index={index} />
        ))}
        {segments.length > 1 ? null : <ReturnFlight segment={first} />}
        {first ? <Destination ticket={first} /> : null}
        <ExtraTiles segments={segments} />
        <Rules />
        <BusinessDesignPage
          path="/ticket-info"
          currentPageName="个人行程信息"
          themePrefix="ticket-info"
          isBlock
        />
      </PageScroll>
      <FraudNotice />
    </>
  );
}

/** The airline's account that sends news about the flight. */
const Account = () => (
  <Section>
    <CommonImage source={require('@/images/ticket-info/wxgongzonghao.png')} style={styles.code} />
    <FormattedMessage
      id="trips.ticket.account"
      defaultMessage="长按二维码关注Korvana公众号，成为认证会员并在公众号登录后，享各类优惠及行程信息推送服务"
      style={styles.accountText}
    />
    <FormattedMessage
      id="trips.ticket.accountNews"
      defaultMessage="（出票、值机、座位变更、退票、幸运升舱等）"
      style={styles.note}
    />
  </Section>
);

function Passenger({ ticket }: { ticket: TicketSegmentInfo }) {
  const { formatMessage } = useIntl();
  const rows = [
    [formatMessage({ id: 'trips.ticket.passenger', defaultMessage: '乘机人：' }), ticket.chineseName],
    [formatMessage({ id: 'trips.ticket.document', defaultMessage: '证件号：' }), ticket.idNumber],
    [
      formatMessage({ id: 'trips.ticket.passengerType', defaultMessage: '乘机人类型：' }),
      ticket.passengerTypeDesc,
    ],
    [formatMessage({ id: 'trips.ticket.number', defaultMessage: '客票号：' }), ticket.ticketNumber],
  ];
  return (
    <Section>
      {rows.map(([name, value]) => (
        <Fact key={name} label={name}>
          {value}
        </Fact>
      ))}
    </Section>
  );
}

function Destination({
  ticket: { arrivedAirport, destPicUrl, destContentUrl },
}: {
  ticket: TicketSegmentInfo;
}) {
  if (!destPicUrl) return null;
  const picture = <CommonImage source={{ uri: destPicUrl }} resizeMode="cover" style={styles.destination} />;
  if (!destContentUrl) return picture;
  return (
    <Touchable
      role="link"
      aria-label={arrivedAirport}
      onPress={() => NavigationService.navigate({ path: destContentUrl })}
    >
      {picture}
    </Touchable>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  empty: { alignItems: 'center', paddingVertical: 12 },
  retry: { minWidth: 120, marginTop: 16 },
  code: { alignSelf: 'center', width: 150, height: 150 },
  accountText: { text: 'body', textAlign: 'center' },
  note: { text: 'note', textAlign: 'center' },
  destination: { width: '100%', height: 160, borderRadius: '$radius_common' },
});

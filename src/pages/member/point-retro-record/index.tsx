/*
 * Shows the member's point claims as a paged list of cards. usePagination fetches the claims,
 * PagedList renders each as a ClaimCard, and the two tables at the top turn the status and type
 * codes of a claim into names and colours. A card leaves out the parts for which its claim has no
 * data.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { Fact, Section } from '@/components/page/section';
import { type StateTable, StateText } from '@/components/page/state';
import { translate, useIntl } from '@/i18n/intl';
import { queryPointRetroRecord } from '@/services/point-service';
import type { PointClaim } from '@/services/types/member';
import type { CodeTable } from '@/utils/constants/code-table';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { formatAirportName } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

/**
 * INIT and PROCESSING differ in name but share the waiting tone. Each name is a function, so its
 * text is translated when it is needed and not once at module load.
 */
const CLAIM_STATES: StateTable = {
  INIT: { name: () => translate('member.claim.waiting', '待处理'), tone: 'waiting' },
  PROCESSING: { name: () => translate('member.claim.processing', '处理中'), tone: 'waiting' },
  CANCEL: { name: () => translate('member.claim.cancelled', '取消'), tone: 'over' },
  SUCCESS: { name: () => translate('member.claim.granted', '成功'), tone: 'done' },
  FAILED: { name: () => translate('member.claim.failed', '失败'), tone: 'undone' },
};

/**
 * The colour serves both the border and the text of the badge. A bizType without an entry here
 * gets no badge, so a new kind of claim needs a line in this table to be labelled.
 */
const KINDS: CodeTable<{ name: () => string; color: string }> = {
  CONSUME_POINT: { name: () => translate('member.claim.purchase', '消费'), color: themes.$statusBasic },
  FLIGHT_POINT: { name: () => translate('member.claim.flight', '乘机'), color: themes.$primaryColor },
};

/** Lists the member's claims for missing points, with their status. */
export default function PointRetroRecord() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  // The list gives each row its index as key, since no field of a claim is used as an identifier
  // here. ClaimCard should therefore hold no state tied to one claim.
  const claims = usePagination({ getData: queryPointRetroRecord, isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'member.claim.records', defaultMessage: '补登记录' })}>
      <PagedList
        loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}
        pages={claims}
        ending="records"
        empty={null}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ClaimCard claim={item} />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

function ClaimCard({ claim }: { claim: PointClaim }) {
  const { formatMessage } = useIntl();
  // The empty defaults give the table lookups a string key when the claim carries no type or
  // status.
  const { ticketNumber, bizType = '', status = '', dptrAirportName, arrAirportName, reason } = claim;
  const { ticketDate, segmentNo, bookingCabin, expectedDistributeAmt, createdAt } = claim;
  const kind = KINDS[bizType];
  // Dropping empty names before the join avoids a dangling dash: with only a departure name, the
  // route is that name alone, and with both it reads "A - B".
  const ends = [dptrAirportName, arrAirportName].map(formatAirportName).filter(Boolean);
  // The flight block appears when an airport name or a segment number is known. The points due are
  // compared with undefined, so an amount of 0 is still shown. The reason depends on its own text
  // and not on the status.
  return (
    <Section style={styles.card}>
      <View style={styles.head}>
        {kind ? (
          <Text style={[styles.kind, { borderColor: kind.color, color: kind.color }]}>{kind.name()}</Text>
        ) : null}
        <Text role="heading" style={styles.ticket}>
          {formatMessage(
            { id: 'member.claim.ofTicket', defaultMessage: '客票号：{number}' },
            { number: ticketNumber },
          )}
        </Text>
        <StateText isLight state={CLAIM_STATES[status]} />
      </View>
      {ends.length || segmentNo ? (
        <View>
          <Text style={styles.route}>{ends.join(' - ')}</Text>
          <Text style={styles.flight}>
            {formatMessage(
              { id: 'member.claim.cabin', defaultMessage: '{date} {flight} {cabin}舱' },
              { date: formatDate(ticketDate, 'day'), flight: segmentNo, cabin: bookingCabin },
            )}
          </Text>
        </View>
      ) : null}
      {expectedDistributeAmt === undefined ? null : (
        <Fact label={formatMessage({ id: 'member.claim.due', defaultMessage: '应发积分：' })}>
          <Text style={styles.due}>{expectedDistributeAmt}</Text>
        </Fact>
      )}
      <Fact label={formatMessage({ id: 'member.claim.sentOn', defaultMessage: '申请时间：' })}>
        {formatDate(createdAt)}
      </Fact>
      {reason ? (
        <Fact label={formatMessage({ id: 'member.claim.reason', defaultMessage: '失败原因：' })}>
          {reason}
        </Fact>
      ) : null}
    </Section>
  );
}

/**
 * The ticket number takes the free width of the head row, which pushes the state to the right
 * edge.
 */
const styles = createStyle({
  list: { padding: 12 },
  card: { marginBottom: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  kind: {
    text: 'tiny',
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 2,
  },
  ticket: { text: 'title', flex: 1 },
  route: { text: 'title' },
  flight: { text: 'note' },
  due: { text: 'title', color: '$primaryColorRed' },
});

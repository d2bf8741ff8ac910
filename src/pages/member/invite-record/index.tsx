import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import { groupThousands } from '@/i18n/price';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { getInviteRecord, getInviterInfo } from '@/services/member-cards';
import type { InvitationPrize, InvitationRecord } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { maskName } from '@/utils/identity';
import { createStyle } from '@/utils/theme';

/** Lists the friends that a member has invited, with the rewards. */
export default function InviteRecord() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const records = usePagination({ getData: getInviteRecord });
  return (
    <PageContainer title={formatMessage({ id: 'member.invite.records', defaultMessage: '邀请记录' })}>
      <PagedList
        loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}
        pages={records}
        ending="records"
        empty={null}
        ListHeaderComponent={
          <>
            <Totals />
            <View style={[styles.row, styles.head]}>
              <FormattedMessage id="member.invite.friend" defaultMessage="受邀人" style={styles.title} />
              <FormattedMessage id="member.invite.date" defaultMessage="邀请日期" style={styles.title} />
              <FormattedMessage id="member.invite.reward" defaultMessage="获得奖励" style={styles.title} />
            </View>
          </>
        }
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Invitation record={item} />}
      />
    </PageContainer>
  );
}

/** The response may be empty for a member without invitations. */
const getTotals = async () => emptyToUndefined(await getInviterInfo()) ?? {};

function Totals() {
  const statistics = useRecord(getTotals, {}, { isOnShow: true });
  return (
    <CommonImageBackground
      source={require('@/images/points/points-bg.png')}
      contentFit="cover"
      style={styles.totals}
    >
      <RecordView record={statistics} inline style={styles.total}>
        {({ inviteCount = 0, invitePointReward = 0 }) => (
          <>
            <View style={styles.total}>
              <FormattedMessage
                id="member.invite.count"
                defaultMessage="已成功邀请好友"
                style={styles.label}
              />
              <Text style={styles.amount}>{inviteCount}</Text>
            </View>
            <View style={styles.line} />
            <View style={styles.total}>
              <FormattedMessage id="member.invite.points" defaultMessage="总奖励积分" style={styles.label} />
              <Text style={styles.amount}>{groupThousands(invitePointReward)}</Text>
            </View>
          </>
        )}
      </RecordView>
    </CommonImageBackground>
  );
}

function prizeLabel({ prizeType, prizeContent }: InvitationPrize) {
  if (prizeType === 'COUPON') return translate('distribution.common.coupon', '优惠券');
  if (prizeType === 'POINT' && Number(prizeContent) > 0) {
    return translate('member.invite.pointsWon', '积分+{points}', { points: prizeContent });
  }
  return '-';
}

const Invitation = ({ record }: { record: InvitationRecord }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.cell}>
      {maskName(record.participatorName)}
    </Text>
    <Text style={styles.cell}>{formatDate(record.inviteDate, 'day')}</Text>
    <Text style={styles.cell}>{record.prizeList?.map(prizeLabel).join('\n') || '-'}</Text>
  </View>
);

const styles = createStyle({
  totals: { flexDirection: 'row', alignItems: 'center', minHeight: 147, paddingBottom: 20 },
  total: { flex: 1, alignItems: 'center', gap: 6 },
  label: { text: 'small', color: '$primaryColor' },
  amount: { text: 'display', color: '$primaryColor' },
  line: { width: 0.5, height: 40, backgroundColor: '$lightGray' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  head: { minHeight: 48, marginTop: -20, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  title: { text: 'heading', flex: 1, textAlign: 'center' },
  cell: { text: 'body', flex: 1, textAlign: 'center' },
});

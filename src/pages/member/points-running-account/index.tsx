/*
 * Lists either the earned or the spent points of a member, depending on a route parameter. The
 * page settles the direction and waits for the member profile. It then mounts Movements, which
 * builds the query from that profile and pages through the results. The direction travels down to
 * each row, where it decides on the sign and on the expiry date.
 */
import { Text, View } from 'react-native';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getPointMovements } from '@/services/point-service';
import type { MemberProfile } from '@/services/types/account';
import type { PointRecord } from '@/services/types/member';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { isInactive, PointAmount } from '../point-amount';
import { withPageViewTracking } from '../with-page-view-tracking';

/** "UP" (default) for earned points. Any other value stands for spent points. */
export const params = { type: text };

type Direction = 'UP' | 'DOWN';

/** Lists earned or spent points. */
export default withPageViewTracking(function PointsRunningAccountPage() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { type: asked = 'UP' } = useRouteParams(params);
  // Narrows free text from the route to the two directions. A missing type has already become UP,
  // whereas "up" in lower case counts as DOWN.
  const type = asked === 'UP' ? 'UP' : 'DOWN';
  // The profile supplies the owner and the account type for the query, so the list is not mounted
  // before it has loaded.
  const member = useCommonRecord('memberInfo');
  // The key on Movements remounts the list when the direction changes, so pages of earned points
  // are not carried over into the spent ones.
  return (
    <PageContainer
      title={
        type === 'UP'
          ? formatMessage({ id: 'user.member.getRecords', defaultMessage: '获取记录' })
          : formatMessage({ id: 'user.member.consumptionRecord', defaultMessage: '消耗记录' })
      }
    >
      <RecordView record={member} loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}>
        {profile => <Movements key={type} type={type} member={profile} />}
      </RecordView>
    </PageContainer>
  );
});

function Movements({ type, member }: { type: Direction; member: MemberProfile }) {
  // A profile without an id queries with owner 0, and one without a point account leaves
  // pointTypeId undefined.
  const { id: ownerId = 0, retailFormatId, pointAccount } = member;
  const movements = usePagination({
    getData: getPointMovements,
    initArgs: { type, ownerId, retailFormatId, pointTypeId: pointAccount?.pointTypeId },
    isOnShow: true,
  });
  return (
    <PagedList
      loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}
      pages={movements}
      ending="records"
      empty={null}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Movement type={type} movement={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * For DOWN with status FROZEN and 80 points the amount reads "已冻结   -80" in grey. The expiry date
 * is limited to earned points, even if a spent record carries one.
 */
const Movement = ({ type, movement }: { type: Direction; movement: PointRecord }) => {
  const { transDetailReason, totalAmt, tradeDate, expireDate, transDetailStatusDict } = movement;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.reason}>
          {transDetailReason}
        </Text>
        <PointAmount
          direction={type === 'UP' ? 'earned' : 'spent'}
          amount={totalAmt}
          status={transDetailStatusDict}
          isInactive={isInactive(transDetailStatusDict)}
          style={styles.amount}
        />
      </View>
      <View style={styles.line}>
        <Text style={styles.note}>{formatDate(tradeDate)}</Text>
        {type === 'UP' && expireDate ? (
          <FormattedMessage
            id="user.member.expireDate"
            defaultMessage="过期时间:{date}"
            values={{ date: formatDate(expireDate, 'day') }}
            style={styles.note}
          />
        ) : null}
      </View>
    </View>
  );
};

/**
 * The amount colour set here reaches active earned points alone, because PointAmount applies its
 * spent and inactive colours after the style of the caller. A line wraps when its two texts do not
 * fit side by side.
 */
const styles = createStyle({
  list: { padding: 12 },
  row: {
    gap: 4,
    padding: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  reason: { text: 'body', flex: 1 },
  amount: { color: '$tagRedColor' },
  note: { text: 'hint' },
});

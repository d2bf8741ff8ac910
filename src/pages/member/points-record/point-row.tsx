/*
 * Turns one point transaction into a row with its reason, dates and signed amount. The operation
 * type selects the sign and the date wording through two sets, while the transaction status adds
 * the frozen mark and the grey colour. The amount itself is drawn by PointAmount.
 */
import { Text, View } from 'react-native';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage } from '@/i18n/intl';
import type { PointTransaction } from '@/services/types/member';
import { createStyle, themes } from '@/utils/theme';
import { isInactive, PointAmount } from '../point-amount';
import { POINT_DETAIL_MAP } from './point-reasons';

/**
 * Decides on the minus sign. A type outside this set, including a missing one, is drawn with a
 * plus.
 */
const SPENT = new Set(['DEDUCTION', 'EXPIRED', 'CANCEL', 'WITHHOLDING', 'FROZEN', 'INVALID', 'DOWN']);
/**
 * Decides on the wording of the date and allows the expiry line, but has no influence on the sign.
 */
const EARNED = new Set(['ADVANCE', 'RECHARGE', 'ROLLBACK', 'RETURN', 'UP']);

/** Shows the reason, the date and the amount of a point transaction. */
export function PointRow({ record }: { record: PointTransaction }) {
  // A reason code without an entry in POINT_DETAIL_MAP is shown as it is.
  const { transReason = '', displayOperateType = '', transStatus, changeAmt } = record;
  const { distributedAt, expireDate, willExpired } = record;
  const isEarned = EARNED.has(displayOperateType);
  // Either field can mark the record as frozen. The result adds the ring with its label and also
  // greys the amount.
  const isFrozen = displayOperateType === 'FROZEN' || transStatus === 'FROZEN';
  // The status word is passed on for DOWN alone: DOWN with CANCEL and 50 reads "已取消   -50", while
  // DEDUCTION with CANCEL is greyed and reads "-50". The sign comes from the type, and changeAmt
  // is drawn unchanged after it.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {isFrozen ? (
          <View style={styles.frozen}>
            <View style={styles.ring} />
            <FormattedMessage id="user.member.detail.frozen" defaultMessage="冻结中" style={styles.note} />
          </View>
        ) : null}
        <Text numberOfLines={1} style={styles.name}>
          {POINT_DETAIL_MAP[transReason]?.() ?? transReason}
        </Text>
        {isEarned ? (
          <FormattedMessage
            id="member.points.earnedOn"
            defaultMessage="发放时间： {date}"
            values={{ date: distributedAt }}
            style={styles.note}
          />
        ) : (
          <FormattedMessage
            id="member.points.spentOn"
            defaultMessage="扣减时间： {date}"
            values={{ date: distributedAt }}
            style={styles.note}
          />
        )}
        {isEarned && expireDate ? (
          <FormattedMessage
            id="member.points.expiresOn"
            defaultMessage="预计过期时间：{date}"
            values={{ date: expireDate }}
            style={styles.note}
          />
        ) : null}
      </View>
      <PointAmount
        direction={SPENT.has(displayOperateType) ? 'spent' : 'earned'}
        amount={changeAmt}
        status={displayOperateType === 'DOWN' ? transStatus : undefined}
        isInactive={isFrozen || isInactive(transStatus)}
      />
      {willExpired ? (
        <Wrapper start={themes.$badgeBackgroundLighter} end={themes.$white} style={styles.soon}>
          <FormattedMessage
            id="member.points.expiresSoon"
            defaultMessage="即将到期"
            style={styles.soonText}
          />
        </Wrapper>
      ) : null}
    </View>
  );
}

/**
 * The soon label lies over the top right corner of the row and takes no space from the amount.
 */
const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  texts: { flex: 1, gap: 2 },
  name: { text: 'body' },
  note: { text: 'hint' },
  frozen: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  ring: { width: 8, height: 8, borderWidth: 1.5, borderColor: '$lightGray', borderRadius: 4 },
  soon: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 8 },
  soonText: { text: 'tiny', color: '$undone' },
});

/*
 * Turns the status and the numbers of a group purchase into a line about its state and a sentence
 * about its members. Both components get the same record from the page and render nothing while it
 * has no status. Neither keeps state: the end of the countdown is passed to the parent, whose new
 * record then changes what they show.
 */
import { Text, View } from 'react-native';
import { Countdown } from '@/components/countdown/countdown';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import type { GroupRecord } from '@/services/types/trade/orders';
import { GROUP_PURCHASING_STATUS } from '@/utils/constants/promotions';
import { createStyle, themes } from '@/utils/theme';

const { ongoing, success } = GROUP_PURCHASING_STATUS;

interface GroupStateProps {
  group: GroupRecord;
  /**
   * Reaches the countdown only while the group is ongoing; a finished group never calls it.
   */
  onEnd: () => void;
}

/** Shows the result of the group purchase, or the time left to join. */
export function GroupState({ group: { groupStatus, groupExpiredAt = 0 }, onEnd }: GroupStateProps) {
  if (!groupStatus) return null;
  if (groupStatus === ongoing) {
    return (
      <View style={styles.time}>
        <FormattedMessage
          id="trade.groupDetail.expiresTime"
          defaultMessage="距离拼团结束仅剩"
          style={styles.label}
        />
        <Countdown until={groupExpiredAt} onEnd={onEnd} boxColor={themes.$primaryColor} />
      </View>
    );
  }
  // Any status other than ongoing and success ends up here as a failure, including values that
  // this code doesn't know.
  const isFormed = groupStatus === success;
  const color = isFormed ? themes.$statusFinish : themes.$undone;
  return (
    <View style={styles.time}>
      <Icon type={isFormed ? 'finish' : 'shut'} size={22} color={color} />
      {isFormed ? (
        <FormattedMessage
          id="trade.groupDetail.successTip"
          defaultMessage="拼团成功"
          style={[styles.result, { color }]}
        />
      ) : (
        <FormattedMessage
          id="trade.groupDetail.failedTip"
          defaultMessage="很遗憾，此次拼团未成功"
          style={[styles.result, { color }]}
        />
      )}
    </View>
  );
}

/** Shows how many users have joined, and how many places are left. */
export function GroupTip({ group }: { group: GroupRecord }) {
  const { groupStatus, joinGroupNum = 0, groupThreshold = 0 } = group;
  if (!groupStatus) return null;
  // A negative count is shown as 0.
  const joinGroupNumber = Math.max(0, joinGroupNum);
  if (groupStatus === success) {
    return (
      <FormattedMessage
        id="trade.groupDetail.inviteTip2"
        defaultMessage="共{joinGroupNumber}位好友参与拼团成功"
        values={{ joinGroupNumber }}
        style={styles.tip}
      />
    );
  }
  // Stays at 0 if more users joined than needed. A threshold of 3 with 2 members leaves 1. A
  // failed group gets this sentence too, as only success is handled above.
  const left = Math.max(0, groupThreshold - joinGroupNum);
  return (
    <FormattedMessage
      id="trade.groupDetail.inviteTip1"
      defaultMessage="已有{joinGroupNumber}人参团，还剩{remainInviteRedNumber}个参团名额"
      values={{ joinGroupNumber, remainInviteRedNumber: <Text style={styles.left}>{left}</Text> }}
      style={styles.tip}
    />
  );
}

const styles = createStyle({
  time: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  label: { text: 'body' },
  result: { text: 'heading' },
  tip: { text: 'quiet', textAlign: 'center' },
  left: { color: '$primaryColorRed', fontWeight: '500' },
});

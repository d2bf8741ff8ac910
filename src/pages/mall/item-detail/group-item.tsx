/*
 * Draws one row for a joinable group: its sponsor, the number of missing people, the remaining
 * time and a button to join. The two helpers derive the sponsor and the free places from a
 * GroupRecord, and the group sheet uses them too. The row keeps no state and reports both the
 * press and the end of the countdown to its parent.
 */
import { Text, View } from 'react-native';
import { Countdown } from '@/components/countdown/countdown';
import { Avatar } from '@/components/image/avatar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import type { GroupRecord } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';

/** Returns the user who opened the group. */
export const sponsorOf = ({ groupPersonList = [] }: GroupRecord) =>
  groupPersonList.find(({ groupPersonIdentity }) => groupPersonIdentity === 'SPONSOR');

/**
 * A threshold of 5 with 3 people gives 2. Overfull groups give 0 instead of a negative number, and
 * so does a group without a threshold.
 */
export const placesLeft = ({ groupThreshold = 0, joinGroupNum = 0 }: GroupRecord) =>
  Math.max(0, groupThreshold - joinGroupNum);

interface GroupItemProps {
  item: GroupRecord;
  /** Draws a line above the group. */
  hasLine: boolean;
  /**
   * Gets the whole record, though a caller may need just its id.
   */
  onClick: (group: GroupRecord) => void;
  /**
   * Called when the countdown ends. A group without groupExpiredAt has no countdown, so it never
   * triggers this.
   */
  handleGroupTimeEnd: () => void;
}

/** Row with a group that others can join. */
export function GroupItem({ item, hasLine, onClick, handleGroupTimeEnd }: GroupItemProps) {
  const { formatMessage } = useIntl();
  // Without a sponsor, the name stays empty but the group can still be joined.
  const sponsor = sponsorOf(item);
  return (
    <View style={[styles.row, hasLine && styles.line]}>
      <Avatar src={sponsor?.icon} size={36} />
      <Text numberOfLines={1} style={styles.name}>
        {sponsor?.name}
      </Text>
      <View style={styles.state}>
        <FormattedMessage
          id="trade.itemDetail.purchaseGroup.preRestCntText"
          defaultMessage="还差{num}人拼成"
          values={{ num: <Text style={styles.number}>{placesLeft(item)}</Text> }}
          style={styles.missing}
        />
        {item.groupExpiredAt ? (
          <Text style={styles.time}>
            <FormattedMessage id="trade.itemDetail.purchaseGroup.remain" defaultMessage="剩余" />
            <Countdown until={item.groupExpiredAt} onEnd={handleGroupTimeEnd} />
          </Text>
        ) : null}
      </View>
      <Button type="primary" size="small" capsule onPress={() => onClick(item)} style={styles.join}>
        {formatMessage({ id: 'trade.itemDetail.purchaseGroup.getherOrder', defaultMessage: '去拼单' })}
      </Button>
    </View>
  );
}

/**
 * The name takes the free width but keeps at least 72, and the state may shrink, so long texts
 * give way before the button does.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52, paddingVertical: 4 },
  line: { borderTopWidth: 0.5, borderColor: '$colorBorder' },
  name: { text: 'body', flex: 1, minWidth: 72 },
  state: { flexShrink: 1, alignItems: 'flex-end' },
  missing: { text: 'small', textAlign: 'right' },
  number: { color: '$primaryColor', fontWeight: '500' },
  time: { text: 'hint', textAlign: 'right' },
  join: { minWidth: 64 },
});

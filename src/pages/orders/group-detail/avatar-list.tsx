/*
 * Draws the members of a group purchase as a row of overlapping round pictures with five seats at
 * most. One function picks and orders the people from the group record, and the component turns
 * them into seats. If the group isn't complete, or has more members than fit, a dashed seat with a
 * sign follows the pictures.
 */
import { Text, View } from 'react-native';
import { Avatar } from '@/components/image/avatar';
import { FormattedMessage } from '@/i18n/intl';
import type { GroupPerson, GroupRecord } from '@/services/types/trade/orders';
import { GROUP_PURCHASING_STATUS } from '@/utils/constants/promotions';
import { createStyle } from '@/utils/theme';

const SEATS = 5;

/** Returns the members to show, starting with the owner. `hasMore` means free places, or members that don't fit. */
function membersToShow({ groupPersonList = [], groupThreshold = 0 }: GroupRecord) {
  // Without a sponsor in the list, `owner` is undefined. It still takes the first seat, so
  // `person` is optional in the code below.
  const owner = groupPersonList.findLast(({ groupPersonIdentity }) => groupPersonIdentity === 'SPONSOR');
  const others = groupPersonList.filter(person => person !== owner);
  const people: (GroupPerson | undefined)[] = [owner, ...others].slice(0, SEATS);
  // With a threshold of 3 and 2 members, both are shown, followed by the sign. With a threshold of
  // 10 and 7 members, `people` is first cut to 5 and then to 4, so that the sign gets the fifth
  // seat.
  const hasMore = groupThreshold > people.length;
  return { people: hasMore ? people.slice(0, SEATS - 1) : people, hasMore };
}

/** Shows the members of a group in a row. */
export function AvatarList({ group }: { group: GroupRecord }) {
  const { people, hasMore } = membersToShow(group);
  return (
    <View style={styles.row}>
      {people.map((person, index) => {
        const isOwner = person?.groupPersonIdentity === 'SPONSOR';
        return (
          <View
            key={person?.id ?? index}
            style={[
              styles.seat,
              index > 0 && styles.next,
              { zIndex: SEATS - index },
              isOwner && styles.owner,
            ]}
          >
            <Avatar src={person?.icon} size={58} aria-label={person?.name} />
            {isOwner ? (
              <View style={styles.badge}>
                <FormattedMessage
                  id="trade.groupDetail.ownerTagText"
                  defaultMessage="拼主"
                  numberOfLines={1}
                  style={styles.badgeText}
                />
              </View>
            ) : null}
          </View>
        );
      })}
      {hasMore ? (
        <View style={[styles.seat, styles.next, styles.free]}>
          <Text aria-hidden style={styles.sign}>
            {group.groupStatus === GROUP_PURCHASING_STATUS.ongoing ? '?' : '…'}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * A seat is 60 wide, so a border of 1 on both sides leaves 58, the size of the picture. Each
 * further seat adds 44 because of the negative margin.
 */
const styles = createStyle({
  row: { flexDirection: 'row', paddingTop: 6 },
  seat: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: '$white',
  },
  next: { marginLeft: -16 },
  owner: { borderWidth: 1, borderColor: '$primaryColor' },
  // Wider than the picture, because phones would break a longer word.
  badge: { position: 'absolute', top: -8, right: -20, left: -20, alignItems: 'center' },
  badgeText: {
    text: 'tiny',
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '$primaryColor',
    color: '$white',
    overflow: 'hidden',
  },
  free: { borderWidth: 1, borderStyle: 'dashed', borderColor: '$lightGray' },
  sign: { text: 'display', color: '$lightGray' },
});

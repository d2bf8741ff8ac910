/*
 * Draws the places of a distributor ranking: RankItem is a row of the list, and OwnRank is a
 * highlighted card with one distributor's standing. Both pass their place and the type of ranking
 * on to Total, which decides whether a number of people or an amount of money stands at the end.
 */
import { Text, View } from 'react-native';
import { Avatar } from '@/components/image/avatar';
import { CommonImage } from '@/components/image/common-image';
import { FormatFee } from '@/components/price/format-fee';
import { FormattedMessage } from '@/i18n/intl';
import { nickNameWithSecret } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import type { Place, Ranking } from './rankings';

/**
 * Sorted by rank, since RankItem finds a medal by its index.
 */
const MEDALS = [
  require('@/images/distribution/goldMedal.png'),
  require('@/images/distribution/silverMedal.png'),
  require('@/images/distribution/bronzeMedal.png'),
];

interface RankItemProps {
  item: Place;
  ranking?: Ranking;
}

export function RankItem({ item, ranking }: RankItemProps) {
  const { rank = 0, avatar } = item;
  // Ranks count from 1, so rank 1 reads index 0. Rank 4 reads index 3 and a missing rank reads
  // index -1; both give undefined, and the number is shown instead of a medal.
  const medal = MEDALS[rank - 1];
  // Empty strings are passed over like missing values. If nothing is left, the row says that the
  // user's account was cancelled.
  const name = item.distributorName || item.name || item.distributorPhone || item.mobile || item.phone;
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <CommonImage source={medal} accessibilityLabel={String(rank)} style={styles.medal} />
        ) : (
          <Text style={styles.rank}>{rank}</Text>
        )}
      </View>
      <Avatar src={avatar} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {name ? (
          nickNameWithSecret(name)
        ) : (
          <FormattedMessage id="distribution.rankList.cancelled" defaultMessage="用户已注销" />
        )}
      </Text>
      <Total item={item} ranking={ranking} />
    </View>
  );
}

/**
 * Unlike a row, the card shows no medal. A missing rank, or 0, gives the text for a distributor
 * who is not on the list yet.
 */
export const OwnRank = ({ item, ranking }: RankItemProps) => (
  <View style={styles.own}>
    <Avatar src={item.avatar} size={48} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.ownName}>
        {nickNameWithSecret(item.distributorName || item.distributorPhone)}
      </Text>
      {item.rank ? (
        <Text style={styles.standing}>
          <FormattedMessage id="distribution.rankList.ownerRanking" defaultMessage="排名：第" />
          <Text style={styles.ownRank}>{item.rank}</Text>
          <FormattedMessage id="distribution.rankList.place" defaultMessage="名" />
        </Text>
      ) : (
        <FormattedMessage
          id="distribution.rankList.noRanking"
          defaultMessage="暂未入榜"
          style={styles.standing}
        />
      )}
    </View>
    <Total item={item} ranking={ranking} isOwn />
  </View>
);

interface TotalProps {
  item: Place;
  /**
   * Anything but 'customers', even undefined, shows the income.
   */
  ranking?: Ranking;
  isOwn?: boolean;
}

/** Number of customers or income, depending on the ranking. */
const Total = ({ item: { totalCustomer = 0, totalProfit }, ranking, isOwn }: TotalProps) =>
  ranking === 'customers' ? (
    <FormattedMessage
      id="distribution.rankList.accumulationQuantity"
      defaultMessage="{totalCustomer}人"
      values={{ totalCustomer }}
      style={[styles.total, isOwn && styles.ownTotal]}
    />
  ) : (
    <FormatFee fee={totalProfit} size={14} sideSize={14} style={[styles.total, isOwn && styles.ownTotal]} />
  );

/**
 * A place is at least as wide as a medal, so avatars line up in rows with a medal and rows with a
 * short number.
 */
const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  place: { alignItems: 'center', minWidth: 24 },
  medal: { width: 24, height: 24 },
  rank: { text: 'title', color: '$colorTextNote' },
  name: { text: 'body', flex: 1 },
  total: { text: 'title' },
  own: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$primaryBackground',
  },
  texts: { flex: 1, gap: 2 },
  ownName: { text: 'heading' },
  standing: { text: 'note' },
  ownRank: { color: '$primaryColor', fontWeight: '600' },
  ownTotal: { size: 'heading', color: '$primaryColor' },
});

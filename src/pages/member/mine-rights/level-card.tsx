import { Text, View } from 'react-native';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { cardBgSelector } from '@/components/member-level/card-backgrounds';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { Level, LevelCondition } from '@/services/types/member';
import { createStyle } from '@/utils/theme';

interface LevelCardProps {
  level: Level;
  /** What the member has grown to. */
  growth?: number;
  isOwn: boolean;
  isReached: boolean;
}

const CONDITIONS: Record<string, () => string> = {
  SUM_EXPERIENCE: () => translate('user.member.condition.growth', '成长值'),
  SUM_AMOUNT: () => translate('user.member.condition.spent', '累计消费金额'),
  MAX_AMOUNT: () => translate('user.member.condition.highest', '单笔最高消费金额'),
  TRADE_TIMES: () => translate('user.member.condition.purchases', '消费金额'),
};

/** A level: its name, what it asks for and how far the member is. */
export function LevelCard({ level, growth, isOwn, isReached }: LevelCardProps) {
  const { levelName, weight = 0, upCondition } = level;
  return (
    <CommonImageBackground source={cardBgSelector({ index: weight })} contentFit="cover" style={styles.card}>
      <Text numberOfLines={1} style={styles.name}>
        {levelName}
      </Text>
      {isOwn ? (
        <View style={styles.tag}>
          <FormattedMessage id="user.member.currentLevel" defaultMessage="当前等级" style={styles.tagText} />
        </View>
      ) : null}
      <Condition condition={upCondition} growth={growth} isReached={isReached} />
    </CommonImageBackground>
  );
}

/** One of several conditions would tell half of the truth: then the explanation has them all. */
function Condition({
  condition,
  growth,
  isReached,
}: {
  condition?: LevelCondition;
  growth?: number;
  isReached: boolean;
}) {
  const { left, right } = condition ?? {};
  if (!left || !right?.value) return null;
  const name = CONDITIONS[left.code ?? '']?.() ?? left.name ?? '';
  const needed = right.value;
  if (left.code === 'SUM_EXPERIENCE' && growth !== undefined) {
    return (
      <View style={styles.condition}>
        <Text style={styles.line}>
          {translate('user.member.progress', '{name}：{value} / {needed}', {
            name,
            value: growth.toLocaleString('en'),
            needed: needed.toLocaleString('en'),
          })}
        </Text>
        <View style={styles.track}>
          <View style={[styles.bar, { width: `${Math.min(1, growth / needed) * 100}%` }]} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.condition}>
      <Text style={styles.line}>
        {translate('user.member.needs', '所需{name}：{needed}', {
          name,
          needed: needed.toLocaleString('en'),
        })}
      </Text>
      {isReached ? (
        <FormattedMessage id="user.member.reached" defaultMessage="已达成" style={styles.line} />
      ) : null}
    </View>
  );
}

const styles = createStyle({
  card: { flex: 1, marginHorizontal: 8, padding: 16, borderRadius: '$radius_common', overflow: 'hidden' },
  name: { text: 'figure', color: '$white', marginRight: 64 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  tagText: { text: 'tiny', color: '$white' },
  condition: { marginTop: 'auto', gap: 8 },
  line: { text: 'small', color: '$white' },
  track: { height: 3, borderRadius: 2, backgroundColor: 'rgba(0, 0, 0, 0.25)', overflow: 'hidden' },
  bar: { height: 3, borderRadius: 2, backgroundColor: '$white' },
});

/*
 * Draws the card of one membership level, with a background picked by the level's weight and a tag
 * if it is the member's own. The lower part states the level's condition in one of two ways:
 * summed conditions get a progress bar, others a line saying whether they are reached or where the
 * member stands. The card keeps no state and requests nothing; the page works out the progress and
 * passes it in.
 */
import { Text, View } from 'react-native';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { cardBgSelector } from '@/components/member-level/card-backgrounds';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { Level, LevelCondition } from '@/services/types/member';
import { createStyle } from '@/utils/theme';

interface LevelCardProps {
  level: Level;
  /** The member's progress towards the condition of the level, if known. */
  progress?: number;
  isOwn: boolean;
  /**
   * Also true of the member's own level, as the page passes index <= own.
   */
  isReached: boolean;
}

/**
 * Names for conditions that come without one, by code. They are functions so that the translation
 * happens on rendering and not once when the module loads.
 */
const CONDITIONS: Record<string, () => string> = {
  SUM_EXPERIENCE: () => translate('user.member.condition.growth', '成长值'),
  SUM_AMOUNT: () => translate('user.member.condition.spent', '累计消费金额'),
  MAX_AMOUNT: () => translate('user.member.condition.highest', '单笔最高消费金额'),
  TRADE_TIMES: () => translate('user.member.condition.purchases', '消费金额'),
};

/**
 * A level without a condition gives false. The page uses this to decide whether the growth total
 * applies to a card.
 */
export const isForGrowth = ({ upCondition }: Level) => upCondition?.left?.code === 'SUM_EXPERIENCE';

/** Card with a level's name, its condition and the member's progress. */
export function LevelCard({ level, progress, isOwn, isReached }: LevelCardProps) {
  const { levelName, weight = 0, upCondition } = level;
  return (
    <CommonImageBackground source={cardBgSelector({ index: weight })} contentFit="cover" style={styles.card}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
        {levelName}
      </Text>
      {isOwn ? (
        <View style={styles.tag}>
          <FormattedMessage id="user.member.currentLevel" defaultMessage="当前等级" style={styles.tagText} />
        </View>
      ) : null}
      <Condition condition={upCondition} progress={progress} isReached={isReached} />
    </CommonImageBackground>
  );
}

interface ConditionProps {
  condition?: LevelCondition;
  progress?: number;
  isReached: boolean;
}

/** Shows the condition of a level. If there are several, they are only in the explanation. */
function Condition({ condition, progress, isReached }: ConditionProps) {
  const { left, right } = condition ?? {};
  if (!left || !right) return null;
  // The || also skips an empty name, and an unknown code ends in an empty string. A left side with
  // the code SUM_AMOUNT and an empty name becomes "累计消费金额".
  const name = left.name || CONDITIONS[left.code ?? '']?.() || '';
  const needed = right.value ?? 0;
  const isSum = left.code === 'SUM_EXPERIENCE' || left.code === 'SUM_AMOUNT';
  // The 0 for an unknown progress is never shown: both texts that contain the value are used only
  // if the progress is defined.
  const values = { name, value: progress ?? 0, needed };
  // With 300 of 1200, the text has both numbers and the bar is 25% wide. 1500 of 1200 is capped at
  // 100%, and a needed value of 0 gives 0% instead of a division by zero. If the progress is
  // unknown, only the requirement is shown.
  const isCounted = isSum && progress !== undefined;
  return (
    <View style={styles.condition}>
      <Text maxFontSizeMultiplier={1.6} style={styles.text}>
        {isCounted
          ? translate('user.member.progress', '{name}：{value} / {needed}', values)
          : translate('user.member.needs', '所需{name}：{needed}', values)}
      </Text>
      {isCounted ? (
        <View style={styles.track}>
          <View
            style={[
              styles.bar,
              { width: `${needed ? Math.min(Math.max(progress / needed, 0), 1) * 100 : 0}%` },
            ]}
          />
        </View>
      ) : null}
      {!isSum && (isReached || progress !== undefined) ? (
        <Text style={[styles.text, styles.progress]}>
          {isReached
            ? translate('user.member.reached', '已达成')
            : translate('user.member.currentMine', '当前我的{name}：{value}', values)}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The right margin of the name leaves room for the tag, which is positioned over the top right
 * corner.
 */
const styles = createStyle({
  card: { flex: 1, marginHorizontal: 6, padding: 16, borderRadius: '$radius_common', overflow: 'hidden' },
  name: { text: 'display', color: '$white', marginRight: 72 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderBottomLeftRadius: '$radius_common',
    backgroundColor: '$shade',
  },
  tagText: { text: 'tiny', color: '$white' },
  condition: { marginTop: 'auto', gap: 8 },
  text: { text: 'small', color: '$white' },
  progress: { paddingTop: 8, borderTopWidth: 0.5, borderTopColor: '$whiteNote' },
  track: { height: 3, borderRadius: 2, backgroundColor: 'rgba(0, 0, 0, 0.3)', overflow: 'hidden' },
  bar: { height: 3, borderRadius: 2, backgroundColor: '$white' },
});

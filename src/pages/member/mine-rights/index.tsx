/*
 * Draws the levels of the member's own level template as a carousel of cards, with the rights and
 * the explanation of the selected level beneath. The member's record supplies the ids for two
 * requests, the list of levels and the member's growth, and a third request compares the member
 * with the selected level. The index of that level ties the parts together: it points into the
 * array sorted by getLevels, and the member's own position and the reached levels are read from
 * the same order. Swiping the carousel changes the index, and the comparison, the rights and the
 * explanation follow it.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { CommonData } from '@/app/shell/common-data/items';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { LightStatusBar } from '@/app/shell/light-status-bar';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { postApiMemberWebLevelPaging } from '@/services/member';
import { getLevelUpTaskList, getMemberGrowthValue } from '@/services/member-service';
import type { Level } from '@/services/types/member';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { sumYuan } from '@/utils/numbers';
import { createStyle, themes } from '@/utils/theme';
import { RightTiles } from '../right-tiles';
import { getRightTiles, type RightItem } from '../rights';
import { withPageViewTracking } from '../with-page-view-tracking';
import { isForGrowth, LevelCard } from './level-card';

/** Fields to request for each level. */
const FIELDS = [
  'id',
  'levelName',
  'levelTemplate',
  'firstUpCondition',
  'benefitVOS',
  'couponRelationVOS',
  'weight',
  'customerNum',
  'levelStatusDict',
  'upCondition',
  'levelIcon',
  'levelBackDict',
  'levelCard',
  'levelBackColour',
];

/** Returns the levels of a template, lowest first. */
async function getLevels({ levelTemplateId }: { levelTemplateId: Id }) {
  // Only enabled levels are asked for, and at most 20 of them. The order by updatedAt merely
  // decides which levels fit on that page, because the result is sorted again below.
  const { data = [] } = await postApiMemberWebLevelPaging({
    levelTemplateId: { value: levelTemplateId },
    levelStatusDict: { value: 'ENABLED' },
    queryParams: {
      order: { field: 'updatedAt', fields: ['updatedAt', 'id'], asc: false },
      page: { no: 1, size: 20 },
      select: { fields: FIELDS.map(name => ({ name })) },
    },
  });
  // The copy keeps sort from changing the answer in place. A missing weight counts as 0, so the
  // weights 30, 10 and none come out as none, 10, 30. Callers take a lower index to mean a lower
  // level.
  return [...data].sort((one, other) => (one.weight ?? 0) - (other.weight ?? 0));
}

/** Shows the membership levels with their conditions and benefits. */
export default withPageViewTracking(function MineRightsPage() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const member = useCommonRecord('memberInfo');
  return (
    <PageContainer
      title={formatMessage({ id: 'user.member.membershipLevelRights', defaultMessage: '会员等级' })}
      headerStyle={styles.header}
      titleStyle={styles.light}
      iconStyle={styles.light}
    >
      <LightStatusBar />
      <RecordView record={member} loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}>
        {profile =>
          profile.currentLevel?.levelTemplate?.id ? (
            // The key selects the member's level again when it changes.
            <Levels key={profile.currentLevel.id} member={profile} />
          ) : null
        }
      </RecordView>
    </PageContainer>
  );
});

/** The progress of a member for whom the back end returns none. Undefined while it is unknown. */
const zeroIfAnswered = ({ loading, error }: { loading: boolean; error?: Error }) =>
  loading || error ? undefined : 0;

/**
 * Expects a member whose level has a template id, which the page checks before it renders this.
 * Because of the key set there, a new current level mounts this afresh and drops the earlier
 * choice.
 */
function Levels({ member }: { member: CommonData['memberInfo'] }) {
  const { id: ownerId = 0, currentLevel, retailFormatId } = member;
  const levelTemplateId = currentLevel?.levelTemplate?.id ?? 0;
  const levels = useRecord(getLevels, { levelTemplateId });
  // Growth is asked for by template and not by level, so one answer serves the cards of all levels
  // with a growth condition.
  const growth = useRecord(
    getMemberGrowthValue,
    { ownerId, levelTemplateId, retailFormatId },
    { hasToast: true },
  );
  // This is -1 while the levels are loading or if the member's level isn't among them. No card is
  // then marked as own or reached, since no index is <= -1. With own = 1 of four levels, cards 0
  // and 1 are reached.
  const own = levels.answer?.findIndex(({ id }) => id === currentLevel?.id) ?? -1;
  // Stays undefined until the carousel reports a change, so the selection can follow the member's
  // own level once the list arrives. An initial value taken from own would stick at whatever was
  // known in the first render.
  const [chosen, choose] = useState<number>();
  // If the member's level is no longer offered, the lowest one is selected.
  const selected = chosen ?? Math.max(0, own);
  // Undefined while there is no answer or the list is empty, which is why Rights and Explanation
  // accept a missing level.
  const level = levels.answer?.[selected];
  // The back end compares the member's growth or purchases with one level at a time. The lowest level has no condition.
  const comparison = useRecord(
    getLevelUpTaskList,
    selected && level?.upCondition?.left ? { ownerId, levelTemplateId, currentId: level.id } : undefined,
    { hasToast: true },
  );
  // Both values belong to the selected level alone and must not be used for the other cards.
  const { right, difference } = comparison.answer?.nextLevelDifference ?? {};

  /** Returns the member's growth or purchases that count for a level. Undefined if they aren't known. */
  function progressTo(each: Level) {
    // The difference is added to the required value to get back to the progress: 1000 required and
    // a difference of -400 give 600. The typeof check lets a difference of 0 count as known.
    // Comparing by identity relies on the cards being drawn from the same objects as
    // levels.answer.
    if (each === level && typeof difference === 'number') return sumYuan(right?.value, difference);
    // The growth total fits every growth level, so cards that aren't selected can show it too.
    if (isForGrowth(each)) return growth.answer?.currentExp ?? zeroIfAnswered(growth);
    // Other conditions are compared for the selected level only, so the remaining cards get
    // undefined and show just what is needed.
    return each === level ? zeroIfAnswered(comparison) : undefined;
  }

  return (
    <RecordView record={levels} empty={null}>
      {found => (
        <PageScroll>
          <View style={styles.dark}>
            <Carousel selectedIndex={selected} afterChange={choose} cellSpacing={20} style={styles.cards}>
              {found.map((each, index) => (
                <LevelCard
                  key={each.id}
                  level={each}
                  progress={progressTo(each)}
                  isOwn={index === own}
                  isReached={index <= own}
                />
              ))}
            </Carousel>
            <Rights level={level} retailFormatId={retailFormatId} />
          </View>
          <Explanation level={level} />
        </PageScroll>
      )}
    </RecordView>
  );
}

function Rights({ level, retailFormatId }: { level?: Level; retailFormatId?: Id }) {
  const { formatMessage } = useIntl();
  // The level is the owner of the rights, so selecting another card changes the parameters.
  // Without a level there are no parameters.
  const rights = useRecord(
    getRightTiles,
    level && { retailFormatId, ownerId: level.id, ownerTypeDict: 'LEVEL' },
  );
  // Serves both as the renderer of the found rights and, called with an empty list, as the empty
  // state. The title and the link to all rights therefore stay when a level has no rights.
  const tiles = (found: RightItem[]) => (
    <RightTiles
      title={formatMessage(
        { id: 'user.member.rightsOfLevel', defaultMessage: '{level}权益' },
        { level: level?.levelName ?? '' },
      )}
      rights={found}
      levelId={level?.id}
      inRow
      none={
        <FormattedMessage
          id="user.member.noEntitlementRights"
          defaultMessage="暂无可享权益"
          style={styles.none}
        />
      }
      all={
        <FormattedMessage id="user.member.allLevelRights" defaultMessage="全部等级权益" style={styles.all} />
      }
    />
  );
  return (
    <View style={styles.rights}>
      <RecordView record={rights} inline={{ color: themes.$white }} empty={tiles([])}>
        {tiles}
      </RecordView>
    </View>
  );
}

function Explanation({ level }: { level?: Level }) {
  const { formatMessage } = useIntl();
  // The level comes from an array lookup and may be missing. The titled section is then left out
  // as a whole.
  if (!level) return null;
  return (
    <Section
      title={formatMessage({ id: 'user.member.rights', defaultMessage: '等级说明' })}
      style={styles.explanation}
    >
      <Text style={styles.words}>{level.levelDesc}</Text>
    </Section>
  );
}

/**
 * The minimum height of the rights keeps the space below the cards from collapsing while they
 * load.
 */
const styles = createStyle({
  header: { backgroundColor: '$vipBackground' },
  light: { color: '$white' },
  dark: { paddingTop: 16, backgroundColor: '$vipBackground' },
  cards: { height: 140 },
  rights: { minHeight: 190, justifyContent: 'center' },
  none: { text: 'body', color: '$white', textAlign: 'center' },
  all: { text: 'body', color: '$white' },
  explanation: { margin: 12 },
  words: { text: 'quiet', lineHeight: 22 },
});

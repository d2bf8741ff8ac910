/*
 * Shows a paged ranking of distributors for a chosen period, with the user's own place above the
 * list. The tabs set the period and the drop-down sets the kind of ranking. Both write to the
 * arguments of one pagination, which fetches through `getRanking`. The controls and the date in
 * the banner follow the arguments, while the rows follow the result.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { DropDown } from './drop-down';
import { getStartEndDate, type Period } from './periods';
import { OwnRank, RankItem } from './rank-item';
import { getRanking } from './rankings';

/**
 * The first entry has to match the `dateType` that the page starts with, because `Tabs` isn't told
 * which tab is active.
 */
const PERIODS: { period: Period; title: MessageDescriptor }[] = [
  { period: 'YESTERDAY', title: { id: 'distribution.income.yesterday', defaultMessage: '昨天' } },
  { period: 'LAST_WEEK', title: { id: 'distribution.rankList.lastWeek', defaultMessage: '上周' } },
  { period: 'LAST_MONTH', title: { id: 'distribution.rankList.lastMonth', defaultMessage: '上月' } },
];

/** If customers aren't bound to distributors ("OFF"), there is no ranking by customers. */
export const params = { customerBindingEnable: oneOf('ON', 'OFF') };

/** Ranks distributors by income or by number of customers. */
export default function DistributionRankList() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { customerBindingEnable } = useRouteParams(params);
  // Starts with 'profit' because that ranking is on offer whether or not customers are bound to
  // distributors.
  const places = usePagination({
    getData: getRanking,
    initArgs: { ranking: 'profit', dateType: 'YESTERDAY' },
  });
  const { ranking, dateType } = places.args;
  // `ranking` is what has been asked for, `shown` is what the result contains. Rows are drawn with
  // `shown`, so that figures already on screen aren't presented as the other kind after the
  // selection changes.
  const { ranking: shown, personalRank } = places.result;
  // An empty object counts as no place of one's own, hence the check of its keys. The user's place
  // is also left out when the list has no rows.
  const hasOwnRank = places.rows.length > 0 && personalRank && Object.keys(personalRank).length > 0;

  // Each control passes on the other's current value: changing from yesterday to last week keeps
  // the ranking, and changing the ranking keeps the period. Selecting the ranking that is already
  // active is ignored. Without the route parameter both rankings are offered, as just 'OFF'
  // removes the customers. `extraData` names `shown` because the rows depend on it although it
  // isn't part of their items.
  return (
    <PageContainer title={formatMessage({ id: 'distribution.rankList.title', defaultMessage: '排行榜' })}>
      <CommonImageBackground
        source={require('@/images/distribution/rankList.png')}
        contentFit="cover"
        style={styles.banner}
      >
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.time}>
          <FormattedMessage id="distribution.rankList.statisticalTime" defaultMessage="统计时间" hasColon />
          {getStartEndDate(dateType)}
        </Text>
      </CommonImageBackground>
      <View style={styles.bar}>
        <Tabs
          tabs={PERIODS.map(({ period, title }) => ({ period, title: formatMessage(title) }))}
          showActiveLine={false}
          onChange={(_, { period }) => places.setArgs({ ranking, dateType: period })}
          style={styles.tabs}
        />
        <DropDown
          options={customerBindingEnable === 'OFF' ? ['profit'] : ['customers', 'profit']}
          value={ranking}
          onSelect={next => next !== ranking && places.setArgs({ ranking: next, dateType })}
        />
      </View>
      <PagedList
        loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}
        pages={places}
        ending="places"
        extraData={[shown]}
        keyExtractor={({ rank }) => String(rank)}
        ListHeaderComponent={hasOwnRank ? <OwnRank item={personalRank} ranking={shown} /> : null}
        renderItem={({ item }) => <RankItem item={item} ranking={shown} />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  banner: { justifyContent: 'flex-end', alignItems: 'center', height: 180, padding: 12 },
  time: { text: 'small', color: '$white' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 12,
    backgroundColor: '$white',
  },
  tabs: { flex: 1 },
  list: { paddingHorizontal: 12, paddingTop: 12 },
});

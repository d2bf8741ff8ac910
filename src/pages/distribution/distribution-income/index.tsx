/*
 * Lists income by order, filtered by settlement status and by period, with a subtotal above the
 * rows. Route parameters set only the first filters; from then on the arguments of the pagination
 * hold the current ones. Both rows of tabs read their position from these arguments and write
 * their changes back, so there is no second copy to keep in step. One answer supplies both the
 * rows and the subtotal.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { number, oneOf, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { getApiDistributeProfitPageWithSummary } from '@/services/distribution';
import type { ProfitQuery } from '@/services/types/distribution';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { NoMoney } from '../no-money';
import { RewardPoints } from '../reward-points';
import { IncomeItem } from './income-item';

/**
 * The order is that of the tabs, since a tab's index is looked up here. The names are also the
 * values that the route accepts.
 */
const STATUSES = ['all', 'unsettled', 'settled'] as const;
/**
 * Translates the route's names into the codes of the back end. null means that the status isn't
 * restricted.
 */
const STATUS_CODES = { all: null, unsettled: 'TO_SETTLE', settled: 'SETTLE' } as const;
/** In the order of the tabs. */
const PERIODS: ProfitQuery['dateType'][] = [null, 'TODAY', 'YESTERDAY', 'RECENT_7_DAYS'];

/** `tab` is the index of the period. */
export const params = { status: oneOf(...STATUSES), tab: number };

/** Lists the income from the user's recommendations by order. */
export default function DistributionIncome() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // Renamed to first because it is only the starting value; the current status is read from
  // incomes.args below.
  const { status: first = 'all', tab = 0 } = useRouteParams(params);
  // An index outside PERIODS falls back to null, the period of the first tab: tab 2 gives
  // YESTERDAY, while tab 9 gives null. The paths are needed because the rows and their total lie
  // under paging, next to the summary.
  const incomes = usePagination({
    getData: getApiDistributeProfitPageWithSummary,
    initArgs: { status: STATUS_CODES[first], dateType: PERIODS[tab] ?? null },
    dataPath: 'paging.data',
    totalPath: 'paging.total',
    isOnShow: true,
  });
  // The filters in force, which both rows of tabs use to mark their position.
  const { status, dateType } = incomes.args;
  // Without income the back end may leave out the total.
  const { summary = incomes.loading || incomes.error ? undefined : 0 } = incomes.result;

  // The status tabs go from code to index and back: SETTLE is found at index 2, and pressing index
  // 2 gives settled and then SETTLE. Each handler passes the other filter along unchanged, so
  // choosing a period keeps the status. A subtotal of 0 is shown, and only undefined hides the
  // line. Row keys join the id with the creation time, so rows that share an id still differ if
  // their times do.
  return (
    <PageContainer title={formatMessage({ id: 'distribution.income.title', defaultMessage: '收益明细' })}>
      <View style={styles.head}>
        <Tabs
          type="segmentation"
          tabs={[
            { title: formatMessage({ id: 'distribution.income.all', defaultMessage: '全部' }) },
            {
              title: formatMessage({
                id: 'distribution.earnings.estimatedIncome',
                defaultMessage: '预计收益',
              }),
            },
            {
              title: formatMessage({ id: 'distribution.earnings.actualIncome', defaultMessage: '实际收益' }),
            },
          ]}
          page={STATUSES.findIndex(name => STATUS_CODES[name] === status)}
          onChange={index => incomes.setArgs({ status: STATUS_CODES[STATUSES[index] ?? 'all'], dateType })}
        />
        <Tabs
          tabs={[
            { title: formatMessage({ id: 'distribution.income.all', defaultMessage: '全部' }) },
            { title: formatMessage({ id: 'distribution.income.today', defaultMessage: '今日' }) },
            { title: formatMessage({ id: 'distribution.income.yesterday', defaultMessage: '昨天' }) },
            { title: formatMessage({ id: 'distribution.income.nearlyWeek', defaultMessage: '近七天' }) },
          ]}
          page={PERIODS.indexOf(dateType)}
          onChange={index => incomes.setArgs({ status, dateType: PERIODS[index] })}
        />
      </View>
      {summary === undefined ? null : (
        <Text style={[styles.subtotal, incomes.outdated && styles.outdated]}>
          <FormattedMessage hasColon id="distribution.income.subtotal" defaultMessage="小计" />
          <RewardPoints yuan={summary} style={styles.sum} />
        </Text>
      )}
      <PagedList
        pages={incomes}
        keyExtractor={({ id, createdAt }) => `${id}-${createdAt}`}
        renderItem={({ item }) => <IncomeItem order={item} />}
        empty={
          <NoMoney
            label={formatMessage({ id: 'distribution.income.noIncome', defaultMessage: '暂无收益明细' })}
          />
        }
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  head: { paddingTop: 12, backgroundColor: '$white' },
  subtotal: { text: 'quiet', marginTop: 12, marginHorizontal: 12, textAlign: 'right' },
  // The same opacity as the outdated rows.
  outdated: { opacity: 0.4 },
  sum: { text: 'heading', color: '$primaryColor' },
  list: { paddingHorizontal: 12, paddingTop: 8 },
});

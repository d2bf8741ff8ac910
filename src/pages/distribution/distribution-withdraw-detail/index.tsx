/*
 * Lists withdrawals under four tabs, one for each state and one for all. The query's status is the
 * only record of the chosen tab: a press writes it through setArgs, and the tab to highlight is
 * worked out from it. The route's status sets the first tab, and pressing a row opens that
 * withdrawal.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { number, oneOf, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeWithdrawPage } from '@/services/distribution';
import type { Withdrawal } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle, themes } from '@/utils/theme';
import { NoMoney } from '../no-money';
import { WITHDRAW_STATES } from '../withdraw-states';

/**
 * The order must match the tabs below, as a tab's index is used to find its name here.
 */
const FILTERS = ['all', 'apply', 'withdrawn', 'withdraw_fail'] as const;
/**
 * Turns a filter's name into the status that the request takes; null asks for all states. The
 * codes must differ from each other, because the chosen tab is found by its code.
 */
const CODES = { all: null, apply: 'TO_AUDIT', withdrawn: 'SUCCESS', withdraw_fail: 'DISAPPROVE' } as const;

/**
 * Links use the names from FILTERS, not the codes of the back end.
 */
export const params = { status: oneOf(...FILTERS), pageSize: number };

/** Lists the user's withdrawals. */
export default function DistributionWithdrawDetail() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  // Read for the first query; later presses change the query and not the route.
  const { status: first = 'all', pageSize = 10 } = useRouteParams(params);
  const withdrawals = usePagination({
    getData: getApiDistributeWithdrawPage,
    initArgs: { pageSize, status: CODES[first] },
    isOnShow: true,
  });

  // With the status 'SUCCESS', findIndex stops at 'withdrawn' and highlights index 2. A press on
  // index 3 goes the other way, from 'withdraw_fail' to 'DISAPPROVE'. An index beyond the four
  // names falls back to all. The list's keys join id and time, so rows with the same id stay apart
  // if their times differ.
  return (
    <PageContainer
      title={formatMessage({ id: 'distribution.withdraw.detail.title', defaultMessage: '提现明细' })}
      headerStyle={styles.header}
    >
      <Tabs
        type="segmentation"
        tabs={[
          { title: formatMessage({ id: 'distribution.income.all', defaultMessage: '全部' }) },
          { title: formatMessage({ id: 'distribution.withdraw.apply', defaultMessage: '申请中' }) },
          { title: formatMessage({ id: 'distribution.withdraw.withdrawn', defaultMessage: '已提现' }) },
          {
            title: formatMessage({ id: 'distribution.withdraw.withdrawFail', defaultMessage: '提现失败' }),
          },
        ]}
        page={FILTERS.findIndex(name => CODES[name] === withdrawals.args.status)}
        onChange={index => withdrawals.setArgs({ status: CODES[FILTERS[index] ?? 'all'] })}
        style={styles.filter}
      />
      <PagedList
        pages={withdrawals}
        keyExtractor={({ id, createdAt }) => `${id}-${createdAt}`}
        renderItem={({ item }) => <WithdrawalRow withdrawal={item} />}
        empty={
          <NoMoney
            label={formatMessage({ id: 'distribution.withdraw.noData', defaultMessage: '暂无提现明细' })}
          />
        }
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

/**
 * Only the id is passed on when a row is pressed, so the next screen doesn't get the amount or
 * state shown here.
 */
const WithdrawalRow = ({ withdrawal }: { withdrawal: Withdrawal }) => {
  const { id, withdrawAmt, createdAt, status = '' } = withdrawal;
  return (
    <PressArea
      onPress={() => NavigationService.navigate('DistributionWithdrawInfo', { id })}
      style={styles.row}
    >
      <View style={styles.words}>
        <FormatFee fee={withdrawAmt} sideSize={16} color={themes.$darkGray} />
        <Text style={styles.time}>{formatDate(createdAt)}</Text>
      </View>
      <StateText isLight state={WITHDRAW_STATES[status]} />
    </PressArea>
  );
};

/**
 * The header and the tabs are both white, so they look like one block. The list has no padding at
 * the bottom because its last row already leaves a gap of 8.
 */
const styles = createStyle({
  header: { backgroundColor: '$white' },
  filter: { paddingVertical: 12, backgroundColor: '$white' },
  list: { padding: 12, paddingBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  words: { flex: 1, gap: 4 },
  time: { text: 'hint' },
});

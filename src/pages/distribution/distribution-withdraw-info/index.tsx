/*
 * Shows one withdrawal, found by the id in the route. RecordView turns the record into either a
 * way back to the list of withdrawals or the Details below. Details derives the type of receiver
 * once and uses it twice: for the name of the withdrawal method and for the choice of rows that
 * describe the account. The status controls the rest, namely the badge, the withdrawal time and
 * the reason for a rejection.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Fact, Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { getApiDistributeWithdrawDetailById } from '@/services/distribution';
import type { WithdrawalDetail } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { RECEIVER_ROWS, RECEIVER_TYPES, typeOf } from '../receiver-rows';
import { WITHDRAW_STATES } from '../withdraw-states';

export const params = { id: needed(text) };

/** Shows a withdrawal with its status, its account and the reason for a rejection. */
export default function DistributionWithdrawInfo() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { id } = useRouteParams(params);
  // A missing or empty id gives undefined in place of the argument object, so no request is
  // described with an empty id.
  const withdrawal = useRecord(getApiDistributeWithdrawDetailById, id ? { id } : undefined, {
    isOnShow: true,
  });
  return (
    <PageContainer
      title={formatMessage({ id: 'distribution.withdraw.detail.page', defaultMessage: '提现详情' })}
      headerStyle={styles.header}
    >
      <RecordView
        record={withdrawal}
        notFound={reason => (
          <StartOver
            to="DistributionWithdrawDetail"
            text={reason}
            action={{ id: 'distribution.withdraw.showAll', defaultMessage: '查看提现明细' }}
          />
        )}
      >
        {found => <Details withdrawal={found} />}
      </RecordView>
    </PageContainer>
  );
}

/**
 * Gets a withdrawal that has already been loaded, so it needs no empty state of its own. The rows
 * about the receiver come from RECEIVER_ROWS, so another type of receiver needs entries there and
 * in RECEIVER_TYPES rather than a change here. With the status TO_AUDIT the withdrawal time is
 * left out, and with DISAPPROVE both the time and the remark are shown.
 */
function Details({ withdrawal }: { withdrawal: WithdrawalDetail }) {
  const { formatMessage } = useIntl();
  // The defaults replace undefined, not null. An empty status equals neither of the two statuses
  // compared below, so the time is shown and the reason isn't. An empty receiverInfo keeps the
  // labels of the rows but leaves their values blank.
  const { withdrawAmt, status = '', applyAt, withdrawAt, remark, receiverInfo = {} } = withdrawal;
  // The result must be a key of both RECEIVER_TYPES and RECEIVER_ROWS, because both are indexed
  // with it below without a check.
  const receiverType = typeOf(withdrawal);
  return (
    <PageScroll contentStyle={styles.page}>
      <Section isFull>
        <View style={styles.head}>
          <FormatFee fee={withdrawAmt} size={30} sideSize={30} color={themes.$darkGray} />
          <StateText isLight state={WITHDRAW_STATES[status]} />
        </View>
        <View style={styles.facts}>
          <Fact
            label={formatMessage({
              id: 'distribution.withdraw.detail.applyTime',
              defaultMessage: '申请时间',
            })}
          >
            {formatDate(applyAt)}
          </Fact>
          {status === 'TO_AUDIT' ? null : (
            <Fact
              label={formatMessage({
                id: 'distribution.withdraw.detail.withdrawTime',
                defaultMessage: '提现时间',
              })}
            >
              {formatDate(withdrawAt)}
            </Fact>
          )}
          <Fact
            label={formatMessage({
              id: 'distribution.withdraw.detail.withdrawType',
              defaultMessage: '提现方式',
            })}
          >
            {formatMessage(RECEIVER_TYPES[receiverType])}
          </Fact>
          {RECEIVER_ROWS[receiverType].map(({ name, label }) => (
            <Fact key={name} label={formatMessage(label)}>
              {receiverInfo[name]}
            </Fact>
          ))}
          {status === 'DISAPPROVE' ? (
            <Fact
              label={formatMessage({
                id: 'distribution.withdraw.detail.withdrawReason',
                defaultMessage: '拒绝原因',
              })}
            >
              {remark}
            </Fact>
          ) : null}
        </View>
      </Section>
    </PageScroll>
  );
}

const styles = createStyle({
  header: { backgroundColor: '$white' },
  page: { padding: 12 },
  head: { alignItems: 'center', gap: 4, paddingVertical: 24 },
  facts: {
    gap: 12,
    marginHorizontal: 12,
    paddingVertical: 16,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
});

/*
 * Lets the user apply for a withdrawal of the available balance. The screen loads the balance and
 * the receiving account as one record and hands both to Amount, along with the state of that
 * record. Amount keeps the typed text, loads the limits by itself and sends the application. A
 * user without an account is led to the settings screen, which the row below the amount opens as
 * well.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { RetryLine } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Row, Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PlainInput } from '@/kit/text-input/plain-input';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import {
  getApiDistributeAssetsAccountDetail,
  getApiDistributeConfigDetail,
  postApiDistributeWithdrawApply,
} from '@/services/distribution';
import type { RequestError } from '@/services/request-error';
import type { WithdrawAddress } from '@/services/types/distribution';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { formatAccount, getAccounts } from '../receiver-rows';
import { findAmountError } from './amount-error';

/** Returns the balance, and the account for withdrawals: the first one. */
async function loadBalance() {
  // The requests run side by side, and if either fails, the whole record fails. A balance without
  // availableAmt counts as 0. An empty list of accounts leaves receiver undefined, which is a
  // normal state here and not an error.
  const [{ availableAmt = 0 }, [receiver]] = await Promise.all([
    getApiDistributeAssetsAccountDetail(),
    getAccounts(),
  ]);
  return { availableAmt, receiver };
}

const openSetting = () => NavigationService.navigate('DistributionWithdrawSetting');

/** Withdraws the income from the user's recommendations. */
export default function DistributionWithdraw() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const balance = useRecord(loadBalance, {}, { isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'distribution.withdraw.button', defaultMessage: '提现' })}>
      <RecordView record={balance}>
        {({ availableAmt, receiver }) => (
          <PageScroll contentStyle={styles.page}>
            <Amount
              availableAmt={availableAmt}
              receiver={receiver}
              isRefetching={balance.refetching}
              error={balance.error}
              onRetry={balance.refresh}
            />
            <Section isList>
              <Row
                label={formatMessage({ id: 'distribution.withdraw.type', defaultMessage: '提现方式设置' })}
                note={<Receiver account={receiver} />}
                onPress={openSetting}
              />
            </Section>
          </PageScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}

interface AmountProps {
  availableAmt: number;
  /**
   * Undefined if the user has no account yet. The amount can still be typed then, and withdraw
   * asks for an account instead of sending.
   */
  receiver?: WithdrawAddress;
  /**
   * While this is true, availableAmt may be out of date, so withdraw does nothing.
   */
  isRefetching: boolean;
  /** Set when the balance couldn't be loaded. */
  error?: RequestError;
  onRetry: () => void;
}

/**
 * Keeps the input apart from the record of the balance, which reaches it only through props. The
 * typed amount is state of this component, so new props from a refetch don't reset it.
 */
function Amount({ availableAmt, receiver, isRefetching, error, onRetry }: AmountProps) {
  const { formatMessage, formatPriceNumber, getCurrency } = useIntl();
  // Loads separately from the balance and doesn't hold up the input. As long as there is no
  // answer, spreading it in withdraw adds nothing, and findAmountError applies its defaults: no
  // upper limit and a threshold of 0.
  const limits = useRecord(getApiDistributeConfigDetail, {}, { hasToast: true });
  // Text without the currency sign. A number couldn't hold '5.', which the user passes through on
  // the way to '5.25'. The same text is sent as withdrawAmt.
  const [amount, setAmount] = useState('');
  const sign = getCurrency();
  const caption = formatMessage({ id: 'distribution.withdraw.cash', defaultMessage: '提现金额' });

  // The order of the checks decides what the user hears first: a wrong amount is reported before a
  // missing account, so nobody is sent to the settings with an amount that would be refused
  // anyway.
  const [withdraw, isSending] = useSubmit(async () => {
    // The new balance is still loading. The button stays enabled, so that `useSubmit` notices repeated taps.
    if (isRefetching) return;
    // availableAmt comes after the spread, so that no field of the configuration can replace the
    // balance.
    const problem = findAmountError(amount, { ...limits.answer, availableAmt });
    if (problem) return Toast.info(problem);
    if (!receiver) return askForReceiver();
    const application = { withdrawAmt: amount, withdrawAddress: receiver.id };
    const checkOption = {
      text: formatMessage({ id: 'distribution.withdraw.showAll', defaultMessage: '查看提现明细' }),
      show: () => NavigationService.replaceFlow(['DistributionWithdraw'], 'DistributionWithdrawDetail', {}),
    };
    // The comparison with undefined lets an answer such as null or false count as a result too.
    const isAccepted = await sendOnce(() => postApiDistributeWithdrawApply(application), checkOption, {
      getResult: answer => answer !== undefined,
    });
    // Stands before the check of isAccepted, so it runs for either outcome once sendOnce has
    // returned. Only the message depends on acceptance.
    refetchScreen();
    if (isAccepted) {
      Toast.info(formatMessage({ id: 'distribution.withdraw.applied', defaultMessage: '提现申请成功' }));
    }
  });
  // Defined after withdraw, which is possible because withdraw runs on a press, when this constant
  // has long been set.
  const askForReceiver = () =>
    showConfirmDialog(
      formatMessage({ id: 'distribution.withdraw.noSetting.title', defaultMessage: '请先设置提现方式' }),
      formatMessage({ id: 'distribution.withdraw.noSetting.tips', defaultMessage: '您未设置提现方式' }),
      openSetting,
      { okText: formatMessage({ id: 'distribution.withdraw.noSetting.submit', defaultMessage: '立即设置' }) },
    );

  // The field displays the sign and the amount together and strips the sign from each change. With
  // the sign '¥' and the amount '12', typing 5 yields '¥125', and '125' is stored. An empty amount
  // shows no lone sign, so that the placeholder appears. The button needs an amount above 0, which
  // also rules out text that gives NaN, and a balance without an error.
  return (
    <Section>
      <Text style={styles.caption}>{caption}</Text>
      <PlainInput
        aria-label={caption}
        keyboardType="decimal-pad"
        placeholder={`${sign}0`}
        value={amount && sign + amount}
        // Pasted text may start or end with spaces.
        onChangeText={text => setAmount(text.replace(sign, '').trim())}
        style={styles.amount}
      />
      {error ? (
        <RetryLine error={error} onRetry={onRetry} />
      ) : (
        <FormattedMessage
          id="distribution.withdraw.leftCash"
          defaultMessage="当前可提余额：{money}"
          values={{ money: formatPriceNumber({ price: availableAmt }) }}
          style={styles.left}
        />
      )}
      <Button
        type="primary"
        size="large"
        capsule
        disabled={!(Number(amount) > 0) || !!error}
        onPress={withdraw}
      >
        {formatMessage({ id: 'distribution.withdraw.now', defaultMessage: '立即提现' })}
      </Button>
      <Loading toast visible={isSending} allowGoBack={false} />
    </Section>
  );
}

function Receiver({ account }: { account?: WithdrawAddress }) {
  const { formatMessage } = useIntl();
  return (
    <Text style={styles.receiver}>
      {account
        ? formatAccount(account)
        : formatMessage({ id: 'distribution.withdraw.noSetting.tips', defaultMessage: '您未设置提现方式' })}
    </Text>
  );
}

const styles = createStyle({
  page: { gap: 12, padding: 12 },
  caption: { text: 'body' },
  amount: {
    text: 'display',
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
    textAlign: 'center',
  },
  left: { text: 'quiet', textAlign: 'center' },
  receiver: { text: 'hint' },
});

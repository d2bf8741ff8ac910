/*
 * Shows the form for one type of account at a time and lets the user remove the account in it. The
 * loaded list, minus the accounts removed during this visit, and the chosen type together
 * determine the account. Both go into the key of AccountForm, so a change of either starts a new
 * form instead of keeping values that belong to another account.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { putApiDistributeWithdrawAddressDeleteById } from '@/services/distribution';
import type { WithdrawAddress } from '@/services/types/distribution';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { findAccount, getAccounts, type ReceiverType, typeOf } from '../receiver-rows';
import { AccountForm } from './account-form';

/** Wraps the list in a record, so that an empty one shows the form instead of an empty state. */
const loadAccounts = async () => ({ accounts: await getAccounts() });

/** Edits the accounts for withdrawals, one of each type. */
export default function DistributionWithdrawSetting() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const record = useRecord(loadAccounts, {});
  // Undefined until the user picks a type or starts to remove an account. Until then the type
  // follows the list.
  const [chosen, choose] = useState<ReceiverType>();
  /** Ids of removed accounts. Hides them even if the list can't be refetched. */
  const [cleared, setCleared] = useState<number[]>([]);
  // Filters on every render, so a refetched list that still contains a removed account doesn't
  // bring it back. Without an answer the list is empty.
  const accounts = record.answer?.accounts.filter(({ id }) => !cleared.includes(id)) ?? [];
  // A choice wins over the list. Otherwise the first account sets the type, and with no accounts
  // it is ALIPAY.
  const type = chosen ?? (accounts[0] ? typeOf(accounts[0]) : 'ALIPAY');
  const account = findAccount(accounts, type);

  const [clear, isClearing] = useSubmit(async ({ id }: WithdrawAddress) => {
    // Keeps this type selected, so that another attempt can't remove the other account.
    choose(type);
    // Must succeed before the id is added below. If it fails, the account stays visible and can be
    // removed again.
    await putApiDistributeWithdrawAddressDeleteById({ id });
    // Changes the form's key, for example from 'ALIPAY-7' to 'ALIPAY-undefined', so that a blank
    // form of the same type replaces the filled one.
    setCleared(old => [...old, id]);
    Toast.info(formatMessage({ id: 'distribution.withdraw.cleared', defaultMessage: '解绑成功' }));
  });
  // The parameter fixes the account at the time of the press, so the one confirmed is the one for
  // which the dialog was opened.
  const askToClear = (account: WithdrawAddress) =>
    showConfirmDialog(
      formatMessage({ id: 'distribution.withdraw.clear.title', defaultMessage: '确认清空？' }),
      formatMessage({
        id: 'distribution.withdraw.clear.tips',
        defaultMessage: '清空将影响提现操作，确认清空？',
      }),
      () => clear(account),
      { okText: formatMessage({ id: 'distribution.withdraw.clear.submit', defaultMessage: '确认清空' }) },
    );

  return (
    <FormPage
      title={formatMessage({ id: 'distribution.withdraw.button', defaultMessage: '提现' })}
      rightContent={
        account ? (
          <PressArea onPress={() => askToClear(account)} style={styles.clear}>
            <Text style={styles.clearText}>
              {formatMessage({ id: 'distribution.withdraw.right', defaultMessage: '清除并解绑' })}
            </Text>
          </PressArea>
        ) : null
      }
    >
      <RecordView record={record}>
        {() => (
          <AccountForm key={`${type}-${account?.id}`} type={type} account={account} onChangeType={choose} />
        )}
      </RecordView>
      <Loading toast visible={isClearing} />
    </FormPage>
  );
}

const styles = createStyle({
  clear: { paddingHorizontal: 12, paddingVertical: 8 },
  clearText: { text: 'body' },
});

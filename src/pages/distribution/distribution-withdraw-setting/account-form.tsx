/*
 * Edits the receiver of withdrawals for a single type. The parent owns the type: a pick in the
 * dialog is only reported to it, and it answers with another type and the matching account. Saving
 * updates the account if there is one and creates it otherwise, then confirms and leaves the
 * screen.
 */
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Picker } from '@/kit/picker/picker';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import {
  postApiDistributeWithdrawAddressCreate,
  putApiDistributeWithdrawAddressUpdate,
} from '@/services/distribution';
import type { ReceiverInfo, WithdrawAddress } from '@/services/types/distribution';
import { createStyle } from '@/utils/theme';
import { findAccount, getAccounts, RECEIVER_ROWS, RECEIVER_TYPES, type ReceiverType } from '../receiver-rows';

interface AccountFormProps {
  /**
   * Selects the rows of the form, the clean-up of the account in save, and the account that is
   * looked up before one is created.
   */
  type: ReceiverType;
  /** The existing account of this type. */
  account?: WithdrawAddress;
  /**
   * The picker reports a new type here and doesn't write it to the form. The parent builds the
   * form's key from the type, so a change mounts a new form with the values of that type.
   */
  onChangeType: (type: ReceiverType) => void;
}

const TYPE = { id: 'distribution.withdraw.detail.withdrawType', defaultMessage: '提现方式' } as const;
/**
 * Object.keys is typed as string[], hence the cast. The picker offers the types in the order of
 * this array.
 */
const TYPES = Object.keys(RECEIVER_TYPES) as ReceiverType[];

/**
 * Removes spaces, hyphens and the country code from a Chinese mobile number. Leaves email addresses and foreign numbers
 * as they are.
 */
const toAccount = (text = '') =>
  /^(?:(?:\+|00)?86)?(1\d{10})$/.exec(text.normalize('NFKC').replace(/[^\w+]/g, ''))?.[1] ?? text;

/** Creates or edits an account for withdrawals. */
export function AccountForm({ type, account, onChangeType }: AccountFormProps) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The type comes after the spread, so it wins over a receiverType stored in the account. Without
  // an account the spread adds nothing, and receiverType is the only value given.
  const form = useForm<ReceiverInfo>({ ...account?.receiverInfo, receiverType: type });

  // Each request is awaited, so if one fails, neither the message nor leave() is reached and the
  // user stays on the form.
  async function save(values: ReceiverInfo) {
    // For example, '+86 138-0000-0000' is reduced to '+8613800000000', and the pattern then
    // returns '13800000000'. Full-width digits work too, because NFKC turns them into ASCII ones.
    // The reduced text serves only for the test: without a match the input is saved unchanged.
    const receiverInfo = type === 'ALIPAY' ? { ...values, account: toAccount(values.account) } : values;
    // If the response to an earlier attempt was lost, this updates its account instead of creating a second one.
    const existing = account ?? findAccount(await getAccounts(), type);
    if (existing) {
      await putApiDistributeWithdrawAddressUpdate({ id: existing.id, status: 'ENABLED', receiverInfo });
    } else await postApiDistributeWithdrawAddressCreate({ receiverInfo });
    Toast.info(formatMessage({ id: 'distribution.withdraw.saved', defaultMessage: '保存成功' }));
    leave();
  }

  return (
    <>
      <form.Card style={styles.type}>
        <form.Choice
          required
          name="receiverType"
          label={TYPE}
          placeholder={{ id: 'distribution.withdraw.chooseType', defaultMessage: '请选择提现方式' }}
          show={code => formatMessage(RECEIVER_TYPES[code])}
        >
          {(row, { value }) => (
            <Picker<ReceiverType>
              data={TYPES.map(code => ({ value: code, label: formatMessage(RECEIVER_TYPES[code]) }))}
              title={formatMessage(TYPE)}
              value={value && [value]}
              onConfirm={([code]) => code && onChangeType(code)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
      </form.Card>
      <form.Card>
        {RECEIVER_ROWS[type].map(row => (
          <form.Text key={row.name} {...row} placeholder={row.required} fieldProps={{ autoCorrect: false }} />
        ))}
      </form.Card>
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'trade.address.save', defaultMessage: '保存' })}
      </form.Submit>
    </>
  );
}

const styles = createStyle({ type: { marginBottom: 12 } });

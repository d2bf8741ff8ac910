/*
 * Describes the kinds of account that a withdrawal can be paid to, and the form fields each kind
 * needs. The type of an account first goes through typeOf, so the tables keyed by ReceiverType
 * have an entry even for a type they don't know. findAccount and formatAccount both rely on this,
 * and so agree on what counts as a bank card. The fields are plain data: names, labels and checks,
 * in the order of the arrays.
 */
import type { Check } from '@/components/form/rules';
import { type MessageDescriptor, translate } from '@/i18n/intl';
import { getApiDistributeWithdrawAddressList } from '@/services/distribution';
import type { ReceiverInfo, WithdrawAddress } from '@/services/types/distribution';

/**
 * Leaves out a missing type, so that the type can be the key of the tables below.
 */
export type ReceiverType = NonNullable<ReceiverInfo['receiverType']>;

/**
 * `satisfies` requires an entry for each type, while `as const` keeps the exact ids and texts in
 * the type.
 */
export const RECEIVER_TYPES = {
  ALIPAY: { id: 'distribution.withdraw.aLiPay', defaultMessage: '支付宝' },
  BANK_CARD: { id: 'distribution.withdraw.bank', defaultMessage: '银行卡转账' },
} as const satisfies Record<ReceiverType, MessageDescriptor>;

/** Returns the accounts for withdrawals. */
export const getAccounts = () => getApiDistributeWithdrawAddressList();

/** Treats unknown types as bank cards. */
export const typeOf = ({ receiverType }: Pick<WithdrawAddress, 'receiverType'>): ReceiverType =>
  receiverType === 'ALIPAY' ? 'ALIPAY' : 'BANK_CARD';

/** Returns the account of a type. If there are several, withdrawals use the first one. */
export const findAccount = (accounts: WithdrawAddress[], type: ReceiverType) =>
  accounts.find(account => typeOf(account) === type);

/** Returns the type and the number, such as "支付宝 13900001003". */
export function formatAccount(account: WithdrawAddress) {
  // An account of type UNION_PAY gets the name 银行卡转账, because typeOf turns it into BANK_CARD.
  const { id, defaultMessage } = RECEIVER_TYPES[typeOf(account)];
  // Without receiverInfo or a number, only the name of the type and the space after it remain.
  return `${translate(id, defaultMessage)} ${account.receiverInfo?.account ?? ''}`;
}

interface ReceiverRow {
  /**
   * The type isn't a field here, because it's the key under which RECEIVER_ROWS lists the fields.
   */
  name: Exclude<keyof ReceiverInfo, 'receiverType'>;
  label: MessageDescriptor;
  /** Error message for an empty field, and its placeholder. */
  required: MessageDescriptor;
  /**
   * Check for a field that has been filled in: a maximum length, or a pattern for the card number.
   * 6217 0000 has 8 digits and fails the pattern, which wants 12 to 19.
   */
  rules: Check<string>;
}

/** Fields of each type of account. */
export const RECEIVER_ROWS: Record<ReceiverType, ReceiverRow[]> = {
  ALIPAY: [
    {
      name: 'account',
      label: { id: 'distribution.withdraw.detail.aliPayAccount', defaultMessage: '提现账号' },
      required: { id: 'distribution.withdraw.pleaseAliPayAccount', defaultMessage: '请输入提现账号' },
      rules: {
        max: 20,
        message: {
          id: 'distribution.withdraw.longAliPayAccount',
          defaultMessage: '请输入20个字符以内的提现账号',
        },
      },
    },
    {
      name: 'holderName',
      label: { id: 'distribution.withdraw.detail.name', defaultMessage: '姓名' },
      required: { id: 'distribution.withdraw.pleaseName', defaultMessage: '请输入姓名' },
      rules: {
        max: 20,
        message: { id: 'distribution.withdraw.longName', defaultMessage: '请输入20个字符以内的姓名' },
      },
    },
  ],
  BANK_CARD: [
    {
      name: 'bankName',
      label: { id: 'distribution.withdraw.detail.withdrawBank', defaultMessage: '开户银行' },
      required: { id: 'distribution.withdraw.pleaseBank', defaultMessage: '请输入开户银行' },
      rules: {
        max: 50,
        message: { id: 'distribution.withdraw.longBank', defaultMessage: '请输入50个字符以内的开户银行' },
      },
    },
    {
      name: 'bankBranchName',
      label: { id: 'distribution.withdraw.detail.withdrawBranch', defaultMessage: '开户支行' },
      required: { id: 'distribution.withdraw.pleaseBranch', defaultMessage: '请输入开户支行' },
      rules: {
        max: 50,
        message: { id: 'distribution.withdraw.longBranch', defaultMessage: '请输入50个字符以内的开户支行' },
      },
    },
    {
      name: 'account',
      label: { id: 'distribution.withdraw.detail.withdrawCard', defaultMessage: '银行卡号' },
      required: { id: 'distribution.withdraw.pleaseCard', defaultMessage: '请输入银行卡号' },
      rules: {
        pattern: /^\d{12,19}$/,
        message: { id: 'distribution.withdraw.wrongCard', defaultMessage: '请输入12-19个数字的银行卡号' },
      },
    },
    {
      name: 'holderName',
      label: { id: 'distribution.withdraw.detail.withdrawAccount', defaultMessage: '户名' },
      required: { id: 'distribution.withdraw.pleaseBankAccount', defaultMessage: '请输入户名' },
      rules: {
        max: 20,
        message: {
          id: 'distribution.withdraw.longBankAccount',
          defaultMessage: '请输入20个字符以内的户名',
        },
      },
    },
  ],
};

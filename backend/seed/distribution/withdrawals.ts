import type { ReceiverInfo, WithdrawAddress, WithdrawalDetail } from '@/services/types/distribution';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';

/** Time until a withdrawal is reviewed. */
const TIME_TO_DECIDE = 60_000;

/** A withdrawal of a distributor. */
interface OwnedWithdrawal {
  id: number;
  cents: number;
  appliedAt: number;
  /** Copy of the payment account at that time. */
  receiver: ReceiverInfo;
  /** The payment account belongs to someone else. */
  isOthersAccount: boolean;
}

export interface DistributorPurse {
  /** Newest first. */
  withdrawals: OwnedWithdrawal[];
  /** Payment accounts, latest first. */
  receivers: WithdrawAddress[];
}

/** Converts a withdrawal with its current status. */
export function toWithdrawal({ id, cents, appliedAt, receiver, isOthersAccount }: OwnedWithdrawal) {
  const decidedAt = appliedAt + TIME_TO_DECIDE;
  const isDecided = decidedAt <= Date.now();
  const withdrawal: WithdrawalDetail & { id: number } = {
    id,
    withdrawAmt: cents / 100,
    createdAt: appliedAt,
    applyAt: appliedAt,
    receiverType: receiver.receiverType,
    receiverInfo: receiver,
    status: 'TO_AUDIT',
  };
  if (!isDecided) return withdrawal;
  if (!isOthersAccount) return { ...withdrawal, status: 'SUCCESS' as const, withdrawAt: decidedAt };
  return bilingual(
    {
      ...withdrawal,
      status: 'DISAPPROVE' as const,
      remark: '收款人姓名与分销员实名不一致，款项已退回可提现余额',
    },
    { remark: 'The account isn’t in your name. The money is back in your balance.' },
  );
}

/** Sum of all withdrawals that weren't rejected, in cents. */
export const withdrawnAmount = ({ withdrawals }: DistributorPurse) =>
  withdrawals
    .filter(each => toWithdrawal(each).status !== 'DISAPPROVE')
    .reduce((total, { cents }) => total + cents, 0);

const ALIPAY: ReceiverInfo = {
  receiverType: 'ALIPAY',
  account: '13900001003',
  holderName: '周以安',
};
const CARD: ReceiverInfo = {
  receiverType: 'BANK_CARD',
  account: '6222021001116245703',
  holderName: '周建平',
  bankName: '中国工商银行',
  bankBranchName: '昆明翠湖支行',
};

const withdrawal = (id: number, daysAgo: number, cents: number, receiver = ALIPAY): OwnedWithdrawal => ({
  id,
  cents,
  receiver,
  appliedAt: Date.now() - daysAgo * DAY,
  isOthersAccount: receiver === CARD,
});

/** One of Zhou's withdrawals was rejected: it was to her father's card. */
export const createPurse = (): DistributorPurse => ({
  withdrawals: [
    withdrawal(66_404, 5.2, 12_000),
    withdrawal(66_403, 16.4, 15_050),
    withdrawal(66_402, 16.6, 15_050, CARD),
    withdrawal(66_401, 33.1, 20_000),
  ],
  receivers: [{ id: 66_301, receiverType: 'ALIPAY', receiverInfo: ALIPAY }],
});

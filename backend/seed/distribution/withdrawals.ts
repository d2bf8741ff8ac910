import type { ReceiverInfo, WithdrawAddress, WithdrawalDetail } from '@/services/types/distribution';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';

/** How long the review of an application takes. */
const TIME_TO_DECIDE = 60_000;

/** Money that a distributor has asked for. */
interface OwnedWithdrawal {
  id: number;
  cents: number;
  appliedAt: number;
  /** As the account was then. */
  receiver: ReceiverInfo;
  /** It isn't the distributor's own account. */
  isForeign: boolean;
}

export interface DistributorPurse {
  /** The newest comes first. */
  withdrawals: OwnedWithdrawal[];
  /** Where they are paid to. The one that was saved last comes first. */
  receivers: WithdrawAddress[];
}

/** How a withdrawal stands by now. */
export function toWithdrawal({ id, cents, appliedAt, receiver, isForeign }: OwnedWithdrawal) {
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
  if (!isForeign) return { ...withdrawal, status: 'SUCCESS' as const, withdrawAt: decidedAt };
  return bilingual(
    {
      ...withdrawal,
      status: 'DISAPPROVE' as const,
      remark: '收款人姓名与分销员实名不一致，款项已退回可提现余额',
    },
    { remark: 'The account isn’t in your name. The money is back in your balance.' },
  );
}

/** What was paid out, or will be unless it is refused. */
export const takenFrom = ({ withdrawals }: DistributorPurse) =>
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
  isForeign: receiver === CARD,
});

/** Zhou once wanted the money on her father's card. */
export const createPurse = (): DistributorPurse => ({
  withdrawals: [
    withdrawal(66_404, 5.2, 12_000),
    withdrawal(66_403, 16.4, 15_050),
    withdrawal(66_402, 16.6, 15_050, CARD),
    withdrawal(66_401, 33.1, 20_000),
  ],
  receivers: [{ id: 66_301, receiverType: 'ALIPAY', receiverInfo: ALIPAY }],
});

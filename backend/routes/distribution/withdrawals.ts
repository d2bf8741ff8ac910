/*
 * Handles a distributor's payouts: the balance, withdrawal requests, their history and the saved
 * receiving accounts. The balance isn't stored but derived from earnings and withdrawals whenever
 * it is needed. Amounts are kept in cents, while requests and the balance answer use units of 100
 * cents. A withdrawal refers to a saved receiver by id when it is requested and then holds that
 * receiver's details itself.
 */
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { CONFIG } from '../../seed/distribution';
import { toWithdrawal, withdrawnAmount } from '../../seed/distribution/withdrawals';
import { sum } from '../../seed/money';
import { type Account, nextId } from '../../world';
import { earningsOf } from './earnings';

export function withdrawalRoutes({ answerUser, world }: Backend) {
  /**
   * Returns the balance in cents: settled earnings minus withdrawals. Not below 0, because items can be returned
   * after a withdrawal.
   */
  function balanceOf(account: Account) {
    // Earnings without a settlement time don't count yet.
    const settled = earningsOf(world, account).filter(({ settledAt }) => settledAt);
    // With 5000 cents settled and 6000 withdrawn this gives 0 instead of -1000.
    return Math.max(0, sum(settled.map(({ cents }) => cents)) - withdrawnAmount(account));
  }
  answerUser('GET /api/distribute/assets-account/detail', ({ account }) => ({
    availableAmt: balanceOf(account) / 100,
  }));

  function checkDistributor({ distributor }: Account) {
    if (distributor.status === 'ENABLED') return;
    throw new Refusal(
      'distribute.frozen',
      '您不是分销员，或权限已冻结',
      'You can’t withdraw right now, because your affiliate account isn’t active',
    );
  }

  // The checks run from account to receiver to amount to balance, and the record is written last,
  // so a refused request leaves the account unchanged.
  answerUser('POST /api/distribute/withdraw/apply', ({ account, payload }) => {
    checkDistributor(account);
    const { withdrawAmt, withdrawAddress } = payload;
    // `withdrawAddress` is the id of a saved receiver. An unknown id ends in the same refusal as
    // having none.
    const receiver = account.receivers.find(({ id }) => id === Number(withdrawAddress))?.receiverInfo;
    if (!receiver) {
      throw new Refusal(
        'distribute.withdraw.account',
        '请先设置提现方式',
        'Please set up a withdrawal method first',
      );
    }
    // Text that isn't digits with at most two decimals becomes 0, which the next check refuses;
    // '1.234' is such a case. Rounding is needed because 19.99 * 100 is slightly below 1999 in
    // floating point.
    const cents = /^\d+\.?\d{0,2}$/.test(withdrawAmt) ? Math.round(Number(withdrawAmt) * 100) : 0;
    // The limits are multiplied by 100 below to compare them with cents. A missing threshold means
    // no minimum and a missing limit no maximum; amounts equal to a limit pass.
    const { withdrawThreshold = 0, withdrawLimit = Number.POSITIVE_INFINITY } = CONFIG;
    if (!cents || cents < withdrawThreshold * 100 || cents > withdrawLimit * 100) {
      throw new Refusal(
        'distribute.withdraw.amount',
        '提现金额不符合要求',
        'You can’t withdraw this amount. Please check the limits.',
      );
    }
    // The balance is worked out afresh here, and withdrawing exactly all of it is allowed.
    if (cents > balanceOf(account)) {
      throw new Refusal(
        'distribute.withdraw.balance',
        '提现金额不可超过可提现金额',
        'You can’t withdraw more than your balance',
      );
    }
    const { realName } = account.distributor;
    // New withdrawals go first, so the list runs from newest to oldest. The account counts as
    // someone else's if the distributor's real name is known and the trimmed holder name differs,
    // which includes a missing holder name.
    account.withdrawals.unshift({
      id: nextId(world),
      cents,
      appliedAt: Date.now(),
      receiver,
      isOthersAccount: !!realName && receiver.holderName?.trim() !== realName,
    });
    return true;
  });

  answerUser('GET /api/distribute/withdraw/page', ({ account, payload }) => {
    // The stored record has no status, so the rows are converted before they can be filtered by
    // it. Without a status in the request they are all kept.
    const rows = account.withdrawals.map(toWithdrawal);
    return pageOf(
      rows.filter(({ status }) => !payload.status || status === payload.status),
      payload,
    );
  });
  answerUser('GET /api/distribute/withdraw/detail/:id', ({ account, payload }) => {
    const found = account.withdrawals.find(({ id }) => id === Number(payload.id));
    if (!found) {
      throw new Refusal('distribute.withdraw.missing', '提现记录不存在', 'We couldn’t find this withdrawal');
    }
    return toWithdrawal(found);
  });

  answerUser('GET /api/distribute/withdraw-address/list', ({ account }) => account.receivers);
  answerUser('POST /api/distribute/withdraw-address/create', ({ account, payload: { receiverInfo } }) => {
    account.receivers.unshift({ id: nextId(world), receiverType: receiverInfo.receiverType, receiverInfo });
    return true;
  });
  answerUser('PUT /api/distribute/withdraw-address/update', ({ account, payload: { id, receiverInfo } }) => {
    const receiver = findReceiver(account, id);
    const { receiverType } = receiverInfo;
    // The edited receiver keeps its id and moves to the front. It is replaced by a new object
    // instead of being changed in place, so withdrawals that hold the previous receiverInfo keep
    // their details.
    account.receivers = [
      { ...receiver, receiverType, receiverInfo },
      ...account.receivers.filter(each => each !== receiver),
    ];
    return true;
  });
  answerUser('PUT /api/distribute/withdraw-address/delete/:id', ({ account, payload: { id } }) => {
    const receiver = findReceiver(account, id);
    account.receivers = account.receivers.filter(each => each !== receiver);
    return true;
  });
}

/**
 * Accepts the id as a number from a body or as text from a path. A missing id becomes NaN, which
 * equals nothing, so it is refused like an unknown one. Callers can therefore rely on getting a
 * receiver from the account's own list.
 */
function findReceiver({ receivers }: Account, id?: number | string) {
  const receiver = receivers.find(each => each.id === Number(id));
  if (receiver) return receiver;
  throw new Refusal(
    'distribute.withdraw.account',
    '提现方式不存在',
    'We couldn’t find this withdrawal method',
  );
}

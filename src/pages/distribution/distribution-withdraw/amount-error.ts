/*
 * Checks the amount typed for a withdrawal against its format, the balance and the configured
 * limits, in this order, and returns the message for the first rule it breaks.
 */
import { translate } from '@/i18n/intl';
import { formatPrice } from '@/i18n/price';
import type { DistributionConfig } from '@/services/types/distribution';

interface Limits extends Pick<DistributionConfig, 'withdrawThreshold' | 'withdrawLimit'> {
  availableAmt: number;
}

/** Returns why an amount can't be withdrawn, or undefined if it can. */
export function findAmountError(
  amount: string,
  { availableAmt, withdrawLimit = Number.POSITIVE_INFINITY, withdrawThreshold = 0 }: Limits,
) {
  // Accepts '5', '5.' and '5.25', but not '.5', '-5' or '5.255'. What passes is a valid number, so
  // the comparisons below never meet NaN.
  if (!/^\d+\.?\d{0,2}$/.test(amount)) {
    return translate('trade.asApply.pleaseEnterCorrectFormat', '请输入正确格式的数字，最多两位小数');
  }
  const yuan = Number(amount);
  // Amounts equal to a bound pass. With a balance of 100, a limit of 50 and a threshold of 10, 120
  // stops here, 60 at the limit and 5 at the threshold, while 10 and 50 are fine.
  if (yuan > availableAmt) {
    return translate('distribution.withdraw.cashLimited', '提现金额不可超过可提现金额');
  }
  if (yuan > withdrawLimit) {
    return translate('distribution.withdraw.aboveLimit', '单次提现不可高于{money}元', {
      money: formatPrice({ price: withdrawLimit }),
    });
  }
  return yuan < withdrawThreshold
    ? translate('distribution.withdraw.belowThreshold', '单次提现不可低于{money}元', {
        money: formatPrice({ price: withdrawThreshold }),
      })
    : undefined;
}

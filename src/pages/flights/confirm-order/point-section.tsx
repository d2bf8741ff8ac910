/*
 * Shows the switch for paying with points, a note about the offer, and the sheet that asks for the
 * points password. The parent holds the state, so a tap here ends in a callback, a toast or the
 * sheet. The note and the tap handler test the same things in the same order: first a barred
 * member, then a missing offer, then the amounts. Keep the two in step, or the note will
 * contradict what a tap does.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { retryText } from '@/app/shell/load-failed';
import { Row } from '@/components/page/section';
import { usePointPassword } from '@/components/points/use-point-password';
import { Switch } from '@/components/switch/switch';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import type { RequestError } from '@/services/request-error';
import type { PointOffer } from '@/services/types/flight/payments';
import { useOneTap } from '@/utils/hooks/use-one-tap';

export interface TktPointInfo extends PointOffer {
  /** The back end's message about the offer. */
  msg?: string;
}

interface PointSectionProps {
  /** Undefined while loading. */
  pointInfo?: TktPointInfo;
  isUsePoint: boolean;
  /** The password was already entered. */
  isCheckPass: boolean;
  /** An earlier payment attempt has fixed the points. */
  isSecondPay: boolean;
  onChangeUsePoint: (next: boolean) => void;
  /** Receives the digest of the password. */
  changePointPassword: (digest: string) => void;
  /** Set when the offer could not be loaded. */
  error?: RequestError;
  onRetry: () => void;
}

/** These members can't pay with points themselves. */
const YOUNG_FLYER = 'LITTLE_FLYING_MAN';

/** The row for paying with points, which asks for the points password. */
export function PointSection({
  pointInfo,
  isUsePoint,
  isCheckPass,
  isSecondPay,
  onChangeUsePoint,
  changePointPassword,
  error,
  onRetry,
}: PointSectionProps) {
  const { formatMessage } = useIntl();
  const common = useCommonData();
  // The digest goes to the parent before the points are switched on. Once the parent reports
  // isCheckPass, later taps skip the sheet.
  const password = usePointPassword(digest => {
    changePointPassword(digest);
    onChangeUsePoint(true);
  });
  // Missing amounts count as zero. They are also zero while there is no offer, so test pointInfo
  // first before reading a zero as "no points".
  const { availableAmt = 0, usePointAmt = 0, pointDiscountAmt = 0, msg } = pointInfo ?? {};
  const nothing = formatMessage({ id: 'flights.confirm.noPoints', defaultMessage: '暂无可用积分' });
  const isBarred = () => common.memberInfo?.memberIdentity === YOUNG_FLYER;

  function note() {
    if (isBarred())
      return formatMessage({
        id: 'flights.confirm.pointsBarred',
        defaultMessage: '暂不可使用积分，如需要使用积分，需联系客服',
      });
    if (error) return retryText(error);
    if (!pointInfo) return formatMessage({ id: 'flights.confirm.loading', defaultMessage: '加载中...' });
    const values = { points: usePointAmt, amount: pointDiscountAmt };
    // Must come before the next case, which would call points already used an upper limit.
    if (isSecondPay && pointDiscountAmt > 0)
      return formatMessage(
        { id: 'flights.confirm.pointsUsed', defaultMessage: '本单已使用{points}积分, 抵扣¥{amount}' },
        values,
      );
    if (usePointAmt > 0 && pointDiscountAmt > 0)
      return formatMessage(
        {
          id: 'flights.confirm.pointsOffered',
          defaultMessage: '本单积分使用上限{points}积分, 最多抵扣¥{amount}',
        },
        values,
      );
    return msg || nothing;
  }

  const change = useOneTap(async (next: boolean) => {
    if (isBarred()) return;
    // Without an offer the switch can't turn on. After a failure the tap loads the offer again,
    // and during loading it does nothing.
    if (!pointInfo) return error && onRetry();
    if (!next) return onChangeUsePoint(false);
    // The back end's message wins over the texts here. Without one, 0 available points give the
    // "none" text, while 300 available points with 0 usable ones give "too few".
    if (availableAmt === 0 || usePointAmt === 0) {
      const tooFew = formatMessage({ id: 'flights.confirm.tooFewPoints', defaultMessage: '积分不足' });
      return Toast.info(msg || (availableAmt === 0 ? nothing : tooFew));
    }
    if (isCheckPass) return onChangeUsePoint(true);
    // The barred check above lets the tap pass while the member isn't loaded, so this waits for
    // the member before asking for the password.
    if ((await common.getOrFetch('memberInfo')) && !isBarred()) await password.ask();
  }, 0);

  const label = formatMessage({ id: 'flights.confirm.points', defaultMessage: '积分抵扣' });
  return (
    <Row
      label={label}
      note={note()}
      value={isSecondPay ? null : <Switch label={label} value={isUsePoint} onChange={change} />}
    >
      {password.sheet}
    </Row>
  );
}

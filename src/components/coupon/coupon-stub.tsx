/*
 * Supplies the right end of a coupon: a round button to receive or use it, or a short status text.
 * Receiving goes through a login wrapper, then sends one of two requests depending on where the
 * offer is shown. For a coupon at hand, `stateOf` decides between the status and the use button,
 * which first looks for a target and only then leaves the screen. Both actions run inside
 * `useSubmit`, whose second value drives the busy display.
 */
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { useWithLogin } from '@/app/shell/use-with-login';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getApiItemGetItemIdBySkuId } from '@/services/item';
import type { Coupon, MemberCoupon } from '@/services/types/coupon';
import { ExchangeProductType, ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { openItem } from '../product/open-item';
import { stateOf } from './coupon-state';
import { receiveCoupon, receiveCouponFromItemDetail } from './receive-coupon';

interface RoundButtonProps {
  /** For a dark background. */
  isGolden?: boolean;
  isBusy?: boolean;
  onPress: () => void;
  children: string;
}

/**
 * `isBusy` only dims the button and reports it to assistive technology; `onPress` stays attached.
 * The label ignores the system's font scaling because its fixed width has to fit into the circle.
 */
export const RoundButton = ({ isGolden, isBusy, onPress, children }: RoundButtonProps) => (
  <PressArea
    onPress={onPress}
    hitSlop={4}
    aria-busy={isBusy}
    style={[styles.round, isGolden && styles.golden, isBusy && styles.busy]}
  >
    <Text maxFontSizeMultiplier={1} style={[styles.label, isGolden && styles.goldenLabel]}>
      {children}
    </Text>
  </PressArea>
);

interface ReceiveButtonProps {
  offer: MemberCoupon;
  /** The coupon centre has its own request to receive coupons. */
  inCouponCenter?: boolean;
  isGolden?: boolean;
  /**
   * Called from the login callback as well as after a failed request, so it must suit both.
   */
  onFail?: () => void;
}

export function ReceiveButton({ offer, inCouponCenter, isGolden, onFail }: ReceiveButtonProps) {
  const { formatMessage } = useIntl();
  const common = useCommonData();
  const withLogin = useWithLogin(() => {
    onFail?.();
    Toast.info(formatMessage({ id: 'common.couponItem.login', defaultMessage: '请登录后再领取优惠券。' }), 2);
    return loginIntercept(true);
  });
  // The error is thrown again after `onFail`, which skips the success toast and lets `useSubmit`
  // see the failure.
  const [receive, isReceiving] = useSubmit(async () => {
    try {
      // Only the campaign request takes the user's id, and the two requests pick the coupon's id
      // differently: the coupon centre prefers `couponId`, the campaign starts with the coupon's
      // own `id`.
      await (inCouponCenter ? receiveCoupon(offer) : receiveCouponFromItemDetail(offer, common.user?.id));
    } catch (error) {
      onFail?.();
      throw error;
    }
    Toast.info(formatMessage({ id: 'common.couponItem.applySuccess', defaultMessage: '领取成功' }));
  });
  return (
    <RoundButton onPress={withLogin(receive)} isGolden={isGolden} isBusy={isReceiving}>
      {formatMessage({ id: 'common.couponItem.get', defaultMessage: '立即领取' })}
    </RoundButton>
  );
}

/** Resolves to a function that opens the coupon's only item, or else the page where the coupon can be used. */
async function findTarget({ businessType, scopeIds = [], couponCategory }: Coupon) {
  // Dropping empty ids first keeps the length check below honest: `['', 7]` becomes `[7]`, while
  // `['']` sends no request.
  const ids = scopeIds.filter(Boolean);
  const isForItems =
    businessType === ITEM_BUSINESS_TYPE_DICT.normal || ExchangeProductType.includes(businessType ?? '');
  if (isForItems && ids.length) {
    // Exactly one result opens the item. With none, `item` is undefined; with two, `others` has
    // one entry; both cases fall through to the general page.
    const [item, ...others] = await getApiItemGetItemIdBySkuId({ ids });
    // The coupon's business type comes after the spread, so it replaces one that the item may
    // carry.
    if (item && !others.length) return () => openItem({ ...item, businessTypeDict: businessType });
  }
  // Nothing navigates until the caller runs this function, so the search can finish before the
  // screen is left.
  return () => {
    if (couponCategory === 'AVIATION_MARKETING') NavigationService.navigate('FlightSearch');
    if (couponCategory === 'MEMBER_MARKETING')
      NavigationService.navigate(businessType === 'PLUS_MEMBER' ? 'MemberCenter' : 'Market');
  };
}

/** Shows the status of a coupon, or the button to use it. */
export function CouponState({ coupon, isLight }: { coupon: Coupon; isLight?: boolean }) {
  const { formatMessage, locale } = useIntl();
  const leave = useLeave();
  // `leave` is reached only once the target is known; a failed search rejects here and the user
  // stays on the screen.
  const [use, isSearching] = useSubmit(async () => leave(await findTarget(coupon)));
  const state = stateOf(coupon);
  const isEnglish = locale === 'en-US';
  // Returning early also narrows the type of `state`, which is why `words` below needs no entry
  // for `open`.
  if (state === 'open')
    return (
      <>
        <RoundButton onPress={use}>
          {formatMessage({ id: 'common.couponItem.use', defaultMessage: '立即使用' })}
        </RoundButton>
        {isSearching ? <Loading toast visible /> : null}
      </>
    );
  // A frozen coupon arrives here as `used`, and an unused one past its end time as `invalid`. A
  // coupon not received yet gets an empty text.
  const words = {
    offered: '',
    later: formatMessage({ id: 'common.couponItem.unavailable', defaultMessage: '暂时无法使用' }),
    used: formatMessage({ id: 'common.couponItem.used', defaultMessage: '已使用' }),
    invalid: formatMessage({ id: 'common.couponItem.disable', defaultMessage: '已失效' }),
  };
  return (
    <Text
      maxFontSizeMultiplier={isEnglish ? 1.1 : undefined}
      style={[styles.state, isEnglish && styles.english, isLight && styles.light]}
    >
      {words[state]}
    </Text>
  );
}

/**
 * The circle takes 82% of its parent up to 56: a parent 57 wide gives about 47, one 80 wide gives
 * 56. The radius of 28 is half the maximum, so smaller sizes stay round too.
 */
const styles = createStyle({
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    // Fits into the stub on narrow phones.
    width: '82%',
    maxWidth: 56,
    aspectRatio: 1,
    borderWidth: 1,
    borderColor: '#FB6404',
    borderRadius: 28,
  },
  golden: { borderColor: '$couponGold' },
  busy: { opacity: 0.5 },
  // Breaks the text into two lines, in English into three.
  label: { text: 'small', width: 35, color: '$couponWorth', fontWeight: '600', textAlign: 'center' },
  goldenLabel: { color: '$couponGold' },
  state: { text: 'note', maxWidth: 52, textAlign: 'center' },
  // Otherwise phones would break “Unavailable”.
  english: { size: 'tiny', maxWidth: '100%' },
  light: { color: '$white' },
});

/*
 * Shows one coupon of a campaign as a ticket, with a button to receive it or, if the user can't
 * receive more, a link to their own coupons. A press on the button runs the member check, the
 * request and the success message in this order, and then tells the parent through `onReceive`.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { isExpired, lookOf, thresholdOf } from '@/components/coupon/coupon-state';
import { RoundButton } from '@/components/coupon/coupon-stub';
import { CouponTicket } from '@/components/coupon/coupon-ticket';
import { CouponValidity } from '@/components/coupon/coupon-validity';
import { CouponValue } from '@/components/coupon/coupon-value';
import { NotesStrip } from '@/components/coupon/notes-strip';
import { receiveCouponFromItemDetail } from '@/components/coupon/receive-coupon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import type { MemberCoupon } from '@/services/types/coupon';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

interface CampaignCouponProps {
  data: MemberCoupon;
  /** Checks whether the user may receive the coupon, and explains if not. */
  checkMember: () => Promise<boolean>;
  /**
   * Runs after the success message, and not if the check refuses or the request throws.
   */
  onReceive: () => void;
}

export function CampaignCoupon({ data, checkMember, onReceive }: CampaignCouponProps) {
  const { formatMessage } = useIntl();
  const common = useCommonData();
  const { coupon = {}, discount, ownerLimit } = data;
  const { id, couponName, notes, couponTypeDict, extendType, productType } = coupon;
  // Only the first discount content is shown. Without a discount this is undefined, and the value
  // and threshold are read from nothing.
  const [content] = discount?.discountContents ?? [];
  // `extendType` takes precedence: with 'DISCOUNT' there, a coupon of type 'CASH' is still shown
  // as a rate.
  const isRate = (extendType ?? couponTypeDict) === 'DISCOUNT';
  // Without a user id the button stays, so that a press can reach `checkMember`. For a known user
  // a missing limit counts as 0, which shows the link instead.
  const canReceive = !common.user?.id || (ownerLimit?.ownerRestLimit ?? 0) > 0;

  const [receive, isReceiving] = useSubmit(async () => {
    // Ends without a message, because `checkMember` has already dealt with the reason.
    if (!(await checkMember())) return;
    await receiveCouponFromItemDetail(data, common.user?.id);
    const success = formatMessage({ id: 'common.couponItem.applySuccess', defaultMessage: '领取成功' });
    // Waits for the toast's callback, so the submission lasts as long as the message and the
    // parent isn't notified while it is showing.
    await new Promise<void>(resolve => Toast.info(success, 2, resolve));
    onReceive();
  });

  return (
    <View>
      <CouponTicket
        kind={coupon}
        number={id}
        isMuted={isExpired(coupon) || lookOf(coupon) !== 'live'}
        stub={
          canReceive ? (
            <RoundButton onPress={receive} isBusy={isReceiving}>
              {formatMessage({ id: 'common.couponItem.get', defaultMessage: '立即领取' })}
            </RoundButton>
          ) : (
            <PressArea hitSlop={12} onPress={() => NavigationService.navigate('MyCoupon')}>
              <Text maxFontSizeMultiplier={1} style={styles.link}>
                {formatMessage({ id: 'member.coupon.look', defaultMessage: '去查看' })}
              </Text>
            </PressArea>
          )
        }
      >
        <CouponValue
          value={content?.discount?.fee?.value?.value}
          isRate={isRate}
          isForRefund={isRate && productType === 'RETURN_TICKET'}
          {...thresholdOf(content?.useCondition)}
        />
        <CouponValidity coupon={coupon} />
      </CouponTicket>
      <NotesStrip name={couponName} notes={notes} />
    </View>
  );
}

const styles = createStyle({
  link: { text: 'small', maxWidth: 52, color: '$couponWorth', fontWeight: '600', textAlign: 'center' },
});

import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { MemberCoupon } from '@/services/types/coupon';
import { createStyle } from '@/utils/theme';
import { lookOf, thresholdOf } from './coupon-state';
import { CouponState, ReceiveButton } from './coupon-stub';
import { CouponStrip, CouponTicket } from './coupon-ticket';
import { CouponValidity } from './coupon-validity';
import { CouponValue } from './coupon-value';

interface CouponItemProps {
  data: MemberCoupon;
  /** Shows a button to receive the coupon instead of its status. */
  needReceive?: boolean;
  /** Dims the coupon because it isn't valid for this purchase. */
  showReason?: boolean;
  /** Background, by default according to the status. "gray" isn't selectable, "apply" is for lists of benefits. */
  bgType?: 'normal' | 'gray' | 'apply';
  /** Shows the name instead of the value. */
  isApply?: boolean;
  /** Replaces the status. */
  stub?: ReactNode;
  /** The coupon centre has its own request to receive coupons. */
  inCouponCenter?: boolean;
  /** Called if the coupon couldn't be received. */
  onHide?: () => void;
  /** Called before the coupon's page opens. */
  onViewDetail?: () => void;
}

/** Coupon of the mall: `<CouponItem data={coupon} needReceive bgType="normal" />`. */
export const CouponItem = memo(function CouponItem({
  data,
  needReceive,
  showReason,
  bgType,
  isApply,
  stub,
  inCouponCenter,
  onHide,
  onViewDetail,
}: CouponItemProps) {
  const { coupon = {}, discount } = data;
  const { id, couponName, notes, productType } = coupon;
  const [content] = discount?.discountContents ?? [];
  const isRate = (coupon.extendType ?? coupon.couponTypeDict) === 'DISCOUNT';
  const own = lookOf(coupon);
  const look = bgType ? (bgType === 'normal' ? 'live' : 'over') : own;
  const isLight = look !== 'live';

  function showDetail() {
    if (!id) return;
    onViewDetail?.();
    NavigationService.navigate('CouponDetail', { id });
  }

  return (
    <View style={showReason && styles.faint}>
      <CouponTicket
        look={look}
        kind={coupon}
        number={id}
        isMuted={isLight || own !== 'live'}
        stub={
          stub ??
          (needReceive ? (
            <ReceiveButton offer={data} inCouponCenter={inCouponCenter} isGolden={isApply} onFail={onHide} />
          ) : (
            <CouponState coupon={coupon} isLight={isLight} />
          ))
        }
      >
        {isApply ? (
          <Text numberOfLines={1} style={styles.benefit}>
            {couponName}
          </Text>
        ) : (
          <CouponValue
            value={content?.discount?.fee?.value?.value}
            isRate={isRate}
            isForRefund={isRate && productType === 'RETURN_TICKET'}
            {...thresholdOf(content?.useCondition)}
            isLight={isLight}
          />
        )}
        {isApply ? null : <CouponValidity coupon={coupon} isLight={isLight} />}
      </CouponTicket>
      {isApply && !notes ? null : (
        <CouponStrip
          name={couponName}
          lines={isApply ? 2 : 1}
          isDark={isLight && !isApply}
          style={isApply && styles.benefitStrip}
          end={
            id ? (
              <PressArea hitSlop={12} onPress={showDetail}>
                <FormattedMessage
                  id="common.couponItem.viewMore"
                  defaultMessage="查看更多"
                  style={[styles.more, isLight && !isApply && styles.light]}
                />
              </PressArea>
            ) : null
          }
        />
      )}
    </View>
  );
});

const styles = createStyle({
  faint: { opacity: 0.5 },
  benefit: { text: 'figure', paddingHorizontal: 12, color: '$couponGold' },
  benefitStrip: { backgroundColor: '$tagYellowBg' },
  light: { color: '$white' },
  more: { text: 'small', color: '$couponText', lineHeight: 24 },
});

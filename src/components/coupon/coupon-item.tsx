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
  /** Offers the coupon to be received, whatever its state. */
  needReceive?: boolean;
  /** Faint: it isn't good for this purchase. */
  showReason?: boolean;
  /** A ticket that doesn't depend on the coupon's state: "gray" can't be chosen, "apply" stands in a list of benefits. */
  bgType?: 'normal' | 'gray' | 'apply';
  /** Shows the name large, in place of what it is worth. */
  isApply?: boolean;
  /** In place of how it stands. */
  stub?: ReactNode;
  /** The coupon centre names coupons otherwise than campaigns do. */
  inCouponCenter?: boolean;
  /** Receiving it failed. */
  onHide?: () => void;
  /** Its own page is about to open. */
  onViewDetail?: () => void;
}

/** A coupon of the mall: `<CouponItem data={coupon} needReceive bgType="normal" />`. */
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
          end={
            id ? (
              <PressArea reach={12} onPress={showDetail}>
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
  light: { color: '$white' },
  more: { text: 'small', color: '$couponText', lineHeight: 24 },
});

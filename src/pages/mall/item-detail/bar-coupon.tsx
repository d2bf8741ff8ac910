/*
 * Shows the coupons of an item as chips in a bar, and as full cards in a sheet that opens from it.
 * Coupons can be claimed from their cards, or all at once with a button that stands both in the
 * bar and in the sheet. That button goes through the login wrapper and the submit hook, sends the
 * whole list in one request, and reports how many coupons were granted.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { useWithLogin } from '@/app/shell/use-with-login';
import { CouponItem } from '@/components/coupon/coupon-item';
import { toReceiveRequest } from '@/components/coupon/receive-coupon';
import { OneLine } from '@/components/layout/one-line';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { postApiPromotionWebCouponBatchReceiveCampaignCoupon } from '@/services/promotion';
import type { MemberCoupon } from '@/services/types/coupon';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';
import { InfoBar } from './info-bar';

/** Maximum number of coupons on the page. The sheet shows all. */
const PREVIEW_COUNT = 3;

/** Shows the coupons that can be claimed for the item. */
export function BarCoupon({ coupons }: { coupons: MemberCoupon[] }) {
  const { formatMessage } = useIntl();
  const common = useCommonData();
  const [isOpen, setIsOpen] = useState(false);
  const hide = () => setIsOpen(false);
  const [multiPickUp, isPickingUp] = useSubmit(async () => {
    // Covers the whole list, including coupons that have no chip on the page.
    const offers = coupons.map(offer => toReceiveRequest(offer, common.user?.id));
    const { couponIds: refused } = await postApiPromotionWebCouponBatchReceiveCampaignCoupon(offers).catch(
      error => {
        // Only a failed request closes the sheet here; after an answer it stays open. The error is
        // thrown again, so that the count below doesn't run without an answer.
        hide();
        throw error;
      },
    );
    // The answer names the refused coupons. With 5 coupons and 2 refused, 3 were granted and the
    // message is 成功领取3张. If the list of refused ids is missing, all count as granted. If all are
    // refused, the result is 0 and the failure message appears.
    const length = coupons.length - (refused?.length ?? 0);
    if (length > 0) {
      // `as const` keeps the id as a literal type, where it would otherwise widen to a string.
      const got = { id: 'trade.itemDetail.drawSuccess', defaultMessage: '成功领取{length}张' } as const;
      Toast.success(formatMessage(got, { length }), 2);
    } else {
      Toast.fail(
        formatMessage({ id: 'trade.itemDetail.drawError', defaultMessage: '不满足领券条件，领券失败' }),
        2,
      );
    }
  });
  // Calls a hook, so it must stay above the early return and run on each render.
  const pickUp = useWithLogin()(multiPickUp);
  if (!coupons.length) return null;

  const all = formatMessage({ id: 'trade.itemDetail.promotion.getAllCoupon', defaultMessage: '一键领券' });
  // True from three coupons on. One or two are left to the cards in the sheet.
  const hasMany = coupons.length > 2;
  return (
    <View style={styles.bar}>
      <PressArea onPress={() => setIsOpen(true)} style={styles.list}>
        <InfoBar hasArrow label={<FormattedMessage id="trade.itemDetail.couponTag" defaultMessage="领券" />}>
          <OneLine height={20} gap={6}>
            {coupons.slice(0, PREVIEW_COUNT).map(({ id, coupon }) => (
              <Wrapper key={id} start={themes.$redStart} end={themes.$primaryColorRed} style={styles.chip}>
                <Text numberOfLines={1} style={styles.name}>
                  {coupon?.couponName}
                </Text>
              </Wrapper>
            ))}
          </OneLine>
        </InfoBar>
      </PressArea>
      {hasMany ? (
        <PressArea hitSlop={10} onPress={pickUp}>
          <Wrapper start={themes.$redStart} end={themes.$primaryColorRed} style={styles.all}>
            <Text style={styles.allText}>{all}</Text>
          </Wrapper>
        </PressArea>
      ) : null}
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'trade.itemDetail.promotion.getCoupon', defaultMessage: '领取优惠券' })}
        onClose={hide}
        action={
          hasMany ? (
            <PressArea hitSlop={12} onPress={pickUp}>
              <Text style={styles.link}>{all}</Text>
            </PressArea>
          ) : null
        }
      >
        <View style={styles.coupons}>
          {coupons.map(offer => (
            <CouponItem key={offer.id} data={offer} needReceive bgType="normal" onHide={hide} />
          ))}
        </View>
      </CommonModal>
      <Loading toast visible={isPickingUp} />
    </View>
  );
}

/**
 * The list takes the free width and so pushes the claim button to the end of the bar. The maximum
 * width of a chip keeps a long coupon name inside the row, where it is cut to one line.
 */
const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  list: { flex: 1 },
  chip: { maxWidth: '100%', paddingHorizontal: 6, borderRadius: 4 },
  name: { text: 'small', color: '$white', lineHeight: 20 },
  all: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 14 },
  allText: { text: 'small', color: '$white' },
  link: { text: 'link' },
  coupons: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
});

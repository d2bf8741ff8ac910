/*
 * Shows a section with a coupon row on top and campaign banners below it. The banner list and the
 * coupon sheet each have their own open state, so expanding one leaves the other alone. The
 * coupons and campaigns come from the parent and are only displayed here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { MemberCoupon } from '@/services/types/coupon';
import type { MatchedCampaign } from '@/services/types/trade/campaigns';
import { createStyle, themes } from '@/utils/theme';
import { CampaignBanner } from './campaign-banner';
import { CouponSheet } from './coupon-sheet';

/**
 * The toggle appears only above this count: 3 campaigns are all shown without it, while 5 show the
 * first 3 and the toggle.
 */
const COLLAPSED_COUNT = 3;

interface PlatformPromotionsProps {
  campaigns?: MatchedCampaign[];
  coupons?: MemberCoupon[];
}

/** Shows the mall's coupons and the campaigns that apply to the cart. */
export function PlatformPromotions({ campaigns = [], coupons = [] }: PlatformPromotionsProps) {
  // The hook has to stay above the early return, because React needs the same hooks in the same
  // order on each render.
  const [isOpen, setIsOpen] = useState(false);
  // Avoids an empty section. The parameter defaults cover undefined only, so a null list would
  // throw here.
  if (!campaigns.length && !coupons.length) return null;
  // Each banner draws its separator on top. The first one gets it only if the coupon row stands
  // above it, so the section never starts with a line.
  return (
    <Section isFull>
      {coupons.length ? <Coupons coupons={coupons} /> : null}
      {(isOpen ? campaigns : campaigns.slice(0, COLLAPSED_COUNT)).map((campaign, index) => (
        <View key={campaign.id} style={(index > 0 || coupons.length > 0) && styles.line}>
          <CampaignBanner campaign={campaign} />
        </View>
      ))}
      {campaigns.length > COLLAPSED_COUNT ? (
        <PressArea
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.line, styles.toggle]}
        >
          {isOpen ? (
            <FormattedMessage
              id="trade.cart.table.platformPackupText"
              defaultMessage="收起"
              style={styles.text}
            />
          ) : (
            <FormattedMessage
              id="trade.cart.table.platformExpandText"
              defaultMessage="更多"
              style={styles.text}
            />
          )}
          <Icon type={isOpen ? 'up' : 'down'} size={12} color={themes.$colorBtnText} />
        </PressArea>
      ) : null}
    </Section>
  );
}

/**
 * The sheet is part of this row and stays mounted while closed. If the parent's coupon list
 * becomes empty, the row disappears and an open sheet goes with it.
 */
function Coupons({ coupons }: { coupons: MemberCoupon[] }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.coupons}>
      <FormattedMessage
        id="trade.cart.platformCoupons"
        defaultMessage="{count}张平台优惠券可领"
        values={{ count: coupons.length }}
        style={styles.words}
      />
      <PressArea hitSlop={12} onPress={() => setIsOpen(true)}>
        <FormattedMessage id="trade.cart.table.getCouponBtn" defaultMessage="领券" style={styles.link} />
      </PressArea>
      <CouponSheet visible={isOpen} coupons={coupons} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const styles = createStyle({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 10,
  },
  text: { text: 'note' },
  coupons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
  },
  words: { text: 'small', flexShrink: 1 },
  link: { text: 'link' },
});

/*
 * Stacks the price, an offer of paid membership, the shop's tags and the item's name, followed by
 * up to three lines of advertising text if there is one. BaseInfo reads the static part of the
 * item context, while MemberOffer reads the dynamic part and decides by itself whether to appear.
 * Pressing the offer leads to the membership page.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Icon } from '@/components/icon/icon';
import { Wrapper } from '@/components/layout/wrapper';
import { ShopTags } from '@/components/product/shop-tags';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { useItemDetail } from './item-context';
import { PriceSection } from './price-section';
import { priceWithoutMembership } from './promotions';

/** Shows the item's price, shop and name. */
export function BaseInfo({ nameExtra }: { nameExtra?: ReactNode }) {
  // nameExtra is rendered inside the name's Text, so it runs on in the same line and wraps with
  // the name.
  const { site, itemInfo } = useItemDetail().staticData;
  return (
    <View style={styles.box}>
      <PriceSection />
      <MemberOffer />
      <ShopTags shop={site} />
      <Text role="heading" style={styles.name}>
        {itemInfo.itemName}
        {nameExtra}
      </Text>
      {itemInfo.advertise ? (
        <Text numberOfLines={3} style={styles.advertise}>
          {itemInfo.advertise}
        </Text>
      ) : null}
    </View>
  );
}

/** Shows the price for paid members, and what it saves. */
function MemberOffer() {
  const { formatPriceNumber } = useIntl();
  const { memberInfo } = useCommonData();
  const { dynamicData } = useItemDetail();
  // The saving in the note is priceWithoutMembership minus memberPrice: 100 and 80 give 20.
  const { memberPrice = 0, existMemberPrice, singlePromotion } = dynamicData;
  // A single promotion competes with the member price, and a tie goes to the promotion. With an
  // activityPrice of 80, a memberPrice of 75 passes, but 80 or 85 hides the offer.
  const isLowest = !singlePromotion || memberPrice < singlePromotion.activityPrice;
  // While memberInfo is undefined the user counts as not paid and can see the offer.
  if (!existMemberPrice || memberInfo?.isPaid || !isLowest) return null;
  return (
    <PressArea onPress={() => NavigationService.navigate('PayingMemberCenterPage')}>
      <Wrapper start="#FBF0CF" end="#F4E097" style={styles.offer}>
        <Icon type="huiyuan" size={24} color={themes.$vipColorDark} />
        <View style={styles.offerTexts}>
          <Text style={styles.offerPrice}>
            <FormattedMessage id="trade.itemDetail.member.price" defaultMessage="会员专享价" />
            {formatPriceNumber({ price: memberPrice })}
          </Text>
          <Text style={styles.offerNote}>
            <FormattedMessage
              id="trade.itemDetail.save.money"
              defaultMessage="开通超级会员，购买一件该商品立省"
            />
            {formatPriceNumber({ price: priceWithoutMembership(dynamicData) - memberPrice })}
          </Text>
        </View>
        <Icon type="right" size={12} color="#6B4A0F" />
      </Wrapper>
    </PressArea>
  );
}

const styles = createStyle({
  box: { gap: 8, padding: 12, backgroundColor: '$white' },
  name: { text: 'heading' },
  advertise: { text: 'quiet' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, borderRadius: 6 },
  offerTexts: { flex: 1 },
  offerPrice: { text: 'title', color: '#6B4A0F' },
  offerNote: { text: 'small', color: '#6B4A0F' },
});

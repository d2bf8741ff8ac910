/*
 * Offers the PLUS cards for sale, with the benefits and the description of the chosen one. The
 * page loads the cards and reads the wanted type from the route, and Choice keeps track of the
 * selected card and starts the purchase. A link with another type replaces the selection even
 * while the page is open, because the type is the key of Choice.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { oneOf, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getPlusCardList } from '@/services/member-cards';
import type { PlusMemberCard } from '@/services/types/member-cards';
import { ORDER_SOURCE } from '@/utils/constants/trade';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { trackEvent } from '@/utils/tracking/track';
import { CardDescription } from '../card-description';
import { toCardRight } from '../rights';
import { RightsGrid } from '../rights-grid';

/**
 * Limits the type in a link to the two values that Choice can match with a card.
 */
export const params = { memberType: oneOf('year', 'month') };

/** Sells the PLUS membership. Shows its card types and their benefits. */
export default function PlusMemberBuy() {
  const { formatMessage } = useIntl();
  const { memberType } = useRouteParams(params);
  const cards = useRecord(getPlusCardList, { channelId: 1 });
  // Only the first card is used for tracking, whichever one the visitor selects.
  const [first] = cards.answer ?? [];
  const productId = first?.shopItemId;
  // Waits until a product id is known. As the effect depends on this id alone, other renders and a
  // change of the selected card don't send the event again.
  useEffect(() => {
    if (!productId) return;
    trackEvent({
      eventId: 'VIEW_PLUS_PRODUCT_DETAIL',
      args: {
        product_id: productId,
        product_name: 'PLUS会员',
        product_type: 'PLUS_MEMBER',
        product_subtype: '-',
        shop_id: 1,
        shop_name: 'Korvana',
      },
    });
  }, [productId]);
  // Without the key, Choice would keep its state when a second link arrives, and the card of the
  // first link would stay selected. An empty list still draws the page, with the button disabled.
  return (
    <PageContainer
      title={formatMessage({ id: 'member.plus.buy', defaultMessage: '购买PLUS会员卡' })}
      trackTitle="plus-member-buy"
    >
      <RecordView record={cards} empty={<Choice cards={[]} />}>
        {found => <Choice key={memberType} cards={found} memberType={memberType} />}
      </RecordView>
    </PageContainer>
  );
}

function Choice({ cards, memberType }: { cards: PlusMemberCard[]; memberType?: string }) {
  const { formatMessage } = useIntl();
  // The types of the cards are in capitals, so MONTH is lowered to match "month". A card without a
  // type becomes an empty string, which matches neither type. If nothing matches or no type was
  // given, the first card is taken.
  const wanted = cards.find(({ cardType = '' }) => cardType.toLowerCase() === memberType) ?? cards[0];
  // The initial value is read only on mounting, so a later change of wanted alone doesn't move the
  // selection.
  const [chosenId, choose] = useState(wanted?.id);
  // Falls back to the wanted card if the chosen id isn't in the list.
  const card = cards.find(({ id }) => id === chosenId) ?? wanted;
  // With no cards this is an empty object, which leaves the benefits empty and the sku undefined.
  const { id, benefitDescList = [], detail, shopSkuId } = card ?? {};
  const businessType = 'PLUS_MEMBER';

  // Does nothing without a sku, the same condition that disables the button. The purchase is
  // always a single card, and the business type marks its order line as a PLUS membership.
  const buy = () =>
    shopSkuId &&
    NavigationService.navigate('PreOrderV2', {
      purchase: {
        tradeType: 'bbc',
        orderSource: ORDER_SOURCE.pdp,
        orderLineList: [{ shopSkuId, tradeQty: 1, orderedQty: 1, businessType }],
      },
    });

  return (
    <>
      <PageScroll contentStyle={styles.content}>
        <Section title={formatMessage({ id: 'member.plus.kinds', defaultMessage: '卡种选择' })}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.kinds}>
            {cards.map(each => (
              <Kind key={each.id} card={each} isChosen={each.id === id} onChoose={() => choose(each.id)} />
            ))}
          </ScrollView>
        </Section>
        <RightsGrid
          rights={benefitDescList.map(toCardRight)}
          onOpen={index => NavigationService.navigate('PlusMemberRights', { id, index })}
        />
        <CardDescription html={detail} />
      </PageScroll>
      <FootBar>
        <Button type="primary" capsule disabled={!shopSkuId} onPress={buy}>
          {formatMessage({ id: 'member.plus.buyNow', defaultMessage: '立即购买' })}
        </Button>
      </FootBar>
    </>
  );
}

interface KindProps {
  card: PlusMemberCard;
  isChosen: boolean;
  onChoose: () => void;
}

/**
 * The role and the checked state expose the card as a radio button to assistive technology and to
 * the tests. A missing original price or one of 0 is left out; the ternary matters because a bare
 * 0 outside a Text is an error in React Native.
 */
const Kind = ({ card: { cardDisplayName, channelSaleRule = {} }, isChosen, onChoose }: KindProps) => (
  <PressArea
    role="radio"
    aria-checked={isChosen}
    onPress={onChoose}
    style={[styles.kind, isChosen && styles.chosen]}
  >
    <Text numberOfLines={1} maxFontSizeMultiplier={1} style={[styles.name, isChosen && styles.chosenName]}>
      {cardDisplayName}
    </Text>
    <Text style={styles.price}>
      <Text style={styles.currency}>¥ </Text>
      {channelSaleRule.salePrice}
    </Text>
    {channelSaleRule.originPrice ? (
      <Text style={styles.before}>{plainYuan(channelSaleRule.originPrice)}</Text>
    ) : null}
  </PressArea>
);

/**
 * The styles for the chosen card come last in their arrays, so they replace the plain border,
 * background and title.
 */
const styles = createStyle({
  content: { gap: 12, padding: 12 },
  kinds: { gap: 10 },
  kind: {
    alignItems: 'center',
    gap: 4,
    minWidth: 124,
    maxWidth: 240,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  chosen: { borderColor: '$goldEnd', backgroundColor: '$goldBackground' },
  name: { text: 'title' },
  chosenName: { text: 'heading' },
  price: { text: 'display', color: '$vipTextColor' },
  currency: { size: 'small' },
  before: { text: 'hint', textDecorationLine: 'line-through' },
});

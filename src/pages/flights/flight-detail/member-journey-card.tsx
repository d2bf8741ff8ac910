/*
 * Draws one journey as a card that may hold several offers. The selected index picks the offer,
 * and the name, lowest price, tags, sheet and purchase hook read from that same offer, so a press
 * on a tab changes them together. The button goes through choose, which opens the sheet, moves on
 * to the seats or buys the cheapest fare directly. Fares picked in the sheet go to the same
 * purchase.buy as the direct purchase, so both ways pass the same checks. The hook in turn gets
 * closeSheet, because it closes the sheet before it moves on.
 */
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { FareCard } from '@/components/flight/fare-card';
import { fareCardStyles } from '@/components/flight/fare-card-styles';
import { cheapestOf, fareKeyOf, offeredPrice } from '@/components/flight/fare-facts';
import { PriceNames } from '@/components/flight/fare-tags';
import { useFlightBooking } from '@/components/flight/flight-context';
import { PelsaCommonModal } from '@/components/flight/pelsa-common-modal';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import type { CabinClass, FareJourney, FlightBrand } from '@/services/types/flight/search';
import { PLUS_PROMO_CODES } from '@/utils/constants/fares';
import { createStyle, themes } from '@/utils/theme';
import { useMemberPurchase } from './use-member-purchase';

/**
 * The three picked fields aren't used by the card itself. They are gathered in ofEachFare and
 * handed unchanged to the fare cards in the sheet.
 */
interface MemberJourneyCardProps extends Pick<FlightBrand, 'isDQ' | 'pathType' | 'tripType'> {
  journeyData: FareJourney;
  isInter: boolean;
  /** The cabin selected on the page. */
  cabinClass: CabinClass;
  isTransfer: boolean;
  activeIndex: number;
}

/** An offer at its lowest price, and the sheet with all its fares. */
export function MemberJourneyCard({
  journeyData,
  isInter,
  cabinClass,
  isTransfer,
  activeIndex,
  ...ofEachFare
}: MemberJourneyCardProps) {
  const { formatMessage } = useIntl();
  // Follows rotation and resizing, so the sheet stays 120 lower than the window: 680 in a window
  // that is 800 high.
  const { height } = useWindowDimensions();
  const { flightStore } = useFlightBooking();
  // Index into offers, not an offer itself. It survives new journeyData while the card stays
  // mounted, so it can point past the end of a shorter list.
  const [selected, setSelected] = useState(0);
  const [isOpen, setIsOpen] = useState(false);

  const { journeys: offers = [] } = journeyData;
  // A journey without nested journeys is its own offer: offers is empty, offers[0] is undefined
  // and journeyData takes its place. The same fallback applies if index 2 was selected and new
  // data brings two offers.
  const offer = offers[selected] ?? journeyData;
  const fares = offer.brands ?? [];
  const cheapest = cheapestOf(fares);
  const isWaiting = Boolean(flightStore.goFlightDetail?.showWait);

  const closeSheet = () => setIsOpen(false);
  // Receives the offer of the current render, so later presses buy from the tab that is selected
  // then. The hook needs isOpen to notice that the sheet was closed while a request was running.
  const purchase = useMemberPurchase({ offer, isInter, isTransfer, cabinClass, isOpen, closeSheet });

  // The order of the cases matters. A promo code opens the sheet even if the offer has one price
  // or the flight is on the waiting list. Next, an offer with onePrice goes to the seats unless
  // closeOnePrice is set. For the rest, showWait decides: without it the sheet opens, with it the
  // cheapest fare is bought at once. So an offer with no code, onePrice and closeOnePrice both
  // true, on a waiting flight, skips the sheet. If there is no cheapest fare then, the press does
  // nothing.
  function choose() {
    if (offer.promoCode) setIsOpen(true);
    else if (offer.onePrice && !offer.closeOnePrice) purchase.chooseSeat();
    else if (!isWaiting) setIsOpen(true);
    else if (cheapest) purchase.buy(cheapest);
  }

  return (
    <View style={styles.card}>
      {offers.length > 1 ? <OfferStrip offers={offers} selected={selected} onSelect={setSelected} /> : null}
      <View style={styles.content}>
        <View style={styles.offer}>
          <View style={styles.texts}>
            <Text style={styles.name}>{cheapest?.brandInfo?.brandName}</Text>
            {cheapest ? <LowestPrice fare={cheapest} isInter={isInter} /> : null}
          </View>
          <PressArea hitSlop={6} onPress={choose} style={styles.button}>
            {isWaiting ? (
              <FormattedMessage id="flights.offer.wait" defaultMessage="候补申请" style={styles.buttonText} />
            ) : (
              <>
                <FormattedMessage id="flights.offer.choose" defaultMessage="选购" style={styles.buttonText} />
                <Icon type="icon-down" size={12} color={themes.$white} />
              </>
            )}
          </PressArea>
        </View>
        <OfferTags offer={offer} />
      </View>

      <PelsaCommonModal
        visible={isOpen}
        closeable
        title={formatMessage({ id: 'flights.offer.products', defaultMessage: '选购产品' })}
        onClose={closeSheet}
        isScrollView={false}
        wrapperStyle={{ height: height - 120, maxHeight: height - 120 }}
      >
        <ScrollView style={styles.sheet} contentContainerStyle={styles.fares}>
          {fares.map(fare => (
            <FareCard
              key={fareKeyOf(fare)}
              {...fare}
              {...ofEachFare}
              isInter={isInter}
              isTransfer={isTransfer}
              activeIndex={activeIndex}
              onSelected={purchase.buy}
              onCloseBrandsModal={closeSheet}
            />
          ))}
        </ScrollView>
      </PelsaCommonModal>
      <Loading toast visible={purchase.isBuying} />
    </View>
  );
}

interface OfferStripProps {
  offers: FareJourney[];
  selected: number;
  onSelect: (index: number) => void;
}

/**
 * Keeps no state: it reports the pressed index, and the card passes it back as selected. The key
 * joins code and name, so two offers may share one of them but not both. The card leaves the strip
 * out when there are fewer than two offers.
 */
const OfferStrip = ({ offers, selected, onSelect }: OfferStripProps) => (
  <ScrollView horizontal role="tablist" style={styles.strip}>
    {offers.map(({ promoCode, promoName }, index) => (
      <PressArea
        key={`${promoCode} ${promoName}`}
        role="tab"
        aria-selected={index === selected}
        onPress={() => onSelect(index)}
        style={[styles.tab, index === selected ? styles.selectedTab : null]}
      >
        <Text numberOfLines={1} style={[styles.tabText, index === selected && styles.selectedTabText]}>
          {promoName}
        </Text>
      </PressArea>
    ))}
  </ScrollView>
);

/**
 * The price goes into the message as an element, so a translation can place it anywhere in the
 * sentence while the amount and the currency keep their own sizes. The isInter of the card is
 * spread last and overrides one that the fare carries.
 */
function LowestPrice({ fare, isInter }: { fare: FlightBrand; isInter: boolean }) {
  const { getCurrency } = useIntl();
  const { privilege, promoCode } = fare;
  return (
    <View style={fareCardStyles.ticketPriceContainer}>
      <PriceNames privilege={privilege} promoCode={promoCode} />
      <FormattedMessage
        id="flights.offer.from"
        defaultMessage="{price} 起"
        values={{
          price: (
            <Text style={styles.price}>
              <Text style={styles.currency}>{getCurrency()}</Text>
              {offeredPrice({ ...fare, isInter })}
            </Text>
          ),
        }}
        style={styles.from}
      />
    </View>
  );
}

/** Shows who may fly with the offer, or the tags from the back end. */
function OfferTags({ offer: { promoCode = '', cabinTagList = [] } }: { offer: FareJourney }) {
  const { formatMessage } = useIntl();
  // The first matching case wins, so a PLUS code shows the owner-only tag even when the back end
  // sent tags. The code is put in upper case before the comparison, so a code in lower case
  // matches too.
  const tagsOf = () => {
    if (PLUS_PROMO_CODES.includes(promoCode.toUpperCase())) {
      return [formatMessage({ id: 'flights.offer.ownerOnly', defaultMessage: '仅限本人' })];
    }
    // Needs both a code and at least one tag. An offer with tags but no code, or with a code and
    // an empty list, falls through to the two ordinary tags.
    if (promoCode && cabinTagList.length > 0) return cabinTagList;
    return [
      formatMessage({ id: 'flights.offer.ordinary', defaultMessage: '普通价格' }),
      formatMessage({ id: 'flights.offer.forEverybody', defaultMessage: '支持本人及他人购票' }),
    ];
  };
  // The text of a tag is also its key, so the tags of one offer have to differ from each other.
  return (
    <View style={styles.tags}>
      {tagsOf().map(tag => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
    </View>
  );
}

/**
 * The card clips its content, which keeps the square strip inside the rounded corners. Strip and
 * tabs share the height 38 and have to change together. The button radius 17 is half its height of
 * 34, which makes its ends round.
 */
const styles = createStyle({
  card: {
    borderWidth: 0.5,
    borderColor: '$colorBorder',
    borderRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },

  strip: { flexGrow: 0, height: 38, backgroundColor: '$tabBarBackground' },
  tab: { justifyContent: 'center', height: 38, paddingHorizontal: 16 },
  selectedTab: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: '$white' },
  tabText: { text: 'note' },
  selectedTabText: { fontWeight: '600', color: '$primaryColor' },

  content: { gap: 10, padding: 12 },
  offer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  name: { text: 'title', maxWidth: 180 },
  from: { text: 'small', color: '$primaryColorRed' },
  price: { size: 'figure', fontWeight: '600' },
  currency: { size: 'small', fontWeight: '600' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 74,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: '$primaryColor',
  },
  buttonText: { text: 'title', lineHeight: 18, color: '$white' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    text: 'tiny',
    paddingHorizontal: 6,
    borderRadius: 4,
    color: '$primaryColor',
    backgroundColor: 'rgba(15, 32, 99, 0.08)',
  },

  sheet: { flex: 1, backgroundColor: '$colorBackground' },
  fares: { gap: 8, padding: 12, paddingBottom: 24 },
});

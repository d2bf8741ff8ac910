/*
 * Draws one price of the seat panel, either as a narrow strip or as an open card with details and
 * a button. Pressing the strip only calls `onSelect`, and the card opens when the parent passes
 * `isSelected` back. The content then switches at once, the width follows over 800 ms, and the
 * details appear after 500 ms. `Rights` serves both forms, while `Prices` exists only in the open
 * card.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { hasFreeMeal, RIGHTS_PICTURES, refundRulesOf, seatsLeft } from '@/components/flight/fare-facts';
import { FreeMealTag } from '@/components/flight/fare-tags';
import { FreeCSTips } from '@/components/flight/free-cs-tips';
import { PackageProduct } from '@/components/flight/package-product';
import { ServiceDesc } from '@/components/flight/service-desc';
import { PureImage } from '@/components/image/pure-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import type { SeatPriceTier } from '@/services/types/flight/seats';
import { percentOff, sumYuan } from '@/utils/numbers';
import { CLOSED_WIDTH, bottomModalStyle as styles, useOpenWidth } from './bottom-modal-style';

/** The cards can't grow with the system font. */
const MAX_FONT_SCALE = 1.1;

/**
 * Position of the meal in both `RIGHTS_PICTURES` and the `rights` of a price.
 */
const MEAL = 5;
/**
 * The text must match one of these exactly to get the picture for no meal.
 */
const NO_MEAL = ['无餐食', 'No meal'];

interface CabinItemProps {
  item: SeatPriceTier;
  index: number;
  isSelected: boolean;
  onSelect: () => void;
  /** Number of chosen seats. */
  seatNum: number;
  onConfirm: () => void;
}

/** A seat price: a narrow strip, or a card with details and a button if it is selected. */
export function CabinItem({ item, index, isSelected, onSelect, seatNum, onConfirm }: CabinItemProps) {
  const intl = useIntl();
  const { formatMessage, getCurrency } = intl;
  // Shared by the strip, its label and the open card. The strip uses a smaller font from six
  // characters on, currency sign included: '¥1280' keeps the normal size, '¥12800' doesn't.
  const price = `${getCurrency()}${item.price}`;
  // Without a colour, the tags keep the white background of their styles.
  const color = item.color ? { backgroundColor: item.color } : null;
  const openWidth = useOpenWidth();
  // Starts at the width that fits the first state, so a card that has just been mounted doesn't
  // move. Only later changes are animated.
  const [width] = useState(() => new Animated.Value(isSelected ? openWidth : CLOSED_WIDTH));
  const [showsDetails, setShowsDetails] = useState(isSelected);

  useEffect(() => {
    // The native driver can't animate a width, so this runs in JavaScript on all platforms. A
    // change of `openWidth`, for instance when the window is resized, also leads here and adjusts
    // an open card.
    const animation = Animated.timing(width, {
      toValue: isSelected ? openWidth : CLOSED_WIDTH,
      duration: 800,
      useNativeDriver: false,
    });
    animation.start();
    // Waits until the card has widened for a while before showing the prices. After closing, the
    // flag is also reset with this delay, so a card reopened within 500 ms shows its details
    // immediately.
    const timer = setTimeout(() => setShowsDetails(isSelected), 500);
    return () => {
      animation.stop();
      clearTimeout(timer);
    };
  }, [width, isSelected, openWidth]);

  // The strip replaces the card's content as soon as the selection is lost, while the width is
  // still shrinking. Its icons are centred, so they stay in the middle of the card meanwhile.
  if (!isSelected) {
    return (
      <Animated.View style={[styles.card, { width }]}>
        <PressArea aria-label={`${item.cabinClassTitle} ${price}`} onPress={onSelect} style={styles.strip}>
          <Rights item={item} />
          <View style={[styles.smallTag, color]}>
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              style={[styles.smallPrice, price.length > 5 && styles.longPrice]}
            >
              {price}
            </Text>
          </View>
        </PressArea>
      </Animated.View>
    );
  }
  // The inner view has the full open width from the start, so its texts don't wrap anew in each
  // frame. The tag stands outside `clip` because its upper half would be cut off there. The total
  // appears only once seats are chosen: a price of 980 and 2 seats pass 1960 to `sumYuan`. The
  // button is there even without seats.
  return (
    <Animated.View style={[styles.card, { width }]}>
      <View style={styles.clip}>
        <View style={[styles.open, { width: openWidth }]}>
          <View style={styles.facts}>
            <View style={styles.rights}>
              <Rights item={item} withTexts />
            </View>
            {showsDetails ? <Prices item={item} price={price} /> : null}
          </View>
          <View style={styles.bar}>
            {seatNum > 0 ? (
              <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.total}>
                <FormattedMessage
                  id="flights.seat.total"
                  defaultMessage="共{count}人，总价"
                  values={{ count: seatNum }}
                />{' '}
                <Text style={styles.sum}>
                  {getCurrency()}
                  {sumYuan(item.price * seatNum)}
                </Text>
              </Text>
            ) : null}
            <Button type="primary" capsule onPress={onConfirm} style={styles.continue}>
              {formatMessage({ id: 'flights.seat.continue', defaultMessage: '继续' })}
            </Button>
          </View>
        </View>
      </View>
      <View style={[styles.tag, color]}>
        <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.tagText}>
          {index + 1}
        </Text>
        <View style={styles.tagLine} />
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.tagText, styles.tagTitle]}
        >
          {item.cabinClassTitle}
        </Text>
        {item.cabinCode ? (
          <>
            <View style={styles.tagLine} />
            <FormattedMessage
              id="flights.fare.cabin"
              defaultMessage="{code}舱"
              values={{ code: item.cabinCode }}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={styles.tagText}
            />
          </>
        ) : null}
      </View>
      {showsDetails && item.remaindNum ? (
        <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.left}>
          {seatsLeft(item, intl)}
        </Text>
      ) : null}
    </Animated.View>
  );
}

/** The benefits included in a price, as icons, with texts if there is space. */
function Rights({ item, withTexts = false }: { item: SeatPriceTier; withTexts?: boolean }) {
  const { rights = [], packageProducts = [] } = item;
  // Only the first product of type 'DB' is considered. It adds a line of its own if one of its
  // subproducts has the type 'MP'.
  const travel = packageProducts.find(({ productType }) => productType === 'DB');
  const hasTravel = travel?.subProducts?.some(({ productType }) => productType === 'MP');
  // Pictures and texts belong together by position, so empty texts must stay in the list until it
  // is drawn. With the rights 'a', '' and 'c', the first and third pictures appear. Texts beyond
  // the last picture are ignored.
  const lines = RIGHTS_PICTURES.map((picture, place) => ({
    picture:
      place === MEAL && NO_MEAL.includes(rights[place] ?? '')
        ? require('@/images/seat/uncanshi.png')
        : picture,
    text: rights[place],
  }));
  // Comes after the regular rights. If `cabinTag` is missing, the line is skipped below like any
  // other without a text.
  if (hasTravel) lines.push({ picture: require('@/images/seat/lvyou.png'), text: travel?.cabinTag });
  return lines.map(({ picture, text }, index) =>
    text ? (
      <View key={index} style={styles.right}>
        <PureImage source={picture} style={styles.rightPicture} />
        {withTexts ? (
          <Text numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.rightText}>
            {text}
          </Text>
        ) : null}
      </View>
    ) : null,
  );
}

/**
 * Receives the price already formatted with its currency. It is mounted anew whenever the details
 * appear, so the dialog with the rules starts out closed each time.
 */
function Prices({ item, price }: { item: SeatPriceTier; price: string }) {
  const [showsRules, setShowsRules] = useState(false);
  const { discount, refundChangePrivilege, packageProducts = [], meal } = item;
  const { refundHint = 0, changeHint = 0 } = refundChangePrivilege ?? {};
  // A missing or zero discount hides its line. The default text uses only `discount`, while
  // `percent` is there for translations that state the reduction instead. `ServiceDesc` is
  // rendered all the time and is opened and closed through `visible`.
  return (
    <View style={styles.prices}>
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.price}>
        {price}
      </Text>
      {discount ? (
        <FormattedMessage
          id="flights.fare.discount"
          defaultMessage="{discount}折"
          values={{ discount, percent: percentOff(discount) }}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.fee}
        />
      ) : null}
      <FormattedMessage
        id="flights.seat.refundFrom"
        defaultMessage="退票 ¥{fee}起"
        values={{ fee: refundHint }}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={styles.fee}
      />
      <FormattedMessage
        id="flights.seat.changeFrom"
        defaultMessage="改期 ¥{fee}起"
        values={{ fee: changeHint }}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={styles.fee}
      />
      <PressArea hitSlop={8} onPress={() => setShowsRules(true)} style={styles.rules}>
        <FormattedMessage
          id="flights.seat.rules"
          defaultMessage="退改规则与权益"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.rulesText}
        />
        <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.rulesText}>
          {' '}
          &gt;
        </Text>
      </PressArea>
      {hasFreeMeal(item) ? (
        <View style={styles.freeMeal}>
          <FreeMealTag />
          <FreeCSTips style={styles.freeMealTips} />
        </View>
      ) : null}
      {packageProducts.length > 0 ? (
        <View style={styles.packages}>
          {packageProducts.map((product, index) => (
            <PackageProduct key={index} data={product} />
          ))}
        </View>
      ) : null}
      <ServiceDesc
        visible={showsRules}
        onClose={() => setShowsRules(false)}
        refundData={refundRulesOf(item, { isComplete: true })}
        mealDesc={meal?.basicDesc}
      />
    </View>
  );
}

import { useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import type { Direction, FlightBrand } from '@/services/types/flight/search';
import { percentOff, sumYuan } from '@/utils/numbers';
import { themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { fareCardStyles as styles } from './fare-card-styles';
import { hasFreeMeal, isSameFare, isWithHotel, offeredPrice, refundRulesOf, seatsLeft } from './fare-facts';
import { FareServices } from './fare-services';
import { FreeCSby1111, HotelTag, PlusMemberTag, PriceNames } from './fare-tags';
import { useFlightBooking } from './flight-context';
import { PackageProduct } from './package-product';
import { PlusExtraEquity } from './plus-extra-equity';
import { ServiceDesc } from './service-desc';

interface FareCardProps extends FlightBrand {
  onSelected?: (fare: FlightBrand) => void;
  /** The fare belongs to a leg of a connection. Users select the legs' fares one after the other. */
  isTransfer?: boolean;
  /** Index of that leg. */
  activeIndex?: number;
  /** Called with the first leg without a fare when the user selects one for a later leg. */
  scrollToFirst?: (leg: number) => void;
  voyageType?: Direction;
  /** Closes the sheet that contains the card. */
  onCloseBrandsModal?: () => void;
}

/** Types of packages shown on the card. */
const SHOWN_PACKAGES = ['DB', 'XXS'];

export function FareCard({
  onSelected,
  isTransfer,
  activeIndex = 0,
  scrollToFirst,
  voyageType,
  onCloseBrandsModal,
  ...fare
}: FareCardProps) {
  const { formatMessage } = useIntl();
  const { brands } = useFlightBooking();
  const [showsRules, setShowsRules] = useState(false);

  const { privilege, packageProducts = [] } = fare;
  const levelName = privilege?.memberName;
  const withHotel = isWithHotel(fare);
  const withFreeMeal = hasFreeMeal(fare);
  const packages = packageProducts.filter(({ productType = '' }) => SHOWN_PACKAGES.includes(productType));

  const chosen = voyageType === 'go' ? brands.goBrand : brands.backBrand;
  const picked = chosen[activeIndex];
  const isPicked = isTransfer && picked && isSameFare(picked, fare);

  function select() {
    const missing = Array.from({ length: activeIndex }, (_, leg) => leg).find(
      leg => !chosen[leg]?.pricePointUUID,
    );
    if (!isTransfer || missing === undefined) return onSelected?.(fare);
    Toast.info(formatMessage({ id: 'flights.fare.earlierFirst', defaultMessage: '请先选择前一程航班' }));
    scrollToFirst?.(missing);
  }

  return (
    <View style={[styles.ticketWrapper, !(levelName || withHotel || withFreeMeal) && styles.withoutTags]}>
      <View style={styles.tags}>
        {levelName ? <PlusMemberTag name={levelName} /> : null}
        {withHotel && !levelName ? <HotelTag isMember={false} /> : null}
        {withFreeMeal ? <FreeCSby1111 /> : <View style={styles.offerText} />}
        {withHotel && levelName ? <HotelTag isMember /> : null}
      </View>
      <View style={styles.offer}>
        <View style={styles.offerText}>
          <PriceLine fare={fare} />
          <NameLine fare={fare} />
        </View>
        <PressArea
          aria-label={
            isPicked ? formatMessage({ id: 'flights.fare.chosen', defaultMessage: '已选择' }) : undefined
          }
          hitSlop={6}
          onPress={select}
          style={styles.ticketBtn}
        >
          {isPicked ? (
            <Icon type="icon-gou" size={18} color={themes.$white} />
          ) : isTransfer ? (
            <FormattedMessage id="flights.fare.choose" defaultMessage="选择" style={styles.ticketBtnText} />
          ) : (
            <FormattedMessage id="flights.fare.book" defaultMessage="订票" style={styles.ticketBtnText} />
          )}
        </PressArea>
      </View>
      <FareServices fare={fare} onPress={() => setShowsRules(true)} />
      {levelName ? <PlusExtraEquity privilege={privilege} /> : null}
      {packages.length > 0 ? (
        <View style={styles.tagList}>
          {packages.map(product => (
            <PackageProduct
              key={`${product.productType} ${product.cabinTag}`}
              data={product}
              onCloseBrandsModal={onCloseBrandsModal}
            />
          ))}
        </View>
      ) : null}
      <ServiceDesc
        visible={showsRules}
        onClose={() => setShowsRules(false)}
        refundData={refundRulesOf(fare)}
        mealDesc={fare.meal?.basicDesc}
        checkedBaggageDesc={fare.checkedBaggage?.detailDesc}
        handBaggageDesc={fare.handBaggage?.detailDesc}
        isDQ={fare.isDQ}
        isInter={fare.isInter}
      />
    </View>
  );
}

function PriceLine({ fare }: { fare: FlightBrand }) {
  const { formatMessage, getCurrency } = useIntl();
  const { privilege, promoCode, price: bare, oriPrice = 0, discount } = fare;
  const price = offeredPrice(fare);
  const explain = () =>
    Toast.info(formatMessage({ id: 'flights.fare.crossedPrice', defaultMessage: '划线价为民航公布正常价' }));
  return (
    <View style={styles.ticketPriceContainer}>
      <PriceNames privilege={privilege} promoCode={promoCode} />
      <Text style={[styles.restTicketPrice, styles.sameColor]}>
        <Text style={styles.restTicketUnit}>{getCurrency()}</Text>
        {price ?? '--'}
      </Text>
      {price !== undefined && bare !== undefined && bare < oriPrice ? (
        <PressArea hitSlop={6} onPress={explain} style={styles.originPrice}>
          <Icon type="icon-information" size={12} color={themes.$colorTextNote} />
          <Text style={styles.originPriceCrossed}>
            {getCurrency()}
            {/* Adds the same taxes. */}
            {sumYuan(oriPrice, price, -bare)}
          </Text>
          {discount ? (
            <FormattedMessage
              id="flights.fare.discount"
              defaultMessage="{discount}折"
              values={{ discount, percent: percentOff(discount) }}
              style={styles.discount}
            />
          ) : null}
        </PressArea>
      ) : null}
    </View>
  );
}

/** Name, cabin and remaining seats of a fare. */
export function NameLine({ fare }: { fare: FlightBrand }) {
  const intl = useIntl();
  return (
    <View style={styles.names}>
      <Text style={styles.engineRoomName}>{fare.brandInfo?.brandName}</Text>
      {fare.cabinCode ? (
        <Text style={styles.engineRoomType}>
          {intl.formatMessage(
            { id: 'flights.fare.cabin', defaultMessage: '{code}舱' },
            { code: fare.cabinCode },
          )}
        </Text>
      ) : null}
      {fare.remaindNum ? <Text style={styles.restTicketNum}>{seatsLeft(fare, intl)}</Text> : null}
    </View>
  );
}

import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import type { FlightBrand } from '@/services/types/flight/search';
import { themes } from '@/utils/theme';
import { PureImage } from '../image/pure-image';
import { Wrapper } from '../layout/wrapper';
import { fareCardStyles as styles } from './fare-card-styles';
import { FreeCSTips } from './free-cs-tips';

/** Tag of the campaign for free meals. */
export const FreeMealTag = () => (
  <View style={styles.freeMeal}>
    <PureImage source={require('@/images/free-cs/freecs.png')} style={styles.freeCsPicture} />
    <FormattedMessage
      id="flights.fare.freeMeal"
      defaultMessage="免费餐食"
      numberOfLines={1}
      maxFontSizeMultiplier={1.2}
      style={styles.freeCsText}
    />
  </View>
);

/** Tag of the campaign for free meals, with a button for its terms. */
export const FreeCSby1111 = () => (
  <View style={styles.freeCsTag}>
    <FreeMealTag />
    <FreeCSTips />
  </View>
);

/** Tag of a fare that includes a hotel. */
export const HotelTag = ({ isMember }: { isMember: boolean }) => (
  <Wrapper
    start={themes.$primaryColorRed}
    end="#7920AC"
    style={[styles.dbcsTag, isMember ? { borderBottomLeftRadius: 8 } : { borderBottomRightRadius: 8 }]}
  >
    <FormattedMessage
      id="flights.fare.withHotel"
      defaultMessage="机酒特惠"
      maxFontSizeMultiplier={1.2}
      style={styles.dbcsTagText}
    />
  </Wrapper>
);

/** Tag with the membership level that a price requires. */
export const PlusMemberTag = ({ name }: { name: string }) => (
  <View style={styles.plusMemberTag}>
    <Text maxFontSizeMultiplier={1.2} style={styles.plusMemberTagText}>
      {name}
    </Text>
  </View>
);

/** Marks a price as a member price or a special price. */
export const PriceNames = ({ privilege, promoCode }: Pick<FlightBrand, 'privilege' | 'promoCode'>) => (
  <>
    {privilege ? (
      <FormattedMessage
        id="flights.fare.memberPrice"
        defaultMessage="会员价"
        style={[styles.restTicketPriceName, styles.sameColor]}
      />
    ) : null}
    {promoCode ? (
      <FormattedMessage
        id="flights.fare.specialPrice"
        defaultMessage="特惠价"
        style={[styles.restTicketPriceName, styles.sameColor]}
      />
    ) : null}
  </>
);

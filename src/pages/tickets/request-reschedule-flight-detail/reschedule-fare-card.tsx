import { useState } from 'react';
import { Text, View } from 'react-native';
import { NameLine } from '@/components/flight/fare-card';
import { fareCardStyles as styles } from '@/components/flight/fare-card-styles';
import { refundRulesOf } from '@/components/flight/fare-facts';
import { FareServices } from '@/components/flight/fare-services';
import { PlusMemberTag, PriceNames } from '@/components/flight/fare-tags';
import { PackageProduct } from '@/components/flight/package-product';
import { PlusExtraEquity } from '@/components/flight/plus-extra-equity';
import { ServiceDesc } from '@/components/flight/service-desc';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightOrderType } from '@/services/types/codes';
import type { FlightBrand } from '@/services/types/flight/search';

interface RescheduleFareCardProps extends FlightBrand {
  onSelected?: (fare: FlightBrand) => void;
  /** Type of the original order. */
  orderType?: FlightOrderType;
}

/** A fare that a ticket can be changed to, with the price of the change. */
export function RescheduleFareCard({ onSelected, orderType, isInter, ...fare }: RescheduleFareCardProps) {
  const { getCurrency } = useIntl();
  const [showsRules, setShowsRules] = useState(false);
  const { privilege, packageProducts = [] } = fare;
  const levelName = privilege?.memberName;
  const packages = packageProducts.filter(
    ({ productType }) => productType === 'DB' || (orderType === 'BLIND_BOX' && productType === 'XL'),
  );
  return (
    <View style={[styles.ticketWrapper, !levelName && styles.withoutTags]}>
      {levelName ? (
        <View style={styles.tags}>
          <PlusMemberTag name={levelName} />
        </View>
      ) : null}
      <View style={styles.offer}>
        <View style={styles.offerText}>
          <View style={styles.ticketPriceContainer}>
            <PriceNames privilege={privilege} />
            <Text style={[styles.restTicketPrice, styles.sameColor]}>
              <Text style={styles.restTicketUnit}>{getCurrency()}</Text>
              {fare.changePrice}
            </Text>
          </View>
          <NameLine fare={fare} />
        </View>
        <PressArea hitSlop={6} onPress={() => onSelected?.(fare)} style={styles.ticketBtn}>
          <FormattedMessage id="flights.fare.choose" defaultMessage="选择" style={styles.ticketBtnText} />
        </PressArea>
      </View>
      <FareServices fare={{ ...fare, isInter }} isForChange onPress={() => setShowsRules(true)} />
      {levelName ? <PlusExtraEquity privilege={privilege} isAlwaysOpen /> : null}
      {packages.length > 0 ? (
        <View style={styles.tagList}>
          {packages.map(product => (
            <PackageProduct key={`${product.productType} ${product.cabinTag}`} data={product} />
          ))}
        </View>
      ) : null}
      <ServiceDesc
        visible={showsRules}
        onClose={() => setShowsRules(false)}
        refundData={refundRulesOf(fare, { isComplete: true })}
        mealDesc={fare.meal?.basicDesc}
        isInter={isInter}
      />
    </View>
  );
}

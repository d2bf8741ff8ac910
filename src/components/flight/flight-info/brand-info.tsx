import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightBrand } from '@/services/types/flight/search';
import { createStyle } from '@/utils/theme';
import { refundRulesOf } from '../fare-facts';
import { ServiceDesc } from '../service-desc';

type Meal = FlightBrand['meal'];

/** Fare from a search, or reconstructed from a ticket. */
export type ShownFare = Partial<Omit<FlightBrand, 'meal'>> & { meal?: Meal | Meal[] };

/** Fares per direction, one for each leg. */
export interface ShownFares {
  goBrand?: (ShownFare | undefined)[];
  backBrand?: (ShownFare | undefined)[];
}

interface BrandInfoProps {
  brand?: ShownFare;
  /** The parent carrier operates the flight. */
  isDQ?: boolean;
}

/** Fare of one leg. A press opens its rules. */
export function BrandInfo({ brand, isDQ }: BrandInfoProps) {
  const [showsRules, setShowsRules] = useState(false);
  if (!brand) return null;
  const meal = Array.isArray(brand.meal) ? brand.meal[0] : brand.meal;
  return (
    <>
      <PressArea hitSlop={6} onPress={() => setShowsRules(true)} style={styles.line}>
        <CabinTag code={brand.cabinCode} />
        <FarePrice price={brand.salePrices?.[0]?.price ?? brand.salePrice?.price} />
        <Text style={styles.name}>{brand.brandInfo?.brandName}</Text>
        <FormattedMessage id="flights.info.rules" defaultMessage="退改规则 >" style={styles.link} />
      </PressArea>
      <ServiceDesc
        visible={showsRules}
        onClose={() => setShowsRules(false)}
        refundData={refundRulesOf(brand).filter(({ desc, tab }) => desc || tab?.length)}
        mealDesc={meal?.basicDesc}
        checkedBaggageDesc={brand.checkedBaggage?.detailDesc}
        handBaggageDesc={brand.handBaggage?.detailDesc}
        isDQ={isDQ}
        isInter={brand.isInter}
      />
    </>
  );
}

export const CabinTag = ({ code }: { code?: string }) =>
  code ? (
    <View style={styles.cabin}>
      <FormattedMessage
        id="flights.fare.cabin"
        defaultMessage="{code}舱"
        values={{ code }}
        style={styles.cabinText}
      />
    </View>
  ) : null;

interface FareLineProps {
  fare?: ShownFare;
  style?: StyleProp<ViewStyle>;
}

/** Name, price and cabin of a fare. Fares of existing orders have no price here. */
export const FareLine = ({ fare, style }: FareLineProps) => (
  <View style={[styles.fare, style]}>
    <Text style={styles.name}>{fare?.brandInfo?.brandName}</Text>
    <FarePrice price={fare?.salePrices?.[0]?.price} />
    <CabinTag code={fare?.cabinCode} />
  </View>
);

function FarePrice({ price }: { price?: number }) {
  const { getCurrency } = useIntl();
  return price === undefined ? null : (
    <Text style={styles.price}>
      {getCurrency()}
      {price}
    </Text>
  );
}

const styles = createStyle({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, marginTop: 4 },
  fare: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  cabin: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderColor: '$primaryColorRed',
    borderRadius: 2,
    backgroundColor: '$white',
  },
  cabinText: { text: 'tiny', color: '$primaryColorRed' },
  price: { text: 'small', fontWeight: '600', color: '$primaryColorRed' },
  name: { text: 'note', flexShrink: 1 },
  link: { text: 'small', flexShrink: 0, marginLeft: 'auto', color: '$primaryColor' },
});

/*
 * Lets one passenger pick a number of each meal on a flight, or tells that infants can't buy any.
 * The selection belongs to the parent: `chosen` comes in, the note, the total and the counters are
 * all derived from it, and each change goes out through `onChange`. A new count therefore appears
 * once the parent passes an updated `chosen`.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { plainYuan } from '@/i18n/price';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import { createStyle } from '@/utils/theme';
import { CommonImage } from '../image/common-image';
import { ScrollView } from '../layout/scroll-view';
import { FormatFee } from '../price/format-fee';
import { Stepper } from '../stepper/stepper';
import { listExtras, sumExtras } from './chosen-extras';
import { ExtraCard } from './extra-card';
import { ProductTerms } from './product-terms';

/**
 * Applies when a meal states no `saleQuantity`. A quantity of 0 counts as not stated, as it does
 * in `withBestPrice`.
 */
const DEFAULT_LIMIT = 999;
/** Maximum number of each meal for an issued ticket. */
const ISSUED_LIMIT = 5;

interface MealCardProps {
  /** Name of the passenger. */
  name: string;
  /**
   * Leaves just the name and a note on the card: no price, meals or counters.
   */
  isInfant?: boolean;
  /** For an issued ticket. Meals then show their `title` and have a fixed limit. */
  isIssued?: boolean;
  /** Meals available on the flight. */
  meals: AnclProduct[];
  /** Meals selected for the passenger. */
  chosen: ChosenExtra[];
  /**
   * Gets the new count of this meal, not the difference from the old one, which is the form that
   * `setCount` takes.
   */
  onChange: (meal: AnclProduct, count: number) => void;
}

/** Card to select meals for one passenger on one flight. */
export function MealCard({ name, isInfant, isIssued, meals, chosen, onChange }: MealCardProps) {
  // Has to stay above the return for infants, because React needs the same hooks in the same order
  // on every render.
  const { formatMessage } = useIntl();
  if (isInfant) {
    const none = formatMessage({ id: 'flights.meals.noInfants', defaultMessage: '婴儿暂不支持购买餐食' });
    return <ExtraCard name={name} note={none} />;
  }
  // Two 米线 and one 牛腩饭 give "已选：米线 x2、牛腩饭 x1".
  const note = chosen.length
    ? formatMessage(
        { id: 'flights.extras.chosen', defaultMessage: '已选：{list}' },
        { list: listExtras(chosen) },
      )
    : formatMessage({ id: 'flights.meals.none', defaultMessage: '暂未选择餐食' });
  // The total is price times count over `chosen`: two meals at 30 and one at 15 give 75. Counters
  // look up their value by product code alone, so `chosen` must be limited to this passenger and
  // flight; a meal without an entry shows 0. With a `saleQuantity` of 3 the counter stops at 3,
  // but for an issued ticket the limit is 5 whatever the quantity. Without meals the strip is
  // dropped, while name, note and total stay.
  return (
    <ExtraCard name={name} note={note} amount={<FormatFee fee={sumExtras(chosen)} padFloat={false} />}>
      {meals.length > 0 ? (
        <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.tiles}>
          {meals.map(meal => (
            <View key={meal.productCode} style={styles.tile}>
              <CommonImage source={{ uri: meal.productImg }} style={styles.picture} />
              <View style={styles.words}>
                <Text numberOfLines={2} style={styles.name}>
                  {(isIssued && meal.title) || meal.productName}
                </Text>
                <Text style={styles.price}>
                  {plainYuan(meal.salePrice)}
                  <Text style={styles.unit}>
                    /{meal.saleUnit || formatMessage({ id: 'flights.meals.unit', defaultMessage: '份' })}
                  </Text>
                </Text>
              </View>
              <ProductTerms product={meal}>
                <FormattedMessage
                  id="flights.meals.details"
                  defaultMessage="查看餐食详情"
                  style={styles.link}
                />
              </ProductTerms>
              <Stepper
                max={isIssued ? ISSUED_LIMIT : meal.saleQuantity || DEFAULT_LIMIT}
                value={chosen.find(({ productCode }) => productCode === meal.productCode)?.count ?? 0}
                onChange={count => onChange(meal, count)}
                style={styles.stepper}
              />
            </View>
          ))}
        </ScrollView>
      ) : null}
    </ExtraCard>
  );
}

/**
 * The 12 in `tiles` puts back what the negative margin of `strip` takes away, so the first meal
 * lines up with the name above. The automatic top margin of `stepper` pushes the counters to the
 * bottom of their tiles, level with each other even if one name takes two lines.
 */
const styles = createStyle({
  // Lets the meals scroll up to the edge of the card.
  strip: { marginTop: 12, marginHorizontal: -12 },
  tiles: { gap: 24, paddingHorizontal: 12 },
  tile: { width: 126, gap: 8 },
  picture: { width: 126, height: 126, borderRadius: 8 },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
  name: { text: 'small' },
  price: { text: 'small', color: '$primaryColorRed' },
  unit: { text: 'tiny', color: '$colorTextNote' },
  link: { text: 'hint' },
  stepper: { alignSelf: 'flex-start', marginTop: 'auto' },
});

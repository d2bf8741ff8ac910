import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { formatPointNumber } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { type Amount, toNumber } from './amount';
import { FormatFee } from './format-fee';
import { FormerPrice } from './former-price';

/** Price fields of the item services. */
export interface ProductPrices {
  /** Price after a discount, may be 0. */
  discountPrice?: Amount;
  /** Lowest price of the item's SKUs. */
  lowPrc?: Amount;
  /** Highest price of the item's SKUs. */
  highPrc?: Amount;
  salePrc?: Amount;
  cashPrc?: Amount;
  originalPrc?: Amount;
  pointPrc?: Amount;
  pointQuantity?: Amount;
}

interface PriceProps {
  item?: ProductPrices;
  showLowPrice?: boolean;
  showHighPrice?: boolean;
  lowPriceColor?: string;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Returns the first amount that is neither missing nor 0. */
const firstOf = (...amounts: (Amount | undefined)[]) => amounts.map(toNumber).find(Boolean) ?? 0;

/** Shows the price of an item in points and yuan, and its original price. */
export function Price({
  item = {},
  showLowPrice = true,
  showHighPrice = true,
  lowPriceColor,
  wrapStyle,
}: PriceProps) {
  const { formatMessage } = useIntl();
  const cash = firstOf(item.discountPrice ?? firstOf(item.lowPrc, item.salePrc, item.cashPrc));
  const former = firstOf(item.originalPrc, item.highPrc);
  const points = firstOf(item.pointPrc, item.pointQuantity);

  return (
    <View style={wrapStyle}>
      {showLowPrice && points ? (
        <Text style={styles.points}>
          {formatMessage(
            { id: 'distribution.common.integral', defaultMessage: '{distributionReward}积分' },
            { distributionReward: formatPointNumber({ point: points }) },
          )}
        </Text>
      ) : null}
      {showLowPrice && cash > 0 ? (
        <Text maxFontSizeMultiplier={1.6} style={styles.cash}>
          {points ? '+ ' : null}
          <FormatFee fee={cash} size={15} color={lowPriceColor} />
        </Text>
      ) : null}
      {showHighPrice && former > cash ? <FormerPrice price={former} style={styles.former} /> : null}
    </View>
  );
}

const styles = createStyle({
  points: { text: 'small', color: '$pointYellow', lineHeight: 16 },
  cash: { text: 'link' },
  former: { lineHeight: 16 },
});

import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { groupThousands } from '@/i18n/price';
import { round } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { type Amount, toNumber } from './amount';

interface FormatFeeProps {
  /** In yuan. Renders nothing if it isn't a number. */
  fee?: Amount;
  /** Font size of the integer part. */
  size?: number;
  /** Font size of the currency sign and the decimals. */
  sideSize?: number;
  /** Replaces the currency sign, for example by "-¥". */
  sign?: string;
  showSign?: boolean;
  precision?: number;
  /** Whether to keep trailing zeros. */
  padFloat?: boolean;
  /** Splits the number into integer part and decimals. The displayed separator is always ".". */
  separator?: string;
  /** Adds thousands separators. */
  needComma?: boolean;
  color?: string;
  bold?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Shows a price with a large integer part: `<FormatFee fee={order.needPayAmt} />`. */
export function FormatFee({
  fee,
  size = 16,
  sideSize = 12,
  sign,
  showSign = true,
  precision = 2,
  padFloat = true,
  separator = '.',
  needComma = false,
  color,
  bold,
  style,
}: FormatFeeProps) {
  const { getCurrency } = useIntl();
  const yuan = toNumber(fee);
  if (!Number.isFinite(yuan)) return null;

  const [whole = '', rest = ''] = String(round(yuan, precision)).split(separator);
  const decimals = padFloat ? rest.padEnd(precision, '0') : rest;
  const side = { fontSize: sideSize };
  return (
    <Text style={[styles.price, color ? { color } : null, style]}>
      {showSign ? <Text style={side}>{sign ?? getCurrency()}</Text> : null}
      <Text style={[{ fontSize: size }, bold && styles.bold]}>
        {needComma ? groupThousands(whole) : whole}
      </Text>
      {decimals ? <Text style={side}>.{decimals}</Text> : null}
    </Text>
  );
}

const styles = createStyle({
  price: { color: '$primaryColorRed' },
  bold: { fontWeight: '500' },
});

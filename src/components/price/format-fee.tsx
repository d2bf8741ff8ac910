import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { isNumericText } from '@/i18n/price';
import { round } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';

interface FormatFeeProps {
  /** In yuan. A text may hold commas; what is no number draws nothing. */
  fee?: number | string | null;
  /** Of the whole part. */
  size?: number;
  /** Of the sign and the decimals. */
  sideSize?: number;
  /** In place of the currency sign: "-¥" for a deduction. */
  sign?: string;
  showSign?: boolean;
  precision?: number;
  /** False leaves out zeros at the end of the decimals. */
  padFloat?: boolean;
  color?: string;
  bold?: boolean;
  style?: StyleProp<TextStyle>;
}

/** An amount with a large whole part between small signs: `<FormatFee fee={order.needPayAmt} />`. */
export function FormatFee({
  fee,
  size = 16,
  sideSize = 12,
  sign,
  showSign = true,
  precision = 2,
  padFloat = true,
  color,
  bold,
  style,
}: FormatFeeProps) {
  const { getCurrency } = useIntl();
  const plain = String(fee).replaceAll(',', '');
  if (!isNumericText(plain)) return null;

  const [whole, rest = ''] = String(round(Number(plain), precision)).split('.');
  const decimals = padFloat ? rest.padEnd(precision, '0') : rest;
  const side = { fontSize: sideSize };
  return (
    <Text style={[styles.price, color ? { color } : null, style]}>
      {showSign ? <Text style={side}>{sign ?? getCurrency()}</Text> : null}
      <Text style={[{ fontSize: size }, bold && styles.bold]}>{whole}</Text>
      {decimals ? <Text style={side}>.{decimals}</Text> : null}
    </Text>
  );
}

const styles = createStyle({
  price: { color: '$primaryColorRed' },
  bold: { fontWeight: '500' },
});

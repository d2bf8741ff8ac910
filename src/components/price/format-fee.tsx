import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { groupThousands } from '@/i18n/price';
import { round } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { type Amount, toNumber } from './amount';

interface FormatFeeProps {
  /** In yuan. What is no number draws nothing. */
  fee?: Amount;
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
  /** Where the decimals begin in a number's text. The point on show is always ".". */
  separator?: string;
  /** Puts "," between thousands, as an item's page has it. */
  needComma?: boolean;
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

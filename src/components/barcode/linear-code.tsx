import JsBarcode from 'jsbarcode';
import { Text } from 'react-native';
import type { CodeProps } from './barcode';
import { Modules } from './modules';

/** Encodes a value as a string of "1" and "0", with the blank margins that a scanner needs. */
function barsOf(value: string, format: string) {
  const drawing: { encodings?: { data: string }[] } = {};
  // Without `valid` it would throw on a value that the format doesn't support.
  JsBarcode(drawing, value, { format, flat: true, valid() {} });
  const bars = drawing.encodings?.map(({ data }) => data).join('');
  return bars && `${LIGHT_EDGE}${bars}${LIGHT_EDGE}`;
}

const LIGHT_EDGE = '0'.repeat(10);

export default function LinearCode({
  value,
  format = 'CODE128',
  width = 2,
  height = 100,
  fgColor = '#000',
  bgColor,
  displayValue = true,
  text = value,
  textStyle,
}: CodeProps) {
  const bars = barsOf(value, format);
  return (
    <>
      {bars ? (
        <Modules
          rows={[bars]}
          width={bars.length * width}
          height={height}
          fgColor={fgColor}
          bgColor={bgColor}
        />
      ) : null}
      {displayValue ? (
        <Text style={[{ marginTop: 2, color: fgColor, textAlign: 'center' }, textStyle]}>{text}</Text>
      ) : null}
    </>
  );
}

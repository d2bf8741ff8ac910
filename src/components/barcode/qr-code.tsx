import { View } from 'react-native';
import { encode } from 'uqr';
import { PureImage } from '../image/pure-image';
import type { CodeProps } from './barcode';
import { Modules } from './modules';

export function QrCode({
  value,
  size = 128,
  fgColor,
  bgColor,
  logo,
  logoSize = size / 5,
  logoBackgroundColor = bgColor ?? '#fff',
  logoMargin = 2,
  logoBorderRadius,
}: CodeProps) {
  // A scanner needs a blank margin, and a higher error correction if a logo covers a part.
  const { data } = encode(value, { border: 2, ecc: logo ? 'H' : 'M' });
  const rows = data.map(row => row.map(Number).join(''));
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ position: 'absolute' }}>
        <Modules rows={rows} width={size} height={size} fgColor={fgColor} bgColor={bgColor} />
      </View>
      {logo ? (
        <View
          style={{
            padding: logoMargin,
            borderRadius: logoBorderRadius,
            backgroundColor: logoBackgroundColor,
          }}
        >
          <PureImage
            source={logo}
            style={{ width: logoSize, height: logoSize, borderRadius: logoBorderRadius }}
          />
        </View>
      ) : null}
    </View>
  );
}

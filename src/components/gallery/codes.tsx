/*
 * Shows RNBarcode as QR codes and as barcodes, from the defaults to custom sizes, colours, a logo
 * and a text. It has no state.
 */
import { Row, Section } from '@/kit/gallery/parts';
import { RNBarcode } from '../barcode/barcode';

export const title = 'RNBarcode';

/**
 * Used with and without a logo, so both codes carry the same content.
 */
const VALUE = 'https://app.korvana.com/invite?code=8F3K2';

/**
 * The EAN13 value needs a matching check digit at its end: 26 + 3 × 34 = 128, and 2 more make 130,
 * a multiple of 10.
 */
export default function CodesStory() {
  return (
    <>
      <Section name="QR codes: plain, coloured, with a logo">
        <Row>
          <RNBarcode value={VALUE} />
          <RNBarcode value="提货码 208 316" size={96} fgColor="#0F2063" bgColor="#EEF1FA" />
          <RNBarcode
            value={VALUE}
            size={176}
            logo={require('@/images/app-icon.png')}
            logoSize={40}
            logoBorderRadius={8}
          />
        </Row>
      </Section>
      <Section name="barcodes: CODE128, EAN13 with custom text">
        <Row>
          <RNBarcode type="barcode" value="KV20261222001" width={1.5} height={64} />
          <RNBarcode
            type="barcode"
            format="EAN13"
            value="6901234567892"
            height={48}
            text="69 0123 4567 892"
          />
        </Row>
      </Section>
    </>
  );
}

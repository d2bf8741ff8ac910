import { Row, Section } from '@/kit/gallery/parts';
import { FormatFee } from '../price/format-fee';
import { Price } from '../price/price';

export const title = 'Prices';

export default function PricesStory() {
  return (
    <>
      <Section name="FormatFee: 1234.5, free, deduction, without trailing zeros, whole yuan">
        <Row>
          <FormatFee fee="1,234.5" />
          <FormatFee fee={0} />
          <FormatFee fee={5} sign="-¥" />
          <FormatFee fee={12.5} padFloat={false} />
          <FormatFee fee={12.6} precision={0} />
        </Row>
      </Section>
      <Section name="bold, large, in another colour, without sign">
        <Row>
          <FormatFee fee={880} bold />
          <FormatFee fee={880} size={24} sideSize={16} />
          <FormatFee fee={880} color="#222" />
          <FormatFee fee={880} showSign={false} />
        </Row>
      </Section>
      <Section name="Price: points and yuan, yuan, points, discount to ¥0">
        <Row>
          <Price item={{ pointPrc: 1500, salePrc: 99, originalPrc: 129 }} />
          <Price item={{ lowPrc: 88, highPrc: 108 }} />
          <Price item={{ pointQuantity: 3000 }} />
          <Price item={{ discountPrice: 0, salePrc: 20, originalPrc: 20 }} />
        </Row>
      </Section>
    </>
  );
}

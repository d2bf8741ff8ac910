import { Row, Section } from '@/kit/gallery/parts';
import { addressOf, cities, portrait } from '@/kit/gallery/pictures';
import { Avatar } from '../image/avatar';
import { CommonImage } from '../image/common-image';
import { CropImage } from '../image/crop-image';
import { ProductImage } from '../image/product-image';

export const title = 'Pictures';

const MISSING = 'https://pictures.invalid/1.png';
const ITEM = '/pictures/items/suitcase.svg';

export default function PicturesStory() {
  return (
    <>
      <Section name="CommonImage: loaded, failed, missing">
        <Row>
          {[cities[0], { uri: MISSING }, undefined].map((source, index) => (
            <CommonImage key={index} source={source} resizeMode="cover" style={{ width: 96, height: 96 }} />
          ))}
        </Row>
      </Section>
      <Section name="ProductImage: 96 by 96, 48 by 48, missing">
        <Row>
          <ProductImage src={ITEM} />
          <ProductImage src={ITEM} size={48} />
          <ProductImage src="" />
        </Row>
      </Section>
      <Section name="Avatar: loaded, missing, failed, square">
        <Row>
          <Avatar src={addressOf(portrait)} />
          <Avatar />
          <Avatar src={MISSING} size={44} />
          <Avatar shape="square" size="md" src={ITEM} />
        </Row>
      </Section>
      <Section name="CropImage: part of a picture, whole picture">
        <Row>
          <CropImage
            source={cities[3]}
            width={160}
            height={107}
            crop={{ top: 20, left: 60, width: 60, height: 60 }}
          />
          <CropImage source={cities[3]} width={160} height={107} />
        </Row>
      </Section>
    </>
  );
}

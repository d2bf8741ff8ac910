import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { PixelRatio } from 'react-native';
import { Avatar } from './avatar';
import { ProductImage } from './product-image';

const SRC = '//cdn.korvana.com/1.jpg';

test.each<[string, () => ReactElement, number, number]>([
  ['an item', () => <ProductImage testID="picture" src={SRC} />, 96, 96],
  ['a wide item', () => <ProductImage testID="picture" src={SRC} width={120} />, 120, 96],
  [
    'an item sized by its style',
    () => <ProductImage testID="picture" src={SRC} style={{ width: 60 }} />,
    60,
    96,
  ],
  ['a person', () => <Avatar testID="picture" src={SRC} />, 60, 60],
  ['a small person', () => <Avatar testID="picture" src={SRC} size="sm" />, 32, 32],
])('requests the picture of %s in its rendered size', (_, picture, width, height) => {
  render(picture());
  const shown = screen.getByTestId('picture');
  expect(shown).toHaveStyle({ width, height });
  const [w, h] = [width, height].map(PixelRatio.getPixelSizeForLayoutSize);
  expect(shown.props.source).toEqual([{ uri: `https:${SRC}?x-oss-process=image/resize,w_${w},h_${h}` }]);
});

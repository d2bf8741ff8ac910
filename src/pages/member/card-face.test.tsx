/*
 * Checks the picture address that CardFace requests: https is added, and the size is in device
 * pixels.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { Picture } from '@/platform/picture';
import { CardFace } from './card-face';

test('requests the picture of a card in its rendered size', () => {
  render(<CardFace image="//cdn.korvana.com/1.jpg" height={120} />);
  // At a pixel ratio of 2, this gives 702 and 240.
  const [w, h] = [351, 120].map(PixelRatio.getPixelSizeForLayoutSize);
  expect(screen.UNSAFE_getByType(Picture).props.source).toEqual({
    uri: `https://cdn.korvana.com/1.jpg?x-oss-process=image/resize,w_${w},h_${h}`,
  });
});

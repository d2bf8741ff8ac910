/*
 * Renders both price components from tables of props and compares the visible text, including
 * signs, commas and parts that are left out.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';
import { FormatFee } from './format-fee';
import { Price, type ProductPrices } from './price';

/**
 * The wrapper keeps the test ID findable when a component renders nothing, as for a fee of `null`.
 */
const show = (price: ReactElement) => render(<View testID="shown">{price}</View>);

// 1.005 is stored slightly below its decimal value, so naive rounding to cents would give 1.00.
// 0.1 + 0.2 - 0.3 leaves about 5.6e-17, which has to read as zero.
test.each<[ComponentProps<typeof FormatFee>, string]>([
  [{ fee: 0 }, '¥0.00'],
  [{ fee: '1,234,567.8' }, '¥1234567.80'],
  [{ fee: 1999, needComma: true }, '¥1,999.00'],
  [{ fee: 1.005 }, '¥1.01'],
  [{ fee: 12, padFloat: false }, '¥12'],
  [{ fee: 12.5, padFloat: false }, '¥12.5'],
  [{ fee: 12.6, precision: 0 }, '¥13'],
  [{ fee: 5, sign: '-¥' }, '-¥5.00'],
  [{ fee: 5, showSign: false }, '5.00'],
  [{ fee: 0.1 + 0.2 - 0.3 }, '¥0.00'],
  [{ fee: null }, ''],
  [{ fee: '' }, ''],
  [{ fee: 'undefined' }, ''],
])('a fee of %j reads %j', (props, text) => {
  show(<FormatFee {...props} />);
  expect(screen.getByTestId('shown')).toHaveTextContent(text);
});

// A discount price of 0 counts as given: cash stays 0 and only the original 20 shows. A `lowPrc`
// of '0.00' is skipped, so cash is 1099, and the original 980 is hidden because it isn't higher.
test.each<[ProductPrices, string]>([
  [{ pointPrc: 1500, salePrc: 99, originalPrc: 129 }, '1,500积分+ ¥99.00¥129.00'],
  [{ lowPrc: 88, originalPrc: 88 }, '¥88.00'],
  [{ discountPrice: 0, salePrc: 20, originalPrc: 20 }, '¥20.00'],
  [{ salePrc: '99', originalPrc: '129.00' }, '¥99.00¥129.00'],
  [{ lowPrc: '0.00', salePrc: '1,099', originalPrc: '980' }, '¥1099.00'],
  [{ pointQuantity: 3000 }, '3,000积分'],
  [{ pointQuantity: 0 }, ''],
])('%j costs %j', (item, text) => {
  show(<Price item={item} />);
  expect(screen.getByTestId('shown')).toHaveTextContent(text);
});

import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { processColor } from 'react-native';
import { Icon } from './icon';

const paths = () => screen.getByTestId('icon').findAll(node => String(node.type) === 'RNSVGPath');

test('the prefix of a name may be left out', () => {
  render(<Icon type="icon-close" testID="icon" />);
  const drawn = paths()[0]?.props.d;
  expect(drawn).toMatch(/^M/);
  screen.rerender(<Icon type="close" testID="icon" />);
  expect(paths()[0]?.props.d).toBe(drawn);
});

test.each<[string, Partial<ComponentProps<typeof Icon>>, number, number]>([
  ['no size', {}, 22, 22],
  ['a named size', { size: 'big' }, 28, 28],
  ['a width beside a size', { width: 40, size: 'xs' }, 40, 18],
  ['a style over the width', { width: 40, style: { width: 12 } }, 12, 22],
])('has the right size with %s', (_, props, width, height) => {
  render(<Icon type="close" testID="icon" {...props} />);
  expect(screen.getByTestId('icon')).toHaveStyle({ width, height });
});

test('`color` overrides the colour of the style', () => {
  const fill = () => paths()[0]?.props.fill.payload;
  render(<Icon type="close" testID="icon" style={{ color: 'red' }} />);
  expect(fill()).toBe(processColor('red'));
  screen.rerender(<Icon type="close" testID="icon" style={{ color: 'red' }} color="blue" />);
  expect(fill()).toBe(processColor('blue'));
});

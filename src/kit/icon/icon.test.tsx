import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { processColor } from 'react-native';
import { PressArea } from '../press-area';
import { Icon } from './icon';

const fills = () =>
  screen
    .getByTestId('icon')
    .findAll(node => String(node.type) === 'RNSVGPath')
    .map(path => path.props.fill.payload);
const colors = (...names: string[]) => names.map(name => processColor(name));

test.each<[string, Partial<ComponentProps<typeof Icon>>, number, number]>([
  ['no size', {}, 20, 20],
  ['a named size', { size: 'lg' }, 36, 36],
  ['a size of 0', { size: 0 }, 22, 22],
  ['a width over the size', { width: 30, size: 'lg' }, 30, 30],
  ['a style over the width', { width: 30, style: [{ width: 12 }, { height: 8 }] }, 12, 8],
])('%s', (_, props, width, height) => {
  render(<Icon name="tick" testID="icon" {...props} />);
  expect(screen.getByTestId('icon')).toHaveStyle({ width, height });
});

test('colours: its own, one for all, or one for each path', () => {
  render(<Icon name="error" type="tick" testID="icon" />);
  expect(fills()).toEqual(colors('#6E6E6E', '#FFFFFF'));
  screen.rerender(<Icon name="error" testID="icon" color="red" />);
  expect(fills()).toEqual(colors('red', 'red'));
  screen.rerender(<Icon name="error" testID="icon" color={['red', 'blue']} />);
  expect(fills()).toEqual(colors('red', 'blue'));
});

test('an unknown name draws nothing in its place', () => {
  render(<Icon type="viewBox" testID="icon" size={30} />);
  expect(fills()).toEqual([]);
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 30, height: 30 });
});

test('loaded icons join the others, which keep their view boxes', () => {
  Icon.load('svg', { viewBox: { wide: '0 0 2048 1024' }, wide: [{ d: 'M0 0h2048v1024z' }] });
  render(<Icon type="wide" testID="icon" />);
  expect(screen.getByTestId('icon').props).toMatchObject({ vbWidth: 2048, vbHeight: 1024 });
  screen.rerender(<Icon name="picture" testID="icon" />);
  expect(screen.getByTestId('icon').props).toMatchObject({ vbWidth: 1170, vbHeight: 1024 });
});

test('a label names the button around the icon', () => {
  render(
    <PressArea>
      <Icon name="close" accessibilityLabel="关闭" />
    </PressArea>,
  );
  // With a focus of its own, the icon would leave the button without a name.
  expect(screen.getByLabelText('关闭').props.accessible).toBeUndefined();
});

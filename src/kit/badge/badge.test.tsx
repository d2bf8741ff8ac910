import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from '../provider/provider';
import { Badge } from './badge';

const show = (props: ComponentProps<typeof Badge>) => render(<Badge {...props} />, { wrapper: Provider });

test.each<[ComponentProps<typeof Badge>, string | null]>([
  [{ text: 99 }, '99'],
  [{ text: 100 }, '99+'],
  [{ text: '1000' }, '99+'],
  [{ text: 10, overflowCount: 9 }, '9+'],
  [{ text: 'new' }, 'new'],
  [{ text: '0' }, '0'],
  [{ text: 0 }, null],
  [{ text: '' }, null],
  [{ text: 5, dot: true }, null],
])('%j shows %s', (props, shown) => {
  show(props);
  expect(screen.queryAllByText(/./).map(text => String(text.props.children))).toEqual(shown ? [shown] : []);
});

test('a dot takes a named colour, any other, or the kit’s', () => {
  const dot = () => screen.getByTestId('badge-dot');
  show({ dot: true, dotColor: 'green' });
  expect(dot()).toHaveStyle({ backgroundColor: '#34B37E' });
  screen.rerender(<Badge dot dotColor="#EC008C" />);
  expect(dot()).toHaveStyle({ backgroundColor: '#EC008C' });
  screen.rerender(<Badge dot />);
  expect(dot()).toHaveStyle({ backgroundColor: '#DF3409' });
});
